import { Settings } from './ports/Settings';

/** Replaces {0}, {1} and so on by the arguments. */
export function format(pattern: string, ...args: unknown[]): string {
  return args.reduce<string>((text, arg, i) => text.replaceAll(`{${i}}`, () => String(arg)), pattern);
}

export function padStart(text: string | number, width: number, fill = ''): string {
  const plain = String(text);
  return fill.repeat(Math.max(0, width - plain.length)) + plain;
}

/** Returns another player's name. If the channel wants it, parts of the name are hidden. */
export function hideNickStr(name: string): string {
  return Settings.masksNames() ? maskName(name) : name;
}

export function maskName(name: string): string {
  // Splits into whole characters, so that no emoji is cut in half.
  const letters = [...name];
  if (letters.length < 3) return `*${name}`;
  return letters.at(0) + '*'.repeat(Math.min(letters.length - 2, 3)) + letters.at(-1);
}

/** Hides the middle of a player's name. */
export function getShortName(name: string): string {
  // Splits into whole characters, so that no emoji is cut in half.
  const letters = [...name];
  const { length } = letters;
  if (length < 3) return name;
  const kept = length < 5 ? 1 : Math.floor((length - 2) / 2);
  const masked = length < 5 ? length - 2 : 3;
  return letters.fill('*', kept, kept + masked).join('');
}

/** Whether a text can be a code from an SMS: 4 digits. */
export function chkValidCode(code: string): boolean {
  return /^\d{4}$/.test(code);
}

/** Whether the whole text is one of the forbidden words. Texts that merely contain one are allowed. */
export function checkSensitive(text: string): boolean {
  return text !== '' && Settings.sensitiveWords().includes(text);
}
