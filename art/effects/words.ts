export type Language = 'zh_CN' | 'zh_TW' | 'en' | 'id';
export type Words = Record<Language, string>;

/** A skeleton's pictures and skins for a slot that shows words: its own picture is the English one. */
export function inLanguages(pictures: Record<string, string>, slot: string, words: Words, draw: (phrase: string) => string) {
  const others = (['zh_CN', 'zh_TW', 'id'] as const).map((language) => [language, `${slot}_${language}`] as const);
  return {
    pictures: { ...pictures, ...Object.fromEntries(others.map(([language, name]) => [name, draw(words[language])])) },
    skins: { en: { [slot]: slot }, ...Object.fromEntries(others.map(([language, name]) => [language, { [slot]: name }])) },
  };
}
