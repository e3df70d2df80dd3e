import { Settings } from './ports/Settings';

export { chkValidString, longestNickName } from '#rules/typed';

/** Colours that a server writes as <color 25,204,0> become <color=#19cc00>. */
export function toRichText(text?: string | null): string {
  return (text ?? '').replace(/<color[^>]*>/g, (tag) => {
    const [, red, green, blue] = tag.match(/[^<>\s%&',;=?$"]+/g) ?? [];
    const color = [red, green, blue].map((part) => Number(part));
    // A tag that is right already stays.
    if (!color.every((part) => part >= 0 && part <= 255)) return tag;
    return `<color=#${color.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}>`;
  });
}

/** Puts the arguments in the places of {0}, {1} and so on. */
export function format(pattern: string, ...args: unknown[]): string {
  return args.reduce<string>((text, arg, i) => text.replaceAll(`{${i}}`, () => String(arg)), pattern);
}

/** Another player's name, masked where the channel wants it. */
export function hideNickStr(name: string): string {
  return Settings.masksNames() ? maskName(name) : name;
}

export function maskName(name: string): string {
  // By whole characters: half an emoji is none.
  const letters = [...name];
  if (letters.length < 3) return `*${name}`;
  return letters.at(0) + '*'.repeat(Math.min(letters.length - 2, 3)) + letters.at(-1);
}

/** A code from a text message: 4 digits. */
export function chkValidCode(code: string): boolean {
  return /^\d{4}$/.test(code);
}

/** Whether the whole text is one of the forbidden words. */
export function checkSensitive(text: string): boolean {
  return text !== '' && Settings.sensitiveWords().includes(text);
}
