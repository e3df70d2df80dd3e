/*
 * Moves the server time through a match second by second and collects the calls that appear on the
 * stage, once for each moment at which a player may arrive.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { arrival } from '#common/testing/content';
import { textsOf } from '#common/testing/scene';
import { stage } from '#engine/Stage';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { matchStarts } from '#rules/contests';
import cue from '../../../resources/Prefabs/contests/cue';
import match from '../../../resources/Prefabs/contests/match';
import { hear, openRoom, prepareQuietRooms, prepareRooms, sitDown } from '../fishing/testing/openRoom';

const cues = ['contest_ready', 'contest_fire', 'contest_hurry'];

beforeAll(async () => {
  await prepareQuietRooms();
  await prepareRooms({ 'Prefabs/contests/match': match, 'Prefabs/contests/cue': cue });
});
afterAll(() => stage.scene?.destroy());

// The numbers are seconds from the start. At -70 the announcement 60 seconds before the start is
// still ahead; at 270 the last minute has begun, so even the call to hurry is left out.
test.each([
  ['before the start', -70, cues],
  ['in the middle', 100, ['contest_hurry']],
  ['in the last minute', 270, []],
])('a player who comes %s of a match sees only the calls for what is still ahead', async (_when, from, expected) => {
  const { room, clock } = openRoom({ Level: 2 });
  const start = matchStarts(clock.now())[5] ?? 0;
  // A set keeps the order in which texts were first seen, so the final comparison checks the order
  // of the calls too.
  const seen = new Set<string>();
  room.setParams({ UserID: 7, ServerID: 101 });
  sitDown();
  for (let second = from; second < 299; second++) {
    GlobalTimer.onUpdateServerTimer({ ServerTime: (start + second) * 1000 });
    // The message that the match runs comes once: at second 0 for early players, otherwise on
    // arrival.
    if (second === Math.max(0, from)) hear('PhoneBillFishResq', { Info: [{ KindID: 2, FishScore: 30 }] });
    clock.play(1, 10);
    await arrival();
    for (const text of textsOf(stage.scene)) if (cues.includes(text)) seen.add(text);
  }
  expect([...seen]).toEqual(expected);
});
