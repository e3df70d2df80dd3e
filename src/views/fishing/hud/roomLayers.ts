import { PlayerRecord } from '../../../data/PlayerRecord';
import { GameSceneData } from '../../../data/room/GameSceneData';

/** A part of the room's interface that only some rooms have. */
interface RoomLayer {
  /** Path of its prefab. */
  prefab: string;
  rooms: readonly string[];
  levels: readonly number[];
  /** Players whose cannon has reached this multiple do without it. */
  untilCannon?: number;
}

/** Players whose cannon has come that far are no newcomers. */
export const newcomersUntil = 100;

const roomLayers: readonly RoomLayer[] = [
  { prefab: 'Prefabs/tasknewbie', rooms: ['by'], levels: [1, 2, 3, 4], untilCannon: newcomersUntil },
  { prefab: 'Prefabs/ModuleFishUIDragonGirlLayer', rooms: ['by'], levels: [3] },
  { prefab: 'Prefabs/ModuleFishUIholyMonter', rooms: ['by'], levels: [3, 4] },
  { prefab: 'Prefabs/ModuleFishUIxuanWu', rooms: ['by', 'cpl'], levels: [3, 4] },
];

/** Those of the room that the player is in. */
export function layersOfRoom(): RoomLayer[] {
  return roomLayers.filter(
    ({ rooms, levels, untilCannon = Number.POSITIVE_INFINITY }) =>
      rooms.some((room) => levels.some((level) => GameSceneData.isRoom(room, level))) && PlayerRecord.Cannon() < untilCannon,
  );
}
