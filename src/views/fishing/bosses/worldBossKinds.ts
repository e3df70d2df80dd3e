import { GreatFish } from '#rules/GreatFish';

export interface Guard {
  /** Text key. */
  name: string;
  /** Its picture, and with a 2 the one of it beaten. */
  picture: string;
  /** Of its portrait. */
  spName: string;
}

/** The seven who guard the black tortoise, by kind, along their constellation. */
export const guards: ReadonlyMap<number, Guard> = new Map([
  [GreatFish.WaterPorcupine, { name: 'game_1444', picture: 'bi', spName: 'bishuixu' }],
  [GreatFish.WoodUnicorn, { name: 'game_1445', picture: 'dou', spName: 'doumuxie' }],
  [GreatFish.FirePig, { name: 'game_1446', picture: 'shi', spName: 'shihuozhu' }],
  [GreatFish.GoldOx, { name: 'game_1447', picture: 'niu', spName: 'niujinniu' }],
  [GreatFish.EarthBat, { name: 'game_1448', picture: 'nv', spName: 'nvshifu' }],
  [GreatFish.MoonSwallow, { name: 'game_1449', picture: 'wei', spName: 'weiyueyan' }],
  [GreatFish.SunRat, { name: 'game_1450', picture: 'xu', spName: 'xurishu' }],
]);
