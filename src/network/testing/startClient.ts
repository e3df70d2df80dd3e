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

// The first connection loads the descriptions of the messages. It is opened here, because that doesn't follow the test's clock.
new FakeServer();
await new ServerLine({ opened() {}, received() {}, lost() {} }).open('');

/** Returns a client in the login scene. The test controls its clock, its server and its screen. */
export function startClient(): TestClient {
  SocketMananger.disconnect(false);
  Player.id = () => 7;
  // The shop would otherwise request its offers after each login.
  Channel.initShop = () => {};
  return { clock: ManualClock.install(), server: new FakeServer(), screen: new FakeScreen() };
}

/** Returns a client whose player is in the lobby. */
export function enterLobby(): TestClient {
  const client = startClient();
  SocketMgrSender.doConnect();
  client.clock.pass(4);
  client.server.takeNames();
  return client;
}
