/*
 * Shows the offered prizes as rows and marks the chosen one. A tap moves the mark and redraws the
 * rows. Confirming hands the chosen id to the callback and closes the window. The values must be
 * set before onLoad draws them, because setWinInfo redraws nothing.
 */
import type { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { blessings } from '#rules/moon';

interface Option extends Slot {
  readonly id: number;
}

/** Lets the player take one of two chosen prizes for free, after enough blessings. */
export class Win2XYQFSelectAward extends WinBase {
  readonly options!: Rows<Option>;
  readonly lvLabel!: Label;

  private ids: readonly number[] = [];
  private stars = 1;
  private current = 0;
  private taken: (id: number) => void = () => {};

  setWinInfo(ids: readonly number[], stars: number, taken: (id: number) => void): void {
    Object.assign(this, { ids, stars, taken, current: ids[0] ?? 0 });
  }

  override onLoad(): void {
    say(this.lvLabel, ['game_1247', 'game_1248', 'game_1249'][this.stars - 1] ?? '');
    this.show();
  }

  onOption({ id }: Option): void {
    this.current = id;
    this.show();
  }

  onConfirm(): void {
    this.taken(this.current);
    this.close();
  }

  private show(): void {
    // Ids count from 1 but blessings is indexed from 0, so id 3 reads blessings[2].
    this.options.fill(
      this.ids.map((id) => ({ id, stars: this.stars, award: blessings[id - 1]?.award, state: id === this.current ? 'now' : undefined })),
    );
  }
}
