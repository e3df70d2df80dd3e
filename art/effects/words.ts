import { ink } from '../items';
import { text } from '../text';

export type Language = 'zh_CN' | 'zh_TW' | 'en' | 'id';
export type Words = Record<Language, string>;

/** The pictures and skins for a slot that shows words. The slot's own picture is the English one, and each other language has a skin. */
export function inLanguages(pictures: Record<string, string>, slot: string, words: Words, draw: (phrase: string) => string) {
  const others = (['zh_CN', 'zh_TW', 'id'] as const).map((language) => [language, `${slot}_${language}`] as const);
  return {
    pictures: { ...pictures, ...Object.fromEntries(others.map(([language, name]) => [name, draw(words[language])])) },
    skins: { en: { [slot]: slot }, ...Object.fromEntries(others.map(([language, name]) => [language, { [slot]: name }])) },
  };
}

/** Words that look shouted. `rim` is the colour of their edge, which has a thick dark outline. */
export const shouted = (phrase: string, size: Parameters<typeof text>[1], fill: string, rim: string): string =>
  text(phrase, size, { fill: ink, ink, outline: 0.18 }) + text(phrase, size, { fill, ink: rim, outline: 0.1 });
