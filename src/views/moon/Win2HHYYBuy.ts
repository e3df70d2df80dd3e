import type { Pack } from '../../common/forms/PackCard';
import type { Rows } from '../../common/forms/Rows';
import { WinBase } from '../../common/windows/WinBase';
import { FuncCfg } from '../../data/FuncCfg';
import { CEREMONY, tracks } from '../../data/moon';

interface Owned {
  readonly GotGls?: boolean;
  readonly GotSuper?: boolean;
}

/** The tracks of the special ceremony: one by one, or both at once for who has none. */
export class Win2HHYYBuy extends WinBase {
  readonly offers!: Rows<Pack>;

  private owned: Owned = {};

  setWinInfo(owned: Owned): void {
    this.owned = owned;
  }

  override onLoad(): void {
    const { GotGls, GotSuper } = this.owned;
    const bought: Readonly<Record<number, boolean | undefined>> = { [tracks.deluxe]: GotGls, [tracks.supreme]: GotSuper };
    const rows = FuncCfg.getPaymentCfg(CEREMONY).filter(({ id }) => id !== tracks.both || !(GotGls || GotSuper));
    this.offers.fill(
      rows.map(({ id, gift_title_res, prize }) => ({
        goods: id,
        title: gift_title_res,
        awards: prize as [number, number][],
        note: 'game_1286',
        limit: [bought[id] ? 1 : 0, 1],
        tag: id === tracks.both ? 'game_1287' : undefined,
      })),
    );
  }
}
