import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';

/** The tag's animation and the colour of its letters' outline, by the colour's number in the tables. */
const looks: Partial<Record<number, { animation: string; outline: number }>> = {
  1: { animation: 'red', outline: 0x990000 },
  2: { animation: 'purple', outline: 0x7700c1 },
  3: { animation: 'blue', outline: 0x0045b6 },
  4: { animation: 'green', outline: 0x457e00 },
};

/** A swinging tag that advertises an offer. */
export class PriceTag extends Component {
  spine: Skeleton | null = null;
  label: Label | null = null;

  static hasColor(color: number): boolean {
    return color in looks;
  }

  show(color: number, text: string): void {
    const { spine, label } = this;
    const look = looks[color];
    if (!spine || !label || !look) return;
    spine.setAnimation(0, look.animation, true);
    label.string = i18nMgr._getLabel(text);
    label.outlineColor = look.outline;
  }
}
