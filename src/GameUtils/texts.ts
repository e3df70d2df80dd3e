import { Settings } from './ports/Settings';

/** Puts the arguments in the places of {0}, {1} and so on. */
export function format(pattern: string, ...args: unknown[]): string {
  return args.reduce<string>((text, arg, i) => text.replaceAll(`{${i}}`, () => String(arg)), pattern);
}

export function padStart(text: string | number, width: number, fill = ''): string {
  const plain = String(text);
  return fill.repeat(Math.max(0, width - plain.length)) + plain;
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

/** A player's name with its middle masked. */
export function getShortName(name: string): string {
  // By whole characters: half an emoji is none.
  const letters = [...name];
  const { length } = letters;
  if (length < 3) return name;
  const kept = length < 5 ? 1 : Math.floor((length - 2) / 2);
  const masked = length < 5 ? length - 2 : 3;
  return letters.fill('*', kept, kept + masked).join('');
}

/** A code from a text message: 4 digits. */
export function chkValidCode(code: string): boolean {
  return /^\d{4}$/.test(code);
}

/** Whether the whole text is one of the forbidden words. */
export function checkSensitive(text: string): boolean {
  return text !== '' && Settings.sensitiveWords().includes(text);
}
