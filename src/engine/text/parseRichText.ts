/*
 * Turns text with tags into styled runs and inline pictures for the layout, and escapes plain text
 * so that it comes through unchanged. The parser goes through the tags from left to right and
 * writes the text before each one in the current style. An opening or closing tag then has the
 * style worked out anew from `base` and the changes of the tags still open.
 */
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { TextRun } from './layoutText';
import type { TextStyle } from './TextStyle';

/** A picture within a text. */
export interface InlinePicture {
  frame: SpriteFrame;
  width: number;
  height: number;
}

export interface RichRun extends TextRun {
  picture?: InlinePicture | undefined;
}

/** Finds a picture by the name in its tag. Returns null if there is none. */
export type PictureLookup = (name: string) => SpriteFrame | null;

const entities: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&', '&quot;': '"' };
/**
 * A letter must follow the opening bracket, so `2 <3 >` stays text. The lookahead keeps the name
 * from being tried again at each shorter length when the closing bracket is missing, which would
 * be very slow in long texts.
 */
const marks = /<(\/?)([a-z]+)(?![a-z])([^<>]*)>/gi;
const attributes = /\b([a-z]+)\s*=\s*(?:'([^']*)'|"([^"]*)"|([^\s'"]+))/gi;

/** Makes a text from a player or a server safe to use inside a rich text. */
export function escapeRichText(text: string): string {
  // `&` must come first. Later it would also change the new entities, and `<` would end up as
  // `&amp;lt;`.
  return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');
}

/**
 * Turns a text with tags into runs. A closing tag ends the last open one of its kind, even if others were opened in between. Unknown tags
 * are removed. Pictures without a size get `pictureHeight`.
 */
export function parseRichText(text: string, base: TextStyle, pictureHeight: number, pictureOf: PictureLookup): RichRun[] {
  const runs: RichRun[] = [];
  const open: { kind: string; change: Partial<TextStyle> }[] = [];
  let style = base;
  let end = 0;
  const write = (plain: string) => {
    // All entities are replaced in one pass, so `&amp;lt;` gives `&lt;` and not `<`.
    if (plain) runs.push({ text: plain.replace(/&(?:lt|gt|amp|quot);/g, (entity) => entities[entity] as string), style });
  };
  for (const match of text.matchAll(marks)) {
    const [mark, slash, name = '', rest = ''] = match;
    write(text.slice(end, match.index));
    end = match.index + mark.length;
    const kind = name.toLowerCase().replace(/^c$/, 'color');
    if (kind === 'br') write('\n');
    else if (kind === 'img') {
      const picture = readPicture(attributesOf(rest), pictureHeight, pictureOf);
      if (picture) runs.push({ text: '', style, picture });
    } else {
      // A tag with an invalid value is kept too, with an empty change, so that its closing tag
      // doesn't end an outer one.
      if (!slash) open.push({ kind, change: changeOf(kind, rest) });
      else {
        const last = open.findLastIndex((one) => one.kind === kind);
        if (last >= 0) open.splice(last, 1);
      }
      // Where two open tags set the same property, the one opened later wins.
      style = Object.assign({}, base, ...open.map((one) => one.change));
    }
  }
  write(text.slice(end));
  return runs;
}

function changeOf(kind: string, rest: string): Partial<TextStyle> {
  const value = rest.match(/^\s*=?\s*['"]?([^\s'"]+)/)?.[1];
  switch (kind) {
    case 'color': {
      const color = readColor(value);
      return color === null ? {} : { color };
    }
    case 'size':
      // A missing or unreadable value becomes NaN, which fails the comparison just as 0 and
      // negative sizes do.
      return Number(value) > 0 ? { size: Number(value) } : {};
    case 'outline': {
      const { color, width } = attributesOf(rest);
      return { outline: Number(width) >= 0 ? Number(width) : 1, outlineColor: readColor(color) ?? 0 };
    }
    case 'b':
      return { bold: true };
    case 'i':
      return { italic: true };
    case 'u':
      return { underline: true };
    default:
      return {};
  }
}

function readColor(value: string | undefined): number | null {
  const digits = value?.match(/^#?([0-9a-f]{6})/i)?.[1];
  return digits ? Number.parseInt(digits, 16) : null;
}

function readPicture(
  { src = '', width, height }: Record<string, string>,
  lineHeight: number,
  pictureOf: PictureLookup,
): InlinePicture | null {
  const frame = pictureOf(src);
  if (!frame) return null;
  const shape = frame.fullWidth / frame.fullHeight;
  // 0 and NaN both count as missing. With a shape of 2, a width of 30 alone gives a height of 15.
  const high = Number(height) || (Number(width) ? Number(width) / shape : lineHeight);
  return { frame, width: Number(width) || high * shape, height: high };
}

function attributesOf(rest: string): Record<string, string> {
  const found: Record<string, string> = {};
  // The slash at the end of a tag is cut off first, or an unquoted value before it would include
  // it.
  for (const [, name = '', single, double, bare] of rest.replace(/\/\s*$/, '').matchAll(attributes)) {
    found[name.toLowerCase()] = single ?? double ?? bare ?? '';
  }
  return found;
}
