import { splitAtBreaks } from './breaks';
import type { TextRun } from './layoutText';

/** A run, or a piece of it. */
export interface Part<R extends TextRun = TextRun> {
  run: R;
  text: string;
}

type WidthOf<R extends TextRun> = (parts: Part<R>[]) => number;

/**
 * Smaller differences between widths don't count: a line may be so much wider than its room. The summed widths of words differ slightly from
 * the width of the whole line, and browsers measure slightly differently.
 */
const tolerance = 0.5;

/**
 * Letters that stay together on a line. `width` includes the spaces after them; `bare` doesn't, because these take no room at the line's
 * end.
 */
interface Word<R extends TextRun> {
  parts: Part<R>[];
  width: number;
  bare: number;
  /** Whether it must begin a new line: it is the first letter of a word that had to be cut. */
  first: boolean;
}

/**
 * Good places for a line to end, such as the end of a sentence. There, the longer line's length is multiplied by this factor when possible
 * breaks are compared.
 */
const pauses = [
  [/[。！？.!?]\s*$/u, 0.75],
  [/[，；：、,;:]\s*$/u, 0.85],
] as const;

/** How many steps the search for the narrowest possible lines takes. */
const tries = 6;

/**
 * Wraps a paragraph. With `even`, lines have about the same length, and no word stands alone, unless that would need another line. `broken`
 * tells whether a word was longer than a line and had to be cut.
 */
export function wrap<R extends TextRun>(
  paragraph: Part<R>[],
  maxWidth: number,
  widthOf: WidthOf<R>,
  even = false,
): { lines: Part<R>[][]; broken: boolean } {
  // The spacing after a line's last letter takes no room.
  const room = maxWidth + tolerance + (paragraph[0]?.run.style.spacing ?? 0);
  const measured = (parts: Part<R>[], first = false): Word<R> => {
    const bare = withoutLastSpaces(parts);
    const width = widthOf(bare);
    return { parts, bare: width, width: bare === parts ? width : widthOf(parts), first };
  };
  let broken = false;
  const found = words(paragraph).flatMap((parts) => {
    const word = measured(parts);
    if (word.bare <= room || isLetter(parts)) return word;
    broken = true;
    const letters = parts.flatMap(({ run, text }) => [...text].map((letter) => ({ run, text: letter })));
    return letters.map((letter, i) => measured([letter], i === 0));
  });
  let lines = fill(found, room);
  if (even && lines.length > 1 && !broken) lines = lines.length === 2 ? halves(found, room) : evened(found, room, lines);
  if (lines.length === 0) lines.push(paragraph);
  return { lines: lines.map((parts) => joined(withoutLastSpaces(parts))), broken };
}

/**
 * Splits a text into two lines of about the same length. They may differ more if the first one then ends with a sentence or a part of one.
 */
function halves<R extends TextRun>(words: Word<R>[], room: number): Part<R>[][] {
  const whole = words.reduce((sum, { width, bare }, i) => sum + (i === words.length - 1 ? bare : width), 0);
  let [best, cut, used] = [Number.POSITIVE_INFINITY, 1, 0];
  words.slice(0, -1).forEach(({ parts, width, bare }, i) => {
    const longer = Math.max(used + bare, whole - used - width);
    used += width;
    const [, share = 1] = pauses.find(([end]) => end.test(parts.at(-1)?.text ?? '')) ?? [];
    const cost = longer * share;
    if (longer > room || cost > best + tolerance) return;
    best = cost;
    cut = i + 1;
  });
  return [words.slice(0, cut), words.slice(cut)].map((line) => line.flatMap(({ parts }) => parts));
}

/** Finds the narrowest room in which the text still needs no more lines. */
function evened<R extends TextRun>(words: Word<R>[], room: number, lines: Part<R>[][]): Part<R>[][] {
  let [low, high, found] = [room / 2, room, lines];
  for (let i = 0; i < tries; i++) {
    const middle = (low + high) / 2;
    const narrower = fill(words, middle);
    if (narrower.length > lines.length) low = middle;
    else [high, found] = [middle, narrower];
  }
  return found;
}

/** Fills each line with as many words as fit. */
function fill<R extends TextRun>(words: Word<R>[], room: number): Part<R>[][] {
  const lines: Part<R>[][] = [];
  let used = 0;
  for (const { parts, width, bare, first } of words) {
    const line = lines.at(-1);
    if (line && !first && used + bare <= room) {
      line.push(...parts);
      used += width;
    } else {
      lines.push([...parts]);
      used = width;
    }
  }
  return lines;
}

/** Splits a paragraph into words. A word can consist of several runs. */
function words<R extends TextRun>(paragraph: Part<R>[]): Part<R>[][] {
  const rest = [...paragraph];
  return splitAtBreaks(paragraph.map((part) => part.text).join('')).map((word) => {
    const parts: Part<R>[] = [];
    for (let left = word.length; left > 0; ) {
      const { run, text } = rest.shift() as Part<R>;
      parts.push({ run, text: text.slice(0, left) });
      if (text.length > left) rest.unshift({ run, text: text.slice(left) });
      left -= text.length;
    }
    return parts;
  });
}

function isLetter([first, second]: Part[]): boolean {
  return !second && !!first && [...first.text].length === 1;
}

function withoutLastSpaces<R extends TextRun>(parts: Part<R>[]): Part<R>[] {
  const last = parts.at(-1);
  const text = last?.text.trimEnd();
  return !last || text === undefined || text === last.text ? parts : [...parts.slice(0, -1), { run: last.run, text }];
}

/**
 * Joins neighbouring parts of the same run. They must be measured and painted together, because the distance between letters depends on
 * their neighbours.
 */
function joined<R extends TextRun>(parts: Part<R>[]): Part<R>[] {
  const found: Part<R>[] = [];
  for (const part of parts) {
    const last = found.at(-1);
    if (last?.run === part.run) last.text += part.text;
    else found.push({ ...part });
  }
  return found;
}
