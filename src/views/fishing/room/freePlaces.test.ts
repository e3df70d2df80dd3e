/*
 * Checks the hand-kept distances in `freePlaces` against the nodes of a room that is really laid
 * out, so a moved button or item fails here until the numbers follow. Each case sets the stage's
 * size and the safe area first, then opens a room and seats the player, and only then measures.
 * Stage and host are shared, so no case may rely on what an earlier one left.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { host, type NoHost } from '#engine/host/Host';
import { stage } from '#engine/Stage';
import { ModuleItemBtn } from '../items/ModuleItemBtn';
import { openRoom, own, prepareQuietRooms, sitDown } from '../testing/openRoom';
import { aboveItems, buttonsReach } from './freePlaces';

/**
 * Read before any case resizes the stage, because the first test needs the usual height and the
 * end restores both.
 */
const { width, height } = stage;
beforeAll(prepareQuietRooms);
afterAll(() => {
  stage.scene?.destroy();
  stage.resize(width, height);
});

// Items need 380 between cannons that take 390 at each side: 1000 - 780 = 220 gives two lines,
// 1334 - 780 = 554 gives one. A covered lower edge of 40 lifts them by 40 - 16 = 24.
test.each([
  [1000, 'by', 0],
  [1000, 'temple', 0],
  [1334, 'by', 0],
  [1334, 'temple', 0],
  [1623, 'by', 40],
])('on a screen with the width %i, everything leaves just enough room for the items of "%s"', (wide, GameName, bottom) => {
  stage.resize(wide, height);
  (host as NoHost).safeArea = { left: 0, right: 0, top: 0, bottom };
  const { room } = openRoom({ GameName, Level: 3 });
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  room.ui.useItemLayer.update(0);
  const buttons = room.node.getComponentsInChildren(ModuleItemBtn);
  const areas = buttons.flatMap(({ area }) => (area.awake ? [area] : []));
  const top = Math.max(...areas.map((area) => area.worldPosition.y + area.height / 2));
  const left = Math.min(...areas.map((area) => area.worldPosition.x - area.width / 2));
  const lifted = (x: number) => aboveItems({ x, y: 0 }, { half: 0, below: 0 }).y;
  const names = buttons.flatMap(({ nameArea, nameLabel }) => (nameArea.awake ? [nameArea.worldPosition.y - nameLabel.fontSize / 2] : []));
  expect(Math.min(...names), 'the names are above what covers the lower edge').toBeGreaterThan(bottom);
  const close = 15;
  expect(Math.abs(lifted(wide / 2) - top)).toBeLessThan(close);
  expect([lifted(left + close) > 0, lifted(left - close) > 0]).toEqual([true, false]);
  expect(room.seats.seats[0]?.buffs.node.worldPosition.y, 'the icons of what was bought for the room').toBeGreaterThan(top);
});

// With 47 covered, the column must reach 47 + 96 = 143.
test.each([0, 47])('where %i pixels of the sides are covered, it is known how far the buttons reach', (side) => {
  stage.resize(844, 390);
  (host as NoHost).safeArea = { left: side, right: side, top: 0, bottom: 0 };
  const { room } = openRoom({ Level: 3 });
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  const { left2, btnShop } = room.ui.extraLayer;
  const end = left2.node.convertToWorldSpace({ x: (1 - left2.node.anchorX) * left2.node.width, y: 0 });
  const halfButton = 50;
  expect(room.ui.openReach).toBeCloseTo(end.x);
  expect(buttonsReach.column).toBeCloseTo(stage.width - btnShop.worldPosition.x + halfButton);
});
