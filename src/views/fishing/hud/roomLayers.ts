import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { empressRooms } from '#rules/empress';
import { newcomersUntil } from '#rules/newcomers';
import { type Rooms, usualRooms, wrathRooms } from '#rules/rooms';

/** A part of the room's interface that only some rooms have. */
interface RoomLayer {
  /** The path of its prefab. */
  prefab: string;
  rooms: Rooms;
  /** Players whose cannon has reached this multiple don't see it any more. */
  untilCannon?: number;
  /** The lowest VIP level that sees it. */
  vip?: number;
  /** Whether it is at the screen's side, and is hidden together with the buttons there. */
  isAside?: boolean;
}

const roomLayers: readonly RoomLayer[] = [
  { prefab: 'Prefabs/tasknewbie', rooms: [['by']], untilCannon: newcomersUntil },
  { prefab: 'Prefabs/ModuleFishUIDragonGirlLayer', rooms: [['by', 3]] },
  { prefab: 'Prefabs/ModuleFishUIEmpressLayer', rooms: empressRooms },
  { prefab: 'Prefabs/ModuleFishUICrabInfoLayer', rooms: [['by', 2]] },
  { prefab: 'Prefabs/contests/match', rooms: [['by', 2, 3, 4]] },
  { prefab: 'Prefabs/ModuleFishUIWPQMNode', rooms: wrathRooms, isAside: true },
  { prefab: 'Prefabs/ModuleFishUIYuQuanFuDai', rooms: [['cpl']] },
  { prefab: 'Prefabs/ModuleFishUIDragonKingInfoLayer', rooms: [['by', 4]], vip: 2 },
  { prefab: 'Prefabs/bossInfoNode', rooms: [['temple'], ...empressRooms] },
  { prefab: 'Prefabs/ModuleFishUIBossDragonLayer', rooms: usualRooms(4) },
  { prefab: 'Prefabs/ModuleFishUIHumanSkeleonLayer', rooms: [...usualRooms(3, 4), ['temple']] },
  { prefab: 'Prefabs/ModuleFishUIJinZhuLayer', rooms: usualRooms(3, 4) },
  { prefab: 'Prefabs/ModuleFishUIholyMonter', rooms: [['by', 3, 4]] },
  { prefab: 'Prefabs/ModuleFishUIxuanWu', rooms: usualRooms(3, 4) },
];

/** The layers of the room that the player is in. */
export function layersOfRoom(): RoomLayer[] {
  return roomLayers.filter(
    ({ rooms, untilCannon = Number.POSITIVE_INFINITY, vip = 0 }) =>
      GameSceneData.isIn(rooms) && PlayerRecord.Cannon() < untilCannon && PlayerRecord.VipLevel() >= vip,
  );
}
