import { blend, down, picture } from './draw';
import type { Language, Words } from './effects/words';
import { text } from './text';

/** The titles of the seasons' events, and the colour of their letters. The ocean event takes place twice a year. */
const titles: Record<string, [words: Words, ink: string]> = {
  1: [{ zh_CN: '夏日嘉年华', zh_TW: '夏日嘉年華', en: 'Summer Carnival', id: 'Karnaval Musim Panas' }, '#7a1a9a'],
  2: [{ zh_CN: '海洋嘉年华', zh_TW: '海洋嘉年華', en: 'Ocean Carnival', id: 'Karnaval Laut' }, '#26389a'],
  4: [{ zh_CN: '春日嘉年华', zh_TW: '春日嘉年華', en: 'Spring Carnival', id: 'Karnaval Musim Semi' }, '#9a0c5a'],
};

/** The titles in one language, as large as the space between the ornaments allows. */
export const seasonTitles = (language: Language) =>
  Object.fromEntries(
    Object.entries(titles).map(([season, [words, ink]]) => {
      const place = { size: 54, room: 396 };
      return [
        season,
        picture(
          420,
          80,
          text(words[language], { ...place, y: 2 }, { fill: ink, ink: blend(ink, '#000000', 0.55), outline: 0.19 }) +
            text(words[language], place, { fill: down('#ffffff', '#fff2a0 45%', '#ffb42e'), ink, outline: 0.1 }),
        ),
      ];
    }),
  );
