import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { loop } from '#engine/Loop';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { i18nMgr } from '#i18n/i18nMgr';
import { ViewFishing } from '#views/fishing/ViewFishing';
import type { FishItemInfo } from '../../.cache/proto/schema';
import { Codec } from '../../proto/codec';
import kinds from '../../server/room/balance/kinds.json';
import roads from '../../server/room/balance/roads.json';
import rooms from '../../server/room/balance/rooms.json';
import { boot } from '../../src/boot';
import { CannonData } from '../../src/data/CannonData';
import { ConfigTables } from '../../src/data/ConfigTables';
import { PlayerRecord } from '../../src/data/PlayerRecord';
import { GameSceneData } from '../../src/data/room/GameSceneData';
import { G } from '../../src/GameUtils/G';
import { GlobalTimer } from '../../src/GameUtils/GlobalTimer';
import { GameState, gamestate } from '../../src/GameUtils/gamestate';
import { AnsweringServer } from '../../src/network/testing/Answers';
import { lookOf } from '../../src/views/fishing/fish/looks';
import { seeded } from '../seeded';
import '../../src/wiring';

/** How many of the fish swim by skeleton. */
const skeletons = Number(new URLSearchParams(location.search).get('skeletons') ?? 0);
const most = 150;
const own = 7;
const price = 100;
/** Frames between two shots of each of the others. */
const cadence = 15;
/** One of so many hits is a catch. */
const luck = 6;
/** The numbers of a chair's bullets begin at so many times its place. */
const numbers = 30_000;
const random = seeded(1);
const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)] as T;

/** Frames come as fast as they can, and the server's clock with them. */
const time = ManualClock.install();
const host = await boot(document.getElementById('game') as HTMLCanvasElement);
await Promise.all(['config0', 'config', 'config2'].map((folder) => new Promise<void>((loaded) => ConfigTables.load(folder, loaded))));
CannonData.init();
await assets.request('texts', 'en');
i18nMgr.setLanguage('en');

/** Kinds of the ordinary sea, by how they are drawn. */
const usual = new Set(rooms.slice(0, 4).flatMap(({ small, middling }) => [...small, ...middling]));
const looks = { strip: [] as typeof kinds, skeleton: [] as typeof kinds };
for (const row of ConfigTables.find('CfgFish')) {
  const kind = kinds.find((one) => one.kind === row.kindId);
  if (kind && usual.has(kind.kind)) looks['atlas' in lookOf(row) ? 'strip' : 'skeleton'].push(kind);
}

const bony = new Set(looks.skeleton.map(({ kind }) => kind));

/** The server's side of the table: fish come as others end, three fire beside the player, and some hits catch. */
class Tide extends Component {
  private lastId = 0;
  private lastShot = 0;
  private frames = 0;

  override update(dt: number): void {
    time.pass(dt);
    server.take();
    const all = room.fishLayer.getAllFishes();
    if (all.length < most) server.push('FishOut', { Info: this.next(0) });
    this.frames++;
    for (const chair of [1, 2, 3]) {
      if ((this.frames + chair * 5) % cadence > 0) continue;
      const BulletID = [numbers * (chair + 1) + (++this.lastShot % numbers)];
      const Angle = (270 + 120 * (random() - 0.5)) * G.BulletAngleConverTo;
      const Speed = G.BulletSpeed * G.BulletSpeedConverTo;
      server.push('GameFire', { ResCode: 0, ChairID: chair, UserScore: price, BulletID, Speed, Angle, FishID: 0, Help: true });
    }
  }

  /** A fish that has swum so great a part of its way. */
  next(part: number): FishItemInfo {
    const swims = room.fishLayer.getAllFishes().filter(({ kindId }) => bony.has(kindId)).length;
    return this.record(pick(swims < skeletons ? looks.skeleton : looks.strip), part);
  }

  record({ kind, road, seconds }: (typeof kinds)[number], part: number): FishItemInfo {
    const CreateTime = Math.round(GlobalTimer.getServerTimer() - part * seconds * 1000);
    const Path = pick((roads as Record<string, { paths: number[] }>)[road]?.paths ?? [75]);
    return { ID: ++this.lastId, KindID: kind, Type: 0, Path, LifeTime: seconds, CreateTime, Params: [] } as unknown as FishItemInfo;
  }
}

const codec = await Codec.load();
const write = codec.writeResponse.bind(codec);
codec.writeResponse = (name, body) => {
  const start = performance.now();
  const data = write(name, body);
  window.aside += performance.now() - start;
  return data;
};
const server = new AnsweringServer(codec, {
  GameFire: ({ BulletID, Speed, Angle }) => ({ ResCode: 0, ChairID: 0, UserScore: price, BulletID, Speed, Angle, FishID: 0 }),
  GameCrash: ({ BulletID = 0, FishID = 0 }) => {
    const [fish] = room.fishLayer.getFishById(FishID);
    if (!fish || random() * luck > 1) return undefined;
    const Times = kinds.find(({ kind }) => kind === fish.kindId)?.worth[0] ?? 10;
    const ChairID = Math.max(0, Math.floor(BulletID / numbers) - 1);
    return { ChairID, Cannon: price, DeadInfo: [{ ID: FishID, KindID: fish.kindId, Type: 0, Times, Score: Times * price }] };
  },
});

PlayerRecord.replace({ UserID: own, Score: 1e7, Cannon: 1000, PropInfo: [], CrabProp: [] });
GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 2, ServerID: 102, MinCannon: price, MaxCannon: 3000 });
stage.show('ViewFishing', (await assets.request('prefab', 'scene/ViewFishing')).instantiate());
const room = stage.scene?.getChildByName('Canvas')?.getComponent(ViewFishing) as ViewFishing;
host.run();
room.setParams({ UserID: own, ServerID: 102, BulletTimes: price });
const four = [0, 1, 2, 3];
server.push('PlayerSitDown', {
  Info: four.map((chair) => ({ ChairID: chair, UserID: own + chair, NickName: `Player${chair}`, Score: 1e7 })),
});
server.push('GameScene', {
  BulletType: four.map(() => 0),
  BulletTimes: four.map(() => price),
  UserScore: four.map(() => 1e7),
  GameType: four.map(() => 0),
  BombPID: four.map(() => 0),
  FishInfo: [],
});
gamestate.changeState(GameState.fishing);
const tide = room.node.addComponent(Tide);
for (let i = 0; i < most; i++) server.push('FishOut', { Info: tide.next(0.1 + 0.7 * random()) });
room.doAutoShoot(true);

/** What comes at once, for the longest frame around it. */
const arrivals = {
  boss: () => server.push('FishOut', { Info: tide.record(kinds.find(({ kind }) => kind === 1100) ?? pick(kinds), 0) }),
  formation() {
    server.push('FishArrayPre');
    const kind = pick(looks.strip);
    server.push('FishArrayOut', { ArrayType: 2, Info: Array.from({ length: 40 }, () => tide.record(kind, 0)) });
  },
};

declare global {
  interface Window {
    arrivals: typeof arrivals;
    /** All pictures of the sea have come. */
    isReady(): boolean;
  }
}
window.arrivals = arrivals;
window.isReady = () => loop.frame > 60 && assets.loads.ended >= assets.loads.begun;
