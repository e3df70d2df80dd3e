import type { BoxWithId } from '#common/forms/BoxTrack';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';

type Boxes = ResponseOf<'SpringKeyOpenBoxInfoResp'>['ListInfo'];

const { ahead, claimable, claimed } = rewardStates;

/** The messages for the server's reasons not to open a chest: one list for keys, one for fortune points. */
export const keyRefusals = { tooFew: 'game_1183', taken: 'game_1185', outOfTurn: 'game_1184' } as const;
export const fortuneRefusals = { ...keyRefusals, tooFew: 'game_363' } as const;

/** Converts the server's list of chests. They have to be opened in their order. */
export const boxesIn = (list: Boxes): BoxWithId[] =>
  list.map(({ ID = 0, Condition = 0, GotState = ahead, Award }) => ({
    id: ID,
    at: Condition,
    awards: Award,
    taken: GotState === claimed,
    passed: GotState === ahead,
  }));

export const canOpen = (list: Boxes): boolean => list.some(({ GotState }) => GotState === claimable);
