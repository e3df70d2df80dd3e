import type { Dice } from '../Dice';
import type { FishRecord } from '../Fish';
import { wheelOf } from './wheel';

/** What the catch of a prize fish tells its show: how it dies, and what that way of dying needs to know. What it wins is decided already. */
type Telling = (score: number, dice: Dice) => FishRecord;

const wheel: Telling = (score, dice) => ({ Type: 41, Params: wheelOf(score, dice) });

const tellings: Readonly<Record<number, Telling>> = {
  13: wheel,
  313: wheel,
  418: wheel,
  800: wheel,
};

export function tellPrize(kind: number, score: number, dice: Dice): FishRecord {
  return tellings[kind]?.(score, dice) ?? {};
}
