import { boot } from '#boot';
import { CannonData } from '#data/CannonData';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { loop } from '#engine/Loop';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { i18nMgr } from '#i18n/i18nMgr';
import { CommandManager } from '#network/message/CommandManager';
import { type GameSocket, useSockets } from '#network/socket/GameSocket';
import { ServerLine } from '#network/socket/ServerLine';
import { SocketMananger } from '#network/socket/SocketMananger';
import { lookOf } from '#views/fishing/fish/looks';
import { ViewFishing } from '#views/fishing/ViewFishing';
import kinds from '../../server/room/balance/kinds.json';
import rooms from '../../server/room/balance/rooms.json';
import { type Arrival, own, type Packet, price, type Sea, type Turn } from './tide';
import '../../src/wiring';

/** Frames run as fast as they can, so the game gets a clock that moves on by a sixtieth of a second with each. */
const time = ManualClock.install();
const host = await boot(document.getElementById('game') as HTMLCanvasElement);
await Promise.all(['config0', 'config', 'config2'].map((folder) => new Promise<void>((loaded) => ConfigTables.load(folder, loaded))));
CannonData.init();
await assets.request('texts', 'en');
i18nMgr.setLanguage('en');

/** The kinds of fish that live in ordinary rooms. */
const usual = new Set(rooms.slice(0, 4).flatMap(({ small, middling }) => [...small, ...middling]));
const sea: Sea = { strip: [], skeleton: [], skeletons: Number(new URLSearchParams(location.search).get('skeletons') ?? 0) };
for (const row of ConfigTables.find('CfgFish')) {
  const kind = kinds.find((one) => one.kind === row.kindId);
  if (kind && usual.has(kind.kind)) sea['atlas' in lookOf(row) ? 'strip' : 'skeleton'].push(kind);
}

const server = new Worker(new URL('./tide.ts', import.meta.url), { type: 'module' });
const sent: Packet[] = [];
const arrivals: Arrival[] = [];
/** The packets that have come since the last frame. */
const packets: Packet[] = [];
const ask = (what: Sea | Turn) =>
  new Promise<void>((answered) => {
    server.onmessage = ({ data }: MessageEvent<Packet[]>) => {
      packets.push(...data);
      answered();
    };
    server.postMessage(what);
  });
window.betweenFrames = () => ask({ now: time.now(), sent: sent.splice(0), arrivals: arrivals.splice(0) });

/** The player's end of the connection. The time for writing and reading messages, and for what they lead to, is measured. */
const socket: GameSocket = {
  binaryType: '',
  onopen: null,
  onmessage: null,
  onerror: null,
  onclose: null,
  send: (packet) => sent.push(packet),
  close() {},
};
useSockets(() => socket);
const line = new ServerLine({
  opened() {},
  received: (name, body) => LNotificationCenter.postNotification(CommandManager.findMsg(name).key, body),
  lost() {},
});
await line.open('');
socket.onopen?.();
SocketMananger.send = (name, body) => line.send(name, body);

const receive = () => {
  for (const { buffer } of packets.splice(0)) socket.onmessage?.({ data: buffer });
};

class Inbox extends Component {
  override update(dt: number): void {
    time.pass(dt);
    receive();
  }
}

// With this multiple, no window opens by itself.
PlayerRecord.replace({ UserID: own, Score: 1e7, Cannon: 900, PropInfo: [], CrabProp: [] });
GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 2, ServerID: 102, MinCannon: price, MaxCannon: 3000 });
stage.show('ViewFishing', (await assets.request('prefab', 'scene/ViewFishing')).instantiate());
const room = stage.scene?.getChildByName('Canvas')?.getComponent(ViewFishing) as ViewFishing;
host.run();
room.setParams({ UserID: own, ServerID: 102, BulletTimes: price });
await ask(sea);
await window.betweenFrames();
receive();
gamestate.changeState(GameState.fishing);
room.node.addComponent(Inbox);
room.room.cannon.doAutoShoot(true);

declare global {
  interface Window {
    /** Makes a boss or a formation come, to measure the longest frame then. */
    arrive(what: Arrival): void;
    /** Whether all pictures of the sea are loaded. */
    isReady(): boolean;
  }
}
window.arrive = (what) => arrivals.push(what);
window.isReady = () => loop.frame > 60 && assets.loads.ended >= assets.loads.begun;
