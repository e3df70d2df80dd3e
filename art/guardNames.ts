import texts from '../resources/texts/game.json';
import { down, palette } from './draw';
import { textPicture } from './text';

const names = {
  bishuixu: texts.game_1444,
  doumuxie: texts.game_1445,
  shihuozhu: texts.game_1446,
  niujinniu: texts.game_1447,
  nvshifu: texts.game_1448,
  weiyueyan: texts.game_1449,
  xurishu: texts.game_1450,
};

/** The names over the health bars of the tortoise's guards. `language` is the column of the texts. */
export const guardNames = (language: 0 | 1 | 2 | 3) =>
  Object.fromEntries(
    Object.entries(names).map(([name, words]) => [
      `${name}1`,
      textPicture(words[language] ?? '', 26, { fill: down('#fffbe0', '#ffd24a'), ink: palette.blueInk, outline: 0.13 }),
    ]),
  );
