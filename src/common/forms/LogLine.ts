import { escapeRichText } from '#engine/text/parseRichText';
import { RichText } from '#engine/text/RichText';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { RowBase } from './Rows';

/** A text key, and what stands for its {a}, {b}…: names of players, too. */
export interface LogEntry {
  readonly text: string;
  readonly params?: readonly (string | number)[];
  /** It begins a group of lines. */
  readonly head?: boolean;
}

export const wordsOf = ({ text, params = [] }: LogEntry): string =>
  i18nMgr._getLabel(
    text,
    params.map((param) => escapeRichText(String(param))),
  );

/** A line of `Lines`. */
export class LogLine extends RowBase<LogEntry> {
  readonly face!: Faces;

  show(entry: LogEntry): void {
    this.face.shown = entry.head ? 'head' : 'line';
    const words = wordsOf(entry);
    for (const rich of this.node.getComponentsInChildren(RichText)) {
      rich.string = words;
      // Long names may need a line more than there is.
      rich.node.scale = Math.min(1, this.node.height / rich.node.height);
    }
  }
}
