/*
 * Checks what pages of the festivals do when something happens in the middle of something else: a
 * tap during a running draw, a lost connection during a choice, or a second draw before the first
 * is finished. Each test scripts the server's answers, opens one page in a fresh scene and moves a
 * manual clock, so the overlap depends only on the seconds played. The awards get different
 * counts, which makes it possible to tell from the numbers shown which draw they came from.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import type { ScriptedPrefab } from '#prefab/prefab';
import birds, { answers as fed } from '../../../resources/Win1/carnival/mxType';
import blessing, { answers as blessed } from '../../../resources/Win1/moon/ModuleHHYYXinYueQiFu';
import tour, { answers as toured } from '../../../resources/Win1/moon/ModuleHHYYYueXiaYouYuan';
import Win2XYQFInitAward from '../../../resources/Win2/Win2XYQFInitAward';
import { blessingGuide } from '../moon/blessingGuide';
import { ModuleHHYYXinYueQiFu } from '../moon/ModuleHHYYXinYueQiFu';
import { YXYYItem } from '../moon/YXYYItem';

let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win2/Win2XYQFInitAward': Win2XYQFInitAward });
});
beforeEach(() => {
  clock = ManualClock.install();
});
afterEach(() => {
  // Lets animations and timers that a test has started run on before their scene is destroyed.
  clock.play(5);
  stage.scene?.destroy();
});

const play = (seconds: number) => playOn(clock, seconds);

async function open(page: ScriptedPrefab): Promise<Node> {
  const node = page.instantiate();
  enterScene().node.addChild(node);
  await play(1);
  return node;
}

/** Returns the numbers on the award pages that are shown one after the other. */
async function won(): Promise<string[]> {
  const shown: string[] = [];
  // Three rounds are one more than the two awards that the tests expect, so a surplus award page
  // would show up in the result.
  for (let i = 0; i < 3; i++) {
    await play(3);
    shown.push(...textsOf(Mgr.getWin3()).filter((text) => /^\d+$/.test(text)));
    Mgr.closeWin3();
  }
  return shown;
}

test('while the light of the blessings runs, the chosen prizes can’t be changed', async () => {
  // Position in the list becomes `SlotIdx`, so the first place holds prize 15, which is also the
  // one that the draw below awards.
  const SlotInfo = [15, 21, 27, 28, 22, 16].map((ID, SlotIdx) => ({ SlotIdx, ID }));
  playServer({
    ...blessed,
    CSXinYueQiFuInfo: () => ({ MyCakeNum: 260, MyLuckyValue: 0, LimitLuckyValue: 50, SlotInfo }),
    CSQiFu: () => ({ Times: 1, AwardID: [1, 15], Award: { Info: [{ ID: 0, Counts: 7 }] } }),
  });
  const { slots } = (await open(blessing)).getComponent(ModuleHHYYXinYueQiFu) ?? {};
  // Taps the first place and returns the name of the window that this opens, or undefined if none
  // opens.
  const tapPlace = async () => {
    const place = slots?.content?.children[0];
    if (place) new Finger(clock).tap(place);
    await play(0.5);
    return Mgr.getWin2()?.name;
  };
  tapText('game_1236', clock);
  await play(1);
  // One second into the draw the light is still running, so the tap must open nothing.
  expect(await tapPlace()).toBeUndefined();
  await play(5);
  // The award page of the draw has to go before the place is tapped again. The same tap then opens
  // the choice, which shows that the lock was temporary.
  Mgr.closeWin3();
  await play(1);
  expect(await tapPlace()).toBe('Win2XYQFInitAward');
});

test('a prize of the blessings that was chosen while the connection broke is in its place afterwards', async () => {
  // The first place starts with 0 and gets its prize below. The server's answer is built from this
  // list on each request, so a later change reaches the page with the next answer.
  const slots = [0, 21, 27, 28, 22, 16];
  playServer({
    ...blessed,
    CSXinYueQiFuInfo: () => ({ LimitLuckyValue: 50, SlotInfo: slots.map((ID, SlotIdx) => ({ SlotIdx, ID })) }),
  });
  blessingGuide.end();
  const page = (await open(blessing)).getComponent(ModuleHHYYXinYueQiFu);
  page?.onSlot();
  await play(1);
  const before = Mgr.getWin2()?.name;
  // The server has stored the choice, but the page hasn't been told: this stands for an answer
  // lost with the connection.
  slots[0] = 15;
  // Announces the reconnection. The page must fetch its state again to learn of prize 15.
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  await play(1);
  tapText('common_6', clock);
  await play(1);
  // The window of the choice was open before, and must be closed after the confirmation.
  expect([before, Mgr.getWin2()]).toEqual(['Win2XYQFInitAward', null]);
});

test('a lovebird can be fed while another one is still eating, and each brings its own gifts', async () => {
  // The count carries the bird's id: bird 2 brings 72 and bird 3 brings 73.
  playServer({ ...fed, QiXiMiXinReq: ({ ID = 0 }) => ({ ResCode: 0, ID, CfgProp: { Info: [{ ID: 0, Counts: 70 + ID }] } }) });
  const prices = (await open(birds)).getComponentsInChildren(Label).filter(({ string }) => string === 'tip_427');
  // Skips the first price and taps the others half a second apart, so the second tap comes while
  // the first bird is still eating.
  for (const { node } of prices.slice(1)) {
    new Finger(clock).tap(node);
    await play(0.5);
  }
  expect(await won()).toEqual(['72', '73']);
});

test('a cell of the tour can be uncovered while another one is still turning, and each brings its own award', async () => {
  playServer({
    ...toured,
    // As with the birds, the count names the cell: 70 plus its id.
    YueXiaYouYuanSeekReq: ({ ID = 0 }) => ({ ResCode: 0, SeekRes: [{ ID, Award: { ID: 0, Counts: 70 + ID } }] }),
  });
  const cells = (await open(tour)).getComponentsInChildren(YXYYItem);
  // The cells at indexes 1 and 2 have the ids 2 and 3, hence 72 and 73. Only 0.1 seconds lie
  // between the taps, so the first cell is still turning.
  for (const place of [1, 2]) {
    const { node } = cells[place] ?? {};
    if (node) new Finger(clock).tap(node);
    await play(0.1);
  }
  expect(await won()).toEqual(['72', '73']);
});
