/** Texts and numbers as the whole client writes them. */
export const Utils = {
  /** Makes a stored value unreadable at a glance; there is no key and it protects nothing. */
  compileStr(text: string): string {
    if (text === '') return encodeURI('\0');
    const units: number[] = [text.charCodeAt(0) + text.length];
    for (let i = 1; i < text.length; i++) units.push(text.charCodeAt(i) + text.charCodeAt(i - 1));
    return toUri(fromUnits(units));
  },

  uncompileStr(stored: string): string {
    const text = fromUri(stored);
    if (text === '' || text === '\0') return '';
    const units = [(text.charCodeAt(0) - text.length) & 0xffff];
    for (let i = 1; i < text.length; i++) units.push((text.charCodeAt(i) - (units[i - 1] as number)) & 0xffff);
    return fromUnits(units);
  },

  /** A copy of an object with its objects; arrays are copied one level deep. */
  shallowCloneObj<T>(value: T): T {
    if (Array.isArray(value)) return [...value] as T;
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, member ? Utils.shallowCloneObj(member) : member])) as T;
  },

  /** A player's name with its middle masked. */
  getShortName(name: string): string {
    // By whole characters: half an emoji is none.
    const letters = [...name];
    const { length } = letters;
    if (length < 3) return name;
    const kept = length < 5 ? 1 : Math.floor((length - 2) / 2);
    const masked = length < 5 ? length - 2 : 3;
    return letters.fill('*', kept, kept + masked).join('');
  },
};

function fromUnits(units: number[]): string {
  let text = '';
  for (const unit of units) text += String.fromCharCode(unit & 0xffff);
  return text;
}

/** As `encodeURI`. The sum of two Chinese characters may be half a surrogate pair, which that refuses: it becomes %u and its code. */
function toUri(text: string): string {
  return text.replace(/(\p{Surrogate})|\P{Surrogate}+/gu, (part, half?: string) =>
    half ? `%u${half.charCodeAt(0).toString(16)}` : encodeURI(part),
  );
}

function fromUri(stored: string): string {
  const parts = stored.split(/%u([\da-f]{4})/);
  return parts.map((part, i) => (i % 2 ? String.fromCharCode(Number.parseInt(part, 16)) : decodeURI(part))).join('');
}
