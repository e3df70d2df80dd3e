/*
 * Checks how shows share the middle of the sea, using a fake room and a clock that the tests move
 * by hand. One layer serves both as the scene and as the place of the plates. Each step of the
 * clock lasts a second, longer than the 0.4 seconds of a move, so places and sizes are read when
 * the shows are at rest.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { overCannon } from '../room/seatPlaces';
import type { Turns } from '../room/Turns';
import { fakeRoom } from '../testing/fakeRoom';
import { middle } from './placeOfCatch';
import type { SharedMiddle } from './SharedMiddle';

const [own, other] = [0, 1];
let clock: ManualClock;
let layer: Node;
let turns: Turns;

beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7 });
  GameSceneData.clearPlayerData();
  GameSceneData.onPlayerSitDown({ Info: [{ UserID: 7 }, { ChairID: other, UserID: 8 }] });
  layer = new Node();
  stage.show('room', layer);
  ({ turns } = fakeRoom({ high: { plates: layer } }));
});
afterEach(() => stage.scene?.destroy());

/** The point of the screen at which the middle of a show is seen now. */
function seen({ node }: SharedMiddle): [number, number] {
  // The middle is taken as a point inside the show and followed to the screen, so a show that
  // hasn't moved or shrunk gives the middle itself.
  const { x, y } = node.convertToWorldSpace(layer.convertToNodeSpace(middle()));
  return [Math.round(x), Math.round(y)];
}

test("another player's show moves to its seat while the player's own is in the middle, and then comes back", () => {
  const [first, center] = [turns.takeMiddle(other), [stage.width / 2, stage.height / 2]];
  clock.play(1);
  expect(seen(first)).toEqual(center);
  const mine = turns.takeMiddle(own);
  clock.play(1);
  // The last distance would be 440 if the cannons left less than 380 between them.
  const { x, y } = overCannon(other, 215, 215);
  expect([seen(first), seen(mine)]).toEqual([[Math.round(x), Math.round(y)], center]);
  mine.node.destroy();
  clock.play(1);
  expect([seen(first), first.node.scaleX]).toEqual([center, 1]);
});

test("the first of several other players' shows stays in the middle, and a show that plays at its seat doesn't take the middle", () => {
  const [first, second, third] = [other, 2, own].map((chair) => turns.takeMiddle(chair)) as [SharedMiddle, SharedMiddle, SharedMiddle];
  // `update` now returns early for this show, so its scale stays 1.
  third.isWanted = false;
  clock.play(1);
  expect([first, second, third].map(({ node }) => node.scaleX < 1)).toEqual([false, true, false]);
});

test("plates are in front of other players' shows, but behind the player's own", () => {
  const plate = new Node('plate');
  layer.addChild(plate);
  const [theirs, mine] = [other, own].map((chair) => turns.takeMiddle(chair).node);
  // The plate was added first, so the other player's show has to be put below it.
  expect(layer.children.map((node) => [theirs, plate, mine].indexOf(node))).toEqual([0, 1, 2]);
});
