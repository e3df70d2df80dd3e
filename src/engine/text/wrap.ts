import { splitAtBreaks } from './breaks';
import type { TextRun } from './layoutText';

/** A run, or a stretch of it. */
export interface Part<R extends TextRun = TextRun> {
  run: R;
  text: string;
}

type WidthOf<R extends TextRun> = (parts: Part<R>[]) => number;

/** Lets letters' widths, summed word by word, differ a little from those of the whole line. */
const tolerance = 0.5;

/** Spreads a paragraph over lines. `broken`: a word was longer than a line and had to be cut. */
export function wrap<R extends TextRun>(
  paragraph: Part<R>[],
  maxWidth: number,
  widthOf: WidthOf<R>,
): { lines: Part<R>[][]; broken: boolean } {
  const lines: Part<R>[][] = [];
  // The spacing after a line's last letter takes no room.
  const room = maxWidth + tolerance + (paragraph[0]?.run.style.spacing ?? 0);
  let line: Part<R>[] = [];
  let used = 0;
  let broken = false;
  const endLine = () => {
    if (line.length > 0) lines.push(line);
    line = [];
    used = 0;
  };
  const add = (word: Part<R>[]) => {
    const bare = withoutLastSpaces(word);
    const width = widthOf(bare);
    if (width > room && !isLetter(word)) {
      broken = true;
      endLine();
      for (const { run, text } of word) for (const letter of text) add([{ run, text: letter }]);
      return;
    }
    if (used + width > room) endLine();
    line.push(...word);
    used += bare === word ? width : widthOf(word);
  };
  for (const word of words(paragraph)) add(word);
  endLine();
  if (lines.length === 0) lines.push(paragraph);
  return { lines: lines.map((parts) => joined(withoutLastSpaces(parts))), broken };
}

/** The words of a paragraph; one can go through several runs. */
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

/** Neighbours of one run are measured and painted in one go, as letters move closer to some neighbours. */
function joined<R extends TextRun>(parts: Part<R>[]): Part<R>[] {
  const found: Part<R>[] = [];
  for (const part of parts) {
    const last = found.at(-1);
    if (last?.run === part.run) last.text += part.text;
    else found.push({ ...part });
  }
  return found;
}
