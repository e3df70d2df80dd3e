import { imgItemEx } from '#common/res/items';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import { seasonEvent } from '#data/seasonEvent';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';

/** The colour of the outline around the event's dates, by the event's theme. */
const outlines: Readonly<Record<number, number>> = { 1: 0xaf23ff, 2: 0xaf23ff, 3: 0x2e4db0, 4: 0x880f71 };

/** The head of the season's pages: the scenery and the title, between the two main prizes. */
export class SeasonHead extends Component {
  readonly timeLabel!: Label;
  readonly scenery!: Sprite;
  readonly title!: Faces;
  readonly cannon!: Node;
  readonly wing!: Node;

  override onLoad(): void {
    const { Value1, Value2 } = FuncCfg.getDefineValue('SummerDay2') ?? {};
    const [theme = 1, , cannon = Value1, wing = Value2] = seasonEvent();
    setSpriteFrame(this.scenery, `res/img/activity/3034/${theme}`);
    // Autumn and winter have the same title.
    this.title.shown = `${theme === 3 ? 2 : theme}`;
    this.timeLabel.outlineColor = outlines[theme] ?? this.timeLabel.outlineColor;
    imgItemEx(this.cannon, cannon ?? 0);
    imgItemEx(this.wing, wing ?? 0);
  }
}
