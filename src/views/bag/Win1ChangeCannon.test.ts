/*
 * Plays the cannon window at a table against a simulated server, tapping texts as a player would
 * and then checking the messages sent and the state of the seat. The manual clock has to be moved
 * on after each step, so that windows and answers get their time.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { CannonData } from '#data/CannonData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ManualClock } from '#engine/time/ManualClock';
import type { CannonRow } from '#rules/Tables';
import { sample } from '../../../resources/Win1/Bag/BagItems';
import Win1ChangeCannon from '../../../resources/Win1/Win1ChangeCannon';
import { openRoom, prepareRooms, sitDown } from '../fishing/testing/openRoom';
import { Win1ChangeCannon as Script } from './Win1ChangeCannon';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;

beforeAll(() => prepareRooms({ 'Win1/Win1ChangeCannon': Win1ChangeCannon }));
beforeEach(() => {
  ({ clock } = openRoom());
  PlayerRecord.setVipLevel(3);
  sample();
  // Echoes the requested `BulletType` for seat 0, so that the change takes effect at the table and
  // the window closes.
  server = playServer({ ChangeBulletType: ({ BulletType }) => ({ ChairID: 0, BulletType }) });
  sitDown();
  // The packed number joins cannon 3 and wings 10305: 3 × 100000 + 10305.
  GameSceneData.setPaoId(0, 310305);
  Mgr.showWin1('Win1ChangeCannon');
  clock.play(0.6);
  // Drops the messages sent while opening, so that each test sees only its own.
  server.take();
});
afterEach(() => clock.play(5));

function tap(text: string): void {
  tapText(text, clock);
  clock.play(0.6);
}
const name = (cannon: number) => CannonData.getCfg(cannon)?.Name as string;
/**
 * `take` also empties the record, so a second call returns only what was sent since.
 */
const sent = () =>
  server
    .take()
    .filter(([message]) => message === 'ChangeBulletType')
    .map(([, body]) => body);

test('a new cannon keeps the wings, and a cannon that is worn already can’t be put on again', () => {
  tap(name(90003));
  expect(textsOf(Mgr.getWin1())).not.toContain('tip_388');
  tap(name(10207));
  tap('tip_388');
  // Cannon 10207 with the wings still worn: 10207 × 100000 + 10305.
  expect(sent()).toEqual([{ BulletType: 1020710305 }]);
  expect([Mgr.getWin1(), GameSceneData.getPaoId(0), GameSceneData.getWingId(0)]).toEqual([null, 10207, 10305]);
});

// Each row has the method of `Mgr` that should be called, a cannon the player lacks, and the
// expected first argument.
test.each([
  ['showWin1', 90012, 'Win1VipPower'],
  ['showShop', 10208, 4],
  ['alertTxt', 10230, 'CfgCannonAndWing1481'],
] as const)('only the button leads to what the player doesn’t have: %s for %i', (how, cannon, where) => {
  const leads = vi.spyOn(Mgr, how).mockReturnValue(undefined as never);
  const card = { row: CannonData.getCfg(cannon) as CannonRow, isWorn: false, isChosen: false };
  const wardrobe = Mgr.getWin1()?.getComponent(Script)?.wardrobe;
  // `fill` already chooses the only card, so the click that follows is a second tap on a chosen
  // card, which must lead nowhere.
  wardrobe?.fill([card], null);
  wardrobe?.onItemClicked(card);
  expect(leads).not.toHaveBeenCalled();
  tap('tip_389');
  expect(leads.mock.calls.map(([first]) => first)).toEqual([where]);
  leads.mockRestore();
});

test('wings that are taken off stay off', () => {
  tap('tip_377');
  tap('tip_383');
  tap(name(10305));
  tap('tip_390');
  // Without wings, the number is just that of the cannon, 3.
  expect(sent()).toEqual([{ BulletType: 3 }]);
  // The seat has null for no wings, while `CannonData` has 0.
  expect([GameSceneData.getWingId(0), CannonData.getWingId()]).toEqual([null, 0]);
});
