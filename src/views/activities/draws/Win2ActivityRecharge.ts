import { AppConfig } from '#cfg/AppConfig';
import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { ItemId } from '#rules/ItemId';
import { prizeOf } from '#rules/offerPrize';

/** The channel that sells other packs than all others. */
const ownGoods = 652;

/** For each activity the ids of its two packs, and those of that channel. */
const packs = {
  3013: [
    [7010, 7011],
    [10003, 10004],
  ],
  3024: [
    [7070, 7071],
    [10016, 10017],
  ],
  3044: [
    [8221, 8222],
    [8221, 8222],
  ],
} as const;

/** Offers two packs with the items that an activity's draws take. */
export class Win2ActivityRecharge extends WinBase {
  readonly list!: Rows<Pack>;

  private activity: keyof typeof packs = 3013;

  setActiveInfo(activity: keyof typeof packs): void {
    this.activity = activity;
  }

  override onLoad(): void {
    const [usual, own] = packs[this.activity];
    const goods: readonly number[] = AppConfig.release.APP_CHANEL === ownGoods ? own : usual;
    this.list.fill(
      FuncCfg.findCfg('CfgPreferential')
        .filter(({ id }) => goods.includes(id))
        .map((pack) => ({
          ...packFrom(pack),
          note: pack.gift_desc2,
          sign: pack.Sign,
          awards: [...prizeOf(pack), ...(pack.add_prize_qh > 0 ? [[ItemId.Stone, pack.add_prize_qh]] : [])],
        })),
    );
  }
}
