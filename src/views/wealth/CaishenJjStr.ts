import type { BuyButton } from '#common/forms/BuyButton';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { CaiShenData, type WealthFund } from '#data/CaiShenData';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { type FundLevel, fundTrack } from './fundTrack';

/** One track of a fund of the god of wealth: its levels, and the button that buys the track or claims its gold. */
export class CaishenJjStr extends PageBase {
  readonly rate!: Label;
  readonly levels!: Rows<FundLevel>;
  /** The gold that a purchase would pay at once. */
  readonly worth!: Label;
  readonly buy!: BuyButton;
  readonly way!: Faces;

  private request = { Order: 0, Type: 0 };

  /** Shows a track of this fund: 0 for the deluxe one, 1 for the ordinary one. */
  setInfo(fund: WealthFund, track: 0 | 1): void {
    this.request = { Order: fund.Order, Type: track + 1 };
    const reached = CaiShenData.getNowData()?.Level ?? 1;
    const levels = fundTrack(fund, track, reached);
    this.levels.fill(levels);
    const offer = fund.payCfg[track];
    if (offer) this.buy.goods = offer.id;
    this.rate.string = `${offer?.gift_desc1 ?? ''}%`;
    const worth = levels.reduce((sum, { level, gold }) => sum + (level <= reached ? gold : 0), 0);
    say(this.worth, 'game_1563', shortNumber(worth));
    if (levels.every(({ state }) => state === 'taken')) this.way.shown = 'done';
    else if (fund.Status[track] !== 1) this.way.shown = 'buy';
    else this.way.shown = levels.some(({ state }) => state === 'ready') ? 'claim' : 'wait';
  }

  onBtnClick(): void {
    this.sends('WealthFundAwardReq_BY', this.request);
  }
}
