import type { ClaimWithId } from '#common/forms/ClaimRow';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Pages, PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import { moneyText, paidText } from '#data/sums';
import { UserConfigData } from '#data/UserConfigData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { AwardStep } from '#rules/activities/awards';
import { ActivityPage } from '../ActivityPage';
import { refusals } from './LadderPage';

/** The payments in yuan that make a day count for the second ladder. */
const goodDay = 100;

/** The two ladders: their names, and the rule for days that count. */
const ladders = {
  1: { text: 'game_970', rule: 'CfgCRecharge1002', steps: 'Awards' },
  2: { text: 'game_971', rule: 'CfgCRecharge1001', steps: 'Awards2' },
} as const;
type Type = keyof typeof ladders;

interface TypeTab extends PageTab {
  readonly type: Type;
}

/** Awards for payments on several days in a row. For the second ladder, each day needs a certain sum. The last award stands apart. */
export class Activity3023 extends ActivityPage {
  readonly pages!: Pages;
  /** Draws attention to the second ladder's tab until the player chooses it. */
  readonly lure!: Node;
  readonly rule!: Label;
  /** The number of days in a row, and how much of the sum for today has been paid. */
  readonly days!: Label;
  readonly today!: Label;
  readonly list!: Rows<ClaimWithId>;
  readonly best!: ItemStrip;
  /** The button of the last award. */
  readonly bestButton!: Faces;

  private type: Type = 1;

  override onLoad(): void {
    const open = UserConfigData.findCfg<Type[]>('ContinuousCharging', [1]);
    this.asks(
      'SeriesRechargeInfoResp',
      ({ UserValue = 0, TodayAmount = 0, AwardID }) => {
        this.days.string = `${UserValue}`;
        this.today.string = this.type === 2 ? paidText(Math.min(TodayAmount, goodDay), goodDay) : '';
        const claims = this.steps().map((step, id): ClaimWithId => {
          const state = AwardID.includes(id) ? 'done' : step.Value <= UserValue ? 'claim' : 'go';
          return {
            id,
            text: step.AwardName ?? '',
            have: Math.min(UserValue, step.Value),
            need: step.Value,
            awards: awardsOfStep(step),
            state,
          };
        });
        const last = claims.pop();
        this.list.fill(claims);
        this.best.fill(last?.awards, last?.state === 'done');
        this.bestButton.shown = last?.state ?? 'done';
      },
      () => ({ Type: this.type }),
    );
    this.earns('SeriesRechargeAwardReq', ({ Type, AwardID = 0 }) => awardsOfStep(this.steps(Type === 2 ? 2 : 1)[AwardID]), { refusals });
    this.lure.active = open.length > 1;
    this.pages.fill(open.map((type): TypeTab => ({ text: ladders[type].text, type })));
  }

  onType({ type }: TypeTab): void {
    this.type = type;
    if (type === 2) this.lure.active = false;
    say(this.rule, ladders[type].rule, moneyText(goodDay));
    this.refresh();
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('SeriesRechargeAwardReq', { AwardID: id, Type: this.type });
  }

  onBestClaim(): void {
    this.sends('SeriesRechargeAwardReq', { AwardID: this.steps().length - 1, Type: this.type });
  }

  onGo(): void {
    Mgr.showShop();
  }

  private steps(type = this.type): AwardStep[] {
    return ActivityData.getAllAward(3023)?.[ladders[type].steps] ?? [];
  }
}
