export const whiteTiger = 6100;
export const blackTortoise = 6200;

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
  [6210, { name: 'game_1444', picture: 'bi', spName: 'bishuixu' }],
  [6220, { name: 'game_1445', picture: 'dou', spName: 'doumuxie' }],
  [6230, { name: 'game_1446', picture: 'shi', spName: 'shihuozhu' }],
  [6240, { name: 'game_1447', picture: 'niu', spName: 'niujinniu' }],
  [6250, { name: 'game_1448', picture: 'nv', spName: 'nvshifu' }],
  [6260, { name: 'game_1449', picture: 'wei', spName: 'weiyueyan' }],
  [6270, { name: 'game_1450', picture: 'xu', spName: 'xurishu' }],
]);
