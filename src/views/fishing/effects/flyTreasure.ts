import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Room } from '../room/parts';
import { middle } from './placeOfCatch';
import { SharedMiddle } from './SharedMiddle';
import { type Treasure, TreasureFlight } from './TreasureFlight';

/** Tells what a seat has won. `done` is called when it has arrived, and at once where nobody sits. */
export function flyTreasure(room: Pick<Room, 'high' | 'seats'>, treasure: Treasure, amount: number, chair: number, done = () => {}): void {
  if (!GameSceneData.checkIsExit(chair)) {
    done();
    return;
  }
  SharedMiddle.show(room.high.plates, chair, 'room/treasureFlight', middle(), (flight) => {
    flight?.getComponent(TreasureFlight)?.init(treasure, amount, chair, room);
    whenGone(flight, done);
  });
}
