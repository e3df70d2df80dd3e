import texts from '../resources/texts/game.json';
import { down, palette } from './draw';
import type { Language } from './effects/words';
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

/** Where each text of `resources/texts` has its languages. */
const columns: Record<Language, number> = { zh_CN: 0, zh_TW: 1, en: 2, id: 3 };

/** The names over the health bars of the tortoise's guards. */
export const guardNames = (language: Language) =>
  Object.fromEntries(
    Object.entries(names).map(([name, words]) => [
      `${name}1`,
      textPicture(words[columns[language]] ?? '', 26, { fill: down('#fffbe0', '#ffd24a'), ink: palette.blueInk, outline: 0.13 }),
    ]),
  );
