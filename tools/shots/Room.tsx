import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUILayer } from '#views/fishing/hud/ModuleFishUILayer';
import { ModuleFishUInfoLayer } from '#views/fishing/seats/ModuleFishUInfoLayer';
import seats from '../../resources/Prefabs/room/seats';
import ui from '../../resources/Prefabs/room/ui';
import { BagData } from '../../src/data/BagData';
import { PlayerRecord } from '../../src/data/PlayerRecord';
import { GameSceneData } from '../../src/data/room/GameSceneData';
import type { Room as FishingRoom } from '../../src/views/fishing/room/parts';

/** Seats and buttons of the fishing room, with three at the table. */
export default prefab(null, ({ Edge, Use }) => (
  <Edge left={0} top={0}>
    <Use prefab={seats} />
    <Use prefab={ui} />
  </Edge>
));

export const sample = (root: Node) => sitDown(root, 1);

const items = { 10000: 8, 10001: 12, 10003: 5, 10104: 30 };
const players = [
  { ChairID: 0, UserID: 1, NickName: 'Captain Coral', Score: 1_246_567, Diamond: 8800 },
  { ChairID: 1, UserID: 2, NickName: 'Admiral Ray', Score: 98_420_000, Diamond: 52_310, VipLevel: 8 },
  { ChairID: 2, UserID: 3, NickName: 'Robo Finn', Score: 356_200, Diamond: 1240 },
];
const scene = {
  BulletType: [6, 1021010302, 10208, 0],
  BulletTimes: [100, 5000, 50, 0],
  UserScore: [],
  GameType: [],
  BombPID: [],
  FishInfo: [],
  MatchBullet: [],
  MatchScore: [],
  MatchIntegral: [],
  RechInfo: [],
  BuffInfo: [],
};

/** Seats the players; `own` is the number of the one who looks. What follows `then` is shown, too. */
export function sitDown(root: Node, own: number, then?: (seats: ModuleFishUInfoLayer, buttons: ModuleFishUILayer) => void): void {
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Cannon: 1000 });
  for (const [item, count] of Object.entries(items)) BagData.setItemCnt(Number(item), count);
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 2, MinCannon: 100, MaxCannon: 3000 });
  GameSceneData.onPlayerSitDown({ Info: players });
  GameSceneData.onReceiveData(scene);
  const seats = root.getComponentInChildren(ModuleFishUInfoLayer) as ModuleFishUInfoLayer;
  const buttons = root.getComponentInChildren(ModuleFishUILayer) as ModuleFishUILayer;
  const timeLeft = (item: string) => (item === 'split' ? 7.4 : 0);
  const control = { isAutoShoot: false, suodingFish: null, timeLeft, timeOf: () => 20, runsAt: () => false };
  const room = { control, seats, ui: buttons, nets: { prepare() {} }, high: { crtVipEnterEffect() {} } } as unknown as FishingRoom;
  for (const part of [seats, buttons]) part.join(room);
  seats.scheduleOnce(() => {
    for (const chair of [0, 1, 2, 3]) seats.crtPlayerInfoView(chair, true);
    buttons.extraLayer.onBtnsInit();
    buttons.useItemLayer.crtItemMenu();
    for (const [i, angle] of [36, -24, 210].entries()) seats.seats[i]?.setCannoeRotation(angle);
    then?.(seats, buttons);
  });
}
