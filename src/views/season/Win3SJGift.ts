import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import { type Awards, awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { claimRefusals } from '#common/page/refusals';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Button } from '#engine/controls/Button';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { PACKS, STEP } from '#rules/season';
import { seasonStates } from '#rules/states';

/** A step of the pool. The server identifies it by its line and its id. */
interface PoolBox extends PointsBox {
  readonly GetType: 1 | 2;
  readonly GetID: number;
}

const [byPacks, byPoints] = [1, 2] as const;
/** The strongest light that doesn't cover the award. */
const brightest = 3;

/** The pool of the season's packs. Every pack opens a step in each of two lines: one counts packs, the other one their points. */
export class Win3SJGift extends WinBase {
  readonly titleLab!: Label;
  readonly items1!: BoxTrack;
  readonly items2!: BoxTrack;
  readonly buyBtn!: Button;

  override onLoad(): void {
    this.asks('ZhanLingExpGiftBagInfo', (pool) => this.show(pool));
    this.earns('ZhanLingExpGiftBagAwardReq', undefined, {
      refusals: claimRefusals,
      show: SaiJiInfoDate.showAwards,
    });
  }

  onBuyBtnClicked(): void {
    Mgr.showWin4('Win4SJBuyGift');
  }

  onOpen({ GetType, GetID }: PoolBox): void {
    this.sends('ZhanLingExpGiftBagAwardReq', { GetType, GetID });
  }

  private show({
    BuyCount = 0,
    IntegralRate = 0,
    CntAwardState = [],
    IntegralAwardState = [],
  }: ResponseOf<'ZhanLingExpGiftBagInfo'>): void {
    say(this.titleLab, 'game_1311', `${BuyCount}/${PACKS}`);
    this.buyBtn.interactable = BuyCount < PACKS;
    this.items1.fill(IntegralRate, boxesOf(byPoints, 'ZuanShiXiang', STEP, IntegralAwardState));
    this.items2.fill(BuyCount, boxesOf(byPacks, 'ZhanLingDaoJu', 1, CntAwardState));
  }
}

function boxesOf(GetType: PoolBox['GetType'], row: string, step: number, states: readonly number[]): PoolBox[] {
  const prizes = (FuncCfg.getDefineValue(row)?.Value5 ?? []) as Awards[];
  return prizes.map((prize, i): PoolBox => {
    // Only what can be claimed sparkles.
    const light = states[i] === seasonStates.claimable ? brightest : 0;
    const awards = awardItems(prize).map((item) => ({ ...item, Light: Math.min(light, item.Light ?? 0) }));
    return {
      GetType,
      GetID: i + 1,
      at: step * (i + 1),
      awards,
      taken: states[i] === seasonStates.claimed,
      // The server may ask for more than these points.
      passed: states[i] === seasonStates.ahead,
    };
  });
}
