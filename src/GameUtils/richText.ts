type Replacement = readonly [from: string, to: string];

const outlined = (color: string, outline: string) => `<color=${color}> <outline color=${outline} width=2>`;

/** Replaces the servers' tags by those of rich texts. The key is the mode in which a text is sent. */
const marks: Partial<Record<number, readonly Replacement[]>> = {
  1: [
    ['</div>', '</c>'],
    ['<div fontcolor', '<color'],
  ],
  2: [
    ['<color=255,255,0>', '<color=#FFFF00>'],
    ['<color=238,118,0>', '<color=#EE7600>'],
    ['<color=123,238,17>', '<color=#7BEE11>'],
    ['<color=160,138,253>', '<color=#A08AFD>'],
    ['<color=255,215,0>', '<color=#FFD700>'],
    ['<color=255,249,86>', '<color=#FFF956>'],
  ],
  3: [
    ['<div fontcolor=#FFFFFF fontsize=22 outline=2,#274194>', outlined('#FFFFFF', '#274194')],
    ['<div fontcolor=#FFFA76 fontsize=22 outline=2,#912F1C>', `</outline></color>${outlined('#FFFA76', '#912F1C')}`],
    ['<div fontcolor=#FFFFFF outline=2,#163c74>', `</outline></color>${outlined('#FFFFFF', '#163c74')}`],
    ['<div fontcolor=#FFFFFF outline=2,#71230c>', `</outline></color>${outlined('#FFFFFF', '#71230c')}`],
    ['</div><div fontcolor=#ffde00 outline=2,#163c74>', `</outline></color>${outlined('#ffde00', '#163c74')}`],
    ['</div><div fontcolor=#ffde00 outline=2,#71230c>', `</outline></color>${outlined('#ffde00', '#71230c')}`],
  ],
};

/** Turns colours that a server has written as <color 25,204,0> into <color=#19cc00>. */
export function toRichText(text?: string | null): string {
  return (text ?? '').replace(/<color[^>]*>/g, (tag) => {
    const [, red, green, blue] = tag.match(/[^<>\s%&',;=?$"]+/g) ?? [];
    const color = [red, green, blue].map((part) => Number(part));
    // A tag that is correct already is kept.
    if (!color.every((part) => part >= 0 && part <= 255)) return tag;
    return `<color=#${color.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}>`;
  });
}

export function translateRichText(text: string, mode: number): string {
  return (marks[mode] ?? []).reduce((result, [from, to]) => result.replace(new RegExp(from, 'gi'), () => to), text);
}

/** Replaces the tags of older texts. */
export function colorChange(text: string): string {
  return text.replaceAll('div fontcolor=', 'color=').replaceAll('/div', '/color').replaceAll('outcolor=', 'outline color=');
}

/** Adds a dark outline to a rich text over the sea, so that it is readable in front of everything that swims there. */
export const overSea = (text: string): string => `<outline color=#04122b width=3>${text}</outline>`;
