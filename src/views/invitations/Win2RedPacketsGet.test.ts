/*
 * Drives the code window with a played server and a manual clock, from the prefilled code through
 * two refused entries to an accepted one that pays and closes the window.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { EditBox } from '#engine/controls/EditBox';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalManager } from '#GameUtils/GlobalManager';
import Win2RedPacketsGet from '../../../resources/Win2/Win2RedPacketsGet';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win2/Win2RedPacketsGet': Win2RedPacketsGet });
});

test('after following a friend’s link, the code is filled in; a wrong code is never sent, and a right one is paid', () => {
  const clock = ManualClock.install();
  enterScene();
  // Starting from zero makes the final score equal the 5 that the server pays.
  PlayerRecord.setScore(0);
  // Makes the player's own code 00100007, which is entered below as the second wrong code.
  vi.spyOn(PlayerRecord, 'UserID').mockReturnValue(100_007);
  GlobalManager.inviteId = 100_001;
  const server = playServer({ BindRedPackets: () => ({ Info: { ID: 0, Counts: 5 } }) });
  Mgr.showWin2('Win2RedPacketsGet');
  clock.play(1);
  const box = Mgr.getWin2()?.getComponentInChildren(EditBox) as EditBox;
  expect(box.string).toBe('00100001');
  // Enters a code, confirms it, and returns how many messages the server received and the latest
  // toast's text.
  const confirm = (code: string) => {
    box.string = code;
    tapText('common_6', clock);
    clock.play(0.5);
    return [server.take().length, textsOf(stage.scene?.getChildByName('Toast') ?? null).at(-1)];
  };
  // The first code has seven characters instead of eight; the second has the right length but is
  // the player's own.
  expect([confirm('1000001'), confirm('00100007')]).toEqual([
    [0, 'tip_894'],
    [0, 'tip_895'],
  ]);
  expect(confirm('00100001')[0]).toBe(1);
  clock.play(1);
  expect([PlayerRecord.Score(), Mgr.getWin2()]).toEqual([5, null]);
});
