import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { duelBet, toadBet } from '#rules/room/bets';

const size = 0.31;

/** The window with a chart of the last twenty results, the newest at the right. The chart for duels has three rows. */
export class Win2QuillonRecord extends WinBase {
  readonly toadRows!: Node;
  readonly duelRows!: Node;
  /** The points of the chart, one for each round. */
  readonly points!: readonly Sprite[];

  private kind: number = toadBet;

  /** Must be called before the node is added to the scene. */
  init(kind: number): void {
    this.kind = kind;
  }

  override onLoad(): void {
    const isDuel = this.kind === duelBet;
    this.toadRows.active = !isDuel;
    this.duelRows.active = isDuel;
    this.asks('FiveColourAwardLogResp', ({ Info }) => {
      for (const [i, { node }] of this.points.entries()) node.active = Boolean(Info[i]);
      for (const [i, side] of Info.entries()) {
        const point = this.points[i];
        if (!point || !side) continue;
        setSpriteFrame(point, isDuel ? `res/img/bets/side_${side}` : `res/img/bets/element_${side}`);
        point.node.scale = size * (i === Info.length - 1 ? 1.3 : 1);
        point.node.y = isDuel ? 260 - 130 * side : 216 - 78 * side;
      }
    });
  }
}
