/*
 * Plays the same short visit again and again, with one fault beginning at a different moment each
 * time, and checks that the player can still play at the end. Client, server, screen and clock are
 * simulated and replaced for each run; the visit and the faults read them from shared variables
 * when they act. A failure names the moment and what the player is stuck at.
 */
import { expect, test, vi } from 'vitest';
import { host } from '#engine/host/Host';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { Room } from '#GameUtils/ports/Room';
import { startClient } from '../testing/startClient';
import { SocketMananger } from './SocketMananger';
import { SocketMgrSender } from './SocketMgrSender';

vi.spyOn(console, 'debug').mockImplementation(() => {});
GlobalManager.init();
// After a reconnection in a room, the client returns to the seat only if it knows the room.
// Without a `ServerID` it would show an alert instead.
Room.cached = () => ({ GameName: 'by', ServerID: 1, Level: 1 });

let { clock, server, screen } = startClient();

/** What the player does, by the second: logs in, goes to a room and back, and loses the connection in the lobby and in a room. */
const visit: [at: number, act: () => void][] = [
  [0, () => SocketMgrSender.doConnect()],
  [5, () => touch('ViewMain', () => screen.quickGame())],
  [10, () => touch('ViewFishing', () => screen.showMain())],
  [15, () => server.cut()],
  [22, () => touch('ViewMain', () => screen.quickGame())],
  [27, () => server.cut()],
];
const end = 34;

/** The player can only act if nothing covers the scene: no message about the connection, no mask and no dialog. */
function touch(scene: string, act: () => void): void {
  // An action that isn't possible at its moment is skipped, not postponed, so a fault can change
  // the rest of the visit.
  if (screen.scene() === scene && !screen.restoring && !screen.masked && !screen.dialog) act();
}

/** Things that can go wrong: what begins them, how many seconds they last, and what ends them. */
const faults: Record<string, [begin: () => void, lasts?: number, end?: () => void]> = {
  'the connection is lost': [() => server.cut()],
  'the connection is lost twice': [() => server.cut(), 3.12, () => server.cut()],
  'the server restarts': [() => setDown(true), 12, () => setDown(false)],
  'the server is gone for a long time': [() => setDown(true), 60, () => setDown(false)],
  'the server stops answering': [() => setSilent(true), 45, () => setSilent(false)],
  'the page is hidden': [() => host.events.emit('hide'), 20, () => host.events.emit('show')],
  'the connection is lost while the page is hidden': [
    () => {
      host.events.emit('hide');
      server.cut();
    },
    90,
    () => host.events.emit('show'),
  ],
  'another device logs in': [() => server.evict()],
  'the server throws the player out': [() => server.push('LobbryKickPlayer')],
};

/**
 * The connection is also cut when the server comes back, so a client that is connected by then
 * loses it once more.
 */
function setDown(down: boolean): void {
  server.refuses = down;
  server.cut();
}

function setSilent(silent: boolean): void {
  server.silent = silent;
}

test.each(Object.entries(faults))('at whatever moment %s, the player can go on playing', (_, [start, lasts = 0, stop]) => {
  // Steps of 0.05 s up to 34 s give about 680 runs for each fault.
  for (let moment = 0; moment < end; moment += 0.05) {
    ({ clock, server, screen } = startClient());
    const events = [...visit, [moment, start], [moment + lasts, stop ?? (() => {})]] as typeof visit;
    // The array is new in each run, so sorting doesn't change `visit`. A restart at 4 s ends at 16
    // s, and the actions at 5, 10 and 15 s fall in between.
    for (const [at, act] of events.sort(([one], [other]) => one - other)) {
      clock.pass(at - seconds());
      act();
    }
    // Long enough for the client to settle after the longest fault, which lasts 90 s.
    clock.pass(400);
    expect(playOn(), `at ${moment.toFixed(2)} s`).toBe('playing');
  }
});

/**
 * The time at which the simulated clock begins. Inside the test, `start` is the function that
 * begins the fault.
 */
const start = Date.UTC(2026, 0, 1);
const seconds = () => (clock.now() - start) / 1000;

/**
 * Does what a patient player would do: confirms up to four dialogs, logs in again if necessary,
 * and then tests the connection with a request. Returns 'playing' or a description of the
 * obstacle.
 */
function playOn(): string {
  for (let dialogs = 0; screen.dialog; dialogs++) {
    if (dialogs > 3) return `always the dialog ${screen.dialog.text}`;
    screen.confirm();
    clock.pass(20);
  }
  if (screen.scene() === 'ViewLogin') {
    if (screen.masked) return 'masked';
    SocketMgrSender.doConnect();
    clock.pass(20);
  }
  if (screen.restoring || screen.masked) return `covered in ${screen.name}`;
  if (screen.name === 'ViewLogin') return 'the login leads nowhere';
  // Discards the names of earlier messages, so that only the request sent next can count.
  server.takeNames();
  SocketMananger.send('SyncTime');
  return server.hasPlayer && server.takeNames().includes('SyncTime') ? 'playing' : `alone in ${screen.name}`;
}
