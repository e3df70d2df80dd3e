/*
 * Fills one row of the exchange from an entry of the table, measured against the suits that the
 * player holds now. The colours of the counts and the state of the button rest on the same lookup,
 * `has`.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';
import { suits as kinds } from './suits';

type Set = Tables['CfgCrabExchange'][number];
type Prize = Set['prize1'];

const [enough, lacking] = [0xa8ffb0, 0xff9a8a];

/** A set of suits and its prizes: a certain one, a possible one, and one for players who have bought a pack in the room. */
export class CrabSet extends RowBase<Set> {
  readonly things!: Node[];
  readonly suits!: CommProp[];
  readonly counts!: Label[];
  readonly basic!: ItemStrip;
  readonly random!: ItemStrip;
  readonly hope!: Label;
  readonly pack!: ItemStrip;
  readonly title!: Label;
  readonly button!: Button;

  show({ title, need_tools: needed, prize1, prize2, prize2_desc1, prize2_desc2, prize3 }: Set): void {
    const counts = PlayerRecord.getCrabInfo() ?? [];
    // The player's counts have no ids, only the order of `kinds`. A suit that isn't in that list
    // has index -1 and so counts as 0.
    const has = (suit: number) => counts[kinds.indexOf(suit)] ?? 0;
    // `things`, `suits` and `counts` share an index. If a set needs two suits, the places from the
    // third on are hidden.
    for (const [i, thing] of this.things.entries()) {
      const [suit, count] = needed[i] ?? [];
      thing.active = suit !== undefined;
      const label = this.counts[i];
      if (suit === undefined || count === undefined || !label) continue;
      this.suits[i]?.setData({ id: suit }, true);
      label.string = `x${count}`;
      // Holding exactly the needed number is enough.
      label.node.color = has(suit) < count ? lacking : enough;
    }
    this.basic.fill(told(prize1));
    this.random.fill(told(prize2, prize2_desc2));
    this.pack.fill(told(prize3));
    this.hope.node.active = prize2.length > 0;
    say(this.hope, prize2_desc1);
    say(this.title, title);
    // One short suit disables the button: 5 and 2 held don't do for 3 and 3 needed.
    this.button.interactable = needed.every(([suit, count]) => has(suit) >= count);
  }
}

/**
 * If `words` are given, they replace the amount on each item of the prize.
 */
const told = (prize: Prize, words?: string) => prize.map(([ID, Counts]) => ({ ID, Counts, Words: words ?? `x${fullNumber(Counts)}` }));
