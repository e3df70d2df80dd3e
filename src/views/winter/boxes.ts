import type { ResponseOf } from '../../../proto/messages';
import type { PointsBox } from '../../common/forms/BoxTrack';

export interface WinterBox extends PointsBox {
  readonly id: number;
}

const opened = 2;

/** Chests that open one after the other, as the server tells them. */
export const boxesIn = (list: ResponseOf<'SpringKeyOpenBoxInfoResp'>['ListInfo']): WinterBox[] =>
  list.map(({ ID = 0, Condition = 0, GotState, Award }) => ({ id: ID, at: Condition, awards: Award, taken: GotState === opened }));
