import { escapeRichText } from '#engine/text/parseRichText';
import { RichText } from '#engine/text/RichText';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { RowBase } from './Rows';

/** A text key, and the values for its {a}, {b} and so on. They may be names of players. */
export interface LogEntry {
  readonly text: string;
  readonly params?: readonly (string | number)[];
  /** Whether this line is the heading of a group. */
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
      // With long names the text may need more lines than fit.
      rich.node.scale = Math.min(1, this.node.height / rich.node.height);
    }
  }
}
