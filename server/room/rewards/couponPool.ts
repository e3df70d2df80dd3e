import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { kept } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { Refusal } from '../../Refusal';
import { type PoolStage, pool } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';

/** A player's points in the pool of fish coupons. */
const saved = kept('pool', () => ({ points: 0 }));

/** Adds a catch. The player is told whenever another quarter of the way to the next stage is done. */
export function collect(seat: Seat, worth: number): void {
  const mine = saved(seat.account);
  const before = quarters(mine.points);
  mine.points += worth;
  if (quarters(mine.points) !== before) tellPool(seat);
}

function quarters(points: number): number {
  const next = pool.find((stage) => stage.points > points) ?? pool.at(-1);
  return Math.floor((4 * points) / (next?.points ?? 1)) + 4 * reached(points);
}

export function tellPool(seat: Seat): void {
  const AwardPool = Math.floor(saved(seat.account).points);
  const next = pool.find(({ points }) => points > AwardPool) ?? pool.at(-1);
  seat.send('PoolInfoResp', { AwardPool, FishCounts: AwardPool, TotalFishCounts: next?.points, Config: pool.map(stageOf) });
}

/** Draws a prize of the stage that the player has reached, and takes the points for it. */
export function draw(seat: Seat, stage: number, dice: Dice): void {
  const mine = saved(seat.account);
  const { points, prizes } = pool[stage] ?? { points: 0, prizes: [] };
  const prize = dice.pick(prizes);
  if (!prize || stage !== reached(mine.points)) throw new Refusal(ErrorCodeType.Retry);
  mine.points -= points;
  const Info = [{ ID: prize[0], Counts: prize[1] }];
  award(seat.account, Info);
  const { Lottery, Score, Diamond } = seat.account.profile;
  const AwardPool = Math.floor(mine.points);
  seat.send('PoolAwardReq', { AwardID: prizes.indexOf(prize) + 1, Award: { Info }, Lottery, Score, Diamond, AwardPool });
}

function reached(points: number): number {
  return pool.findLastIndex((stage) => stage.points <= points);
}

function stageOf({ points, prizes }: PoolStage): Draft<ResponseOf<'PoolInfoResp'>['Config'][number]> {
  return { AwardPool: points, Award: prizes.map(([ID, Counts]) => ({ Info: [{ ID, Counts }] })) };
}
