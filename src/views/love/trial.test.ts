/*
 * Plays the trial against a running game: one test follows the flight of the sign, the other a
 * claim whose window closes early. Both start from `enterTrial`.
 */
import { expect, test } from 'vitest';
import { TRIAL_PACK } from '#rules/love';
import { trialOf } from '../../../server/features/love/packs';
import { newGame } from '../testing/newGame';

/** Enters the sea of the trial during the lovers' feast, with the pack that opens the trial. */
async function enterTrial() {
  // The feast must have begun before the pack is paid for, and the room is entered last, with the
  // pack already bought.
  const { game, person } = await newGame();
  game.skipTo('love');
  await person.arrives({ Cannon: 10_000, VipLevel: 5, Score: 50_000_000 });
  game.pay(TRIAL_PACK, 'love');
  await person.enters('by', 4);
  return { game, person };
}

test('the sign of the trial flies to the group of events that contains its button', async () => {
  const { game, person } = await enterTrial();
  const { sceneBase } = await import('#common/navigation/sceneBase');
  const { EntryColumn } = await import('../fishing/sideButtons/EntryColumn');
  const { Win1QiXiCGStart } = await import('./Win1QiXiCGStart');
  // Looked up anew on each call, because the window closes itself after the flight. The missing
  // result then ends the loop below.
  const trial = () => sceneBase()?.node.getComponentsInChildren(Win1QiXiCGStart)[0];
  // The trial opens when the player has begun to play.
  await person.fishes(1, []);
  // Other windows are closed on each try, but no longer once the trial's is there, as that would
  // close it too.
  await person.until('the trial', () => {
    if (!trial()) person.closesAll();
    return trial();
  });
  const columns = sceneBase()?.node.getComponentsInChildren(EntryColumn) ?? [];
  const events = columns.find(({ entries }) => entries.find('qixiBtn'))?.node;
  // Stays infinite if the loop never runs, so a missing sign or column fails the test.
  let apart = Number.POSITIVE_INFINITY;
  for (let sign = trial()?.sign; sign && events; sign = trial()?.sign) {
    const { x, y } = events.convertToNodeSpace(sign.worldPosition);
    apart = Math.hypot(x, y);
    await game.pass(0.1);
  }
  // This is a tenth of a second before it arrives.
  expect(apart).toBeLessThan(200);
  expect(game.faults).toEqual([]);
});

test('a claim in the trial also brings the stage’s reward if the player closes the window at once', async () => {
  const { game, person } = await enterTrial();
  const { Mgr } = await import('#common/Mgr');
  const { tapText } = await import('#common/testing/scene');
  const trial = trialOf(game as never);
  // The claim is expected to raise this to 50.
  trial.fate = 45;
  await game.pass(20);
  person.closesAll();
  Mgr.showWin1('Win1QiXiCG');
  await person.until('the claim', () => person.texts.includes('Claim'));
  tapText('Claim', game.clock);
  // Closes the window right after the tap, without waiting for the claim's answer.
  Mgr.closeWin1();
  expect(await game.stillMissing('missing')).toEqual({});
  expect(trial.fate).toBe(50);
});
