import { ManualClock } from '#engine/time/ManualClock';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { ServerLine } from '../socket/ServerLine';
import { SocketMananger } from '../socket/SocketMananger';
import { SocketMgrSender } from '../socket/SocketMgrSender';
import { FakeScreen } from './FakeScreen';
import { FakeServer } from './FakeServer';

export interface TestClient {
  clock: ManualClock;
  server: FakeServer;
  screen: FakeScreen;
}

// The first line fetches the schema. From then on everything happens on the test's clock.
new FakeServer();
await new ServerLine({ opened() {}, received() {}, lost() {} }).open('');

/** A client in the login scene, with its time, its server and its screen in the test's hands. */
export function startClient(): TestClient {
  SocketMananger.disconnect(false);
  Player.id = () => 7;
  // It would ask for its packs after each login.
  Channel.initShop = () => {};
  return { clock: ManualClock.install(), server: new FakeServer(), screen: new FakeScreen() };
}

/** One whose player stands in the lobby. */
export function enterLobby(): TestClient {
  const client = startClient();
  SocketMgrSender.doConnect();
  client.clock.pass(4);
  client.server.takeNames();
  return client;
}
