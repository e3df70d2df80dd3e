import { type Columns, either, item, jump, list, name, oneOf, text, tuple, whole } from '../testing/checks';

export default {
  /** What friends who invite each other earn. */
  CfgInvitationTask: {
    ID: whole(1),
    /** 4 growth of the invited, 5 growth of a friend, 98 daily share, 99 entering the code. */
    Type: either(whole(4, 5), whole(98, 99)),
    SubType: whole(),
    TaskType: whole(),
    BtnName: text,
    /** How much is to be done: also the {a} of its text. */
    Value: whole(1),
    Desc: name,
    /** `nothing`: an invitation or its code, which pays at once. */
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
    /** Expiry in seconds. */
    Award: list(tuple([item, whole(1), whole()]), 1, 1),
    GoID: jump,
  },
} satisfies Columns;
