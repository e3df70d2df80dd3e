/*
 * Builds each game's window on a real cannon that is firing automatically and calls `init`, then
 * checks that the cannon is paused at once and whether automatic fire has survived.
 */
import { expect, test } from 'vitest';
import type { ConcreteComponent } from '#engine/Component';
import { Node } from '#engine/Node';
import { OwnCannon } from '../room/OwnCannon';
import type { Win } from '../wins/Shows';
import type { PrizeWindow } from './PrizeWindow';
import { Win1FishYaoQianShu } from './Win1FishYaoQianShu';
import { WinSpAlchemyFurnace } from './WinSpAlchemyFurnace';
import { WinSpBlindBox } from './WinSpBlindBox';
import { WinSpCardFish } from './WinSpCardFish';

test.each<[string, ConcreteComponent<PrizeWindow>, boolean]>([
  ['goes on after a shaken tree', Win1FishYaoQianShu, true],
  ['goes on after the furnace', WinSpAlchemyFurnace, true],
  ['is switched off by a game of cards', WinSpCardFish, false],
  ['is switched off by a game of boxes', WinSpBlindBox, false],
])('the cannon pauses during a game, and automatic fire %s', (_, game, goesOn) => {
  const cannon = new OwnCannon();
  // Automatic fire must be on beforehand, or the check couldn't tell games that keep it from games
  // that switch it off.
  cannon.doAutoShoot(true);
  new Node().addComponent(game).init({} as Win, { cannon });
  expect([cannon.isPaused, cannon.isAutoShoot]).toEqual([true, goesOn]);
});
