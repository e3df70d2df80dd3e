import { type Columns, either, item, jump, list, name, oneOf, text, tuple, whole } from '../testing/checks';

export default {
  /** The awards for players who invite friends. */
  CfgInvitationTask: {
    ID: whole(1),
    /** 4: progress of the invited player. 5: progress of a friend. 98: daily sharing. 99: entering an invitation code. */
    Type: either(whole(4, 5), whole(98, 99)),
    SubType: whole(),
    TaskType: whole(),
    BtnName: text,
    /** How often the task must be done. It is also the {a} in the task's text. */
    Value: whole(1),
    Desc: name,
    /** What is counted. `nothing` is for an invitation or its code, whose award comes at once. */
    counts: oneOf(
      'nothing',
      'fish',
      'bonus',
      'bosses',
      'swordfish',
      'shark',
      'ray',
      'crocodile',
      'dragonfish',
      'star',
      'phoenix',
      'shots',
      'multiple',
      'vip',
      'lock',
      'freeze',
      'rage',
      'bomb',
      'sign',
      'tasks',
    ),
    /** The item, how many of it, and after how many seconds it expires. */
    Award: list(tuple([item, whole(1), whole()]), 1, 1),
    GoID: jump,
  },
} satisfies Columns;
