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
  ['a shaken tree goes on', Win1FishYaoQianShu, true],
  ['the furnace goes on', WinSpAlchemyFurnace, true],
  ['a game of cards is off', WinSpCardFish, false],
  ['a game of boxes is off', WinSpBlindBox, false],
])('automatic fire that rests for %s afterwards', (_, game, goesOn) => {
  const cannon = new OwnCannon();
  cannon.doAutoShoot(true);
  new Node().addComponent(game).init({} as Win, { cannon });
  expect([cannon.isPaused, cannon.isAutoShoot]).toEqual([true, goesOn]);
});
