import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Room } from '../room/parts';
import { middle } from './placeOfCatch';
import { type Treasure, TreasureFlight } from './TreasureFlight';

/** Lets an award fly to the seat that has won it. `done` is called when it has arrived, or at once if the seat is free. */
export function flyTreasure(room: Pick<Room, 'seats' | 'turns'>, treasure: Treasure, amount: number, chair: number, done = () => {}): void {
  if (!GameSceneData.checkIsExit(chair)) {
    done();
    return;
  }
  room.turns.showInMiddle(chair, 'room/treasureFlight', middle(), (flight) => {
    flight?.getComponent(TreasureFlight)?.init(treasure, amount, chair, room);
    whenGone(flight, done);
  });
}
