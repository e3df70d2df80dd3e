/*
 * Checks that a lobby message and its room version are interchangeable. One test compares the body
 * types of each pair, the other follows requests and answers through a simulated server while the
 * shared game state changes.
 */
import { afterEach, expect, test, vi } from 'vitest';
import schema from '#cache/proto/schema';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { messages } from '#proto/messages';
import { roomTwins } from '#proto/twins';
import { enterLobby } from '../testing/startClient';
import { observeTwins, sendTwin, type TwinName } from './twins';

vi.spyOn(console, 'debug').mockImplementation(() => {});
// The game state outlives a test, so the change to `fishing` has to be undone.
afterEach(() => gamestate.changeState(GameState.unknown));

test('the two versions of a message have the same bodies', () => {
  // `slice(2)` drops the two numbers of a row and leaves the names of its bodies.
  const bodies = (name: keyof typeof messages) => messages[name].slice(2).map((body) => schema[body as string]);
  for (const name of Object.keys(roomTwins) as TwinName[]) expect(bodies(roomTwins[name]), name).toEqual(bodies(name));
});

test('the version that is sent depends on where the player is, and the answers to both are observed', () => {
  const { server } = enterLobby();
  const heard: unknown[] = [];
  observeTwins(heard, 'TaskRewardInfo', function ({ TaskID }) {
    this.push(TaskID);
  });
  sendTwin('TaskRewardInfo', { TaskID: 5 });
  gamestate.changeState(GameState.fishing);
  sendTwin('TaskRewardInfo', { TaskID: 5 });
  expect(server.heard.splice(0)).toEqual(['TaskRewardInfo', 'TaskRewardInfo_BY'].map((name) => ({ name, body: { TaskID: 5 } })));

  // The player is still in the room here, yet the answer to the lobby's version must arrive.
  server.deliver(server.frame('TaskRewardInfo', { TaskID: 1 }));
  server.deliver(server.frame('TaskRewardInfo_BY', { TaskID: 2 }));
  expect(heard).toEqual([1, 2]);
});

// @ts-expect-error: rooms have no version of the weekly tasks
void (() => sendTwin('WeekTaskInfoResp'));
