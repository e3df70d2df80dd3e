import type { Countdown } from '#common/counters/Countdown';
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { decode } from '#GameUtils/json';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

type Good = ResponseOf<'MysticalShopInfoResp'>['Info'][number];

/** The index of the best bargain. */
const best = 4;

/** Sells the bargains of the day. */
export class Win1MyseriousShop extends WinBase {
  readonly goods!: Rows<Pack>;
  readonly time!: Countdown;

  override onLoad(): void {
    this.asks('MysticalShopInfoResp', ({ Info, Countdown = 0 }) => {
      this.goods.fill(Info.flatMap(packOf));
      this.time.count(GlobalTimer.getServerTimeM() + Countdown, () => this.refresh());
    });
  }
}

/** Converts a bargain. One whose description can't be read is left out. */
function packOf({ GoodsID = 0, LeftTimes = 0, Describe }: Good, place: number): Pack[] {
  let told: unknown;
  try {
    told = decode(Describe);
  } catch {
    return [];
  }
  if (!Array.isArray(told) || told.length < 6) return [];
  const [item, words, seal, was, price, allowed] = told.map(String) as [string, string, string, string, string, string];
  const count = countOf(words);
  const limit = [Math.max(0, Number(allowed) - LeftTimes), Number(allowed)] as const;
  return [
    {
      goods: GoodsID,
      title: isNumber.test(words) ? (FuncCfg.getItemDataByID(Number(item))?.Name ?? '') : words,
      awards: [Number(item), count],
      gold: Number(item) === ItemId.Gold ? count : 0,
      limit,
      ...(Number(price) !== 0 && { was, seal }),
      ...(place === best && { tag: 'ui_shop_best' }),
    },
  ];
}

/** Whether a server has only sent a number, and no title with it. */
const isNumber = /^[\d.,万]+$/;

/** Reads the number in a text, which may be written in ten thousands (万). A title without a number stands for a single thing. */
const countOf = (text: string) => Number.parseFloat(text.replace(/[^\d.]/g, '')) * (text.includes('万') ? 10_000 : 1) || 1;
