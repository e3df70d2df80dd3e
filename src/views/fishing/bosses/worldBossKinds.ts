import { GreatFish } from '#rules/GreatFish';

export interface Guard {
  /** The key of the guard's name. */
  name: string;
  /** The name of the guard's picture. The picture of the beaten guard has a 2 at the end. */
  picture: string;
  /** The name of the guard's portrait. */
  spName: string;
}

/** The seven guards of the black tortoise by kind, in the order of their constellation. */
export const guards: ReadonlyMap<number, Guard> = new Map([
  [GreatFish.WaterPorcupine, { name: 'game_1444', picture: 'bi', spName: 'bishuixu' }],
  [GreatFish.WoodUnicorn, { name: 'game_1445', picture: 'dou', spName: 'doumuxie' }],
  [GreatFish.FirePig, { name: 'game_1446', picture: 'shi', spName: 'shihuozhu' }],
  [GreatFish.GoldOx, { name: 'game_1447', picture: 'niu', spName: 'niujinniu' }],
  [GreatFish.EarthBat, { name: 'game_1448', picture: 'nv', spName: 'nvshifu' }],
  [GreatFish.MoonSwallow, { name: 'game_1449', picture: 'wei', spName: 'weiyueyan' }],
  [GreatFish.SunRat, { name: 'game_1450', picture: 'xu', spName: 'xurishu' }],
]);
