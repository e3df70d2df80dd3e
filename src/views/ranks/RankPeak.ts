/*
 * Feeds three parts of a page from the server: the cards of the ranked players, a track of award
 * boxes and the wish pool. onLoad ties each reply to the method that draws it, and the button
 * handlers then refresh, claim or wish. The field row links the parts of the ranking: it picks the
 * ranking to request, the title, the slide position and the cards to fill. The pool's replies set
 * left and price, which onToWish checks before it sends a wish.
 */
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import { credit } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { moveTo, quadraticInOut } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { RankedPlayer, RankPlayerItem } from './RankPlayerItem';

/** The ids of today's and yesterday's ranking. */
const rankings = [202, 201];
/**
 * Indexed by row like rankings, so the two arrays must keep the same order.
 */
const titles = ['game_1364', 'game_1365'];
/** The distance between two rows of cards, and the seconds in which they slide. */
const [step, slide] = [640, 1];
/** Tracking points. */
const [records, history, wish] = [68, 69, 70];

/** Shows the five best players with their cannons, boxes for the player's own peak points, and the wish pool. */
export class RankPeak extends PageBase {
  /** The rows of cards for today and for yesterday, with five cards each. */
  readonly rows!: Node[];
  /**
   * A flat list of both rows, today's cards first. The card at place i of a row has the index row
   * * count + i.
   */
  readonly cards!: RankPlayerItem[];
  readonly day!: Label;
  readonly back!: Node;
  readonly ahead!: Node;
  readonly points!: Label;
  readonly boxes!: BoxTrack;
  readonly pool!: Label;
  readonly cost!: Label;
  readonly wishing!: Faces;

  /** 0 for today, 1 for yesterday. */
  private row = 0;
  /**
   * The last list received for each row. onCard looks a tapped card up here.
   */
  private readonly players: (readonly RankedPlayer[])[] = [[], []];
  private price = 0;
  /**
   * Stays 0 until the pool has answered, so that an earlier tap on the wish button ends with a
   * message.
   */
  private left = 0;

  override onLoad(): void {
    this.asks(
      'RankListInfoReq',
      ({ Info }) => this.initWishInfo(Info),
      () => ({ ID: rankings[this.row] }),
    );
    this.asks('HotValueAwardInfoResp', (reply) => this.proNodeData(reply));
    this.earns('HotValueGainAwardReq');
    // The two pool replies name the total differently, so it is passed to updateUi apart from the
    // rest.
    this.asks('WishInfoResp', (reply) => this.updateUi(reply, reply.TotalPoolScore));
    this.earns('WishDrawResp', ({ Prop, NeedCostScore, WishPoolTotalSocre }) => {
      // An empty answer means that the wish was refused. It costs nothing.
      if (!NeedCostScore && !WishPoolTotalSocre) return [];
      // At a table, the price is paid from the seat.
      credit([{ ID: ItemId.Gold, Counts: -this.price }]);
      return Prop;
    });
  }

  /**
   * The row arrives as text. With '1', the first row slides to x = (0 - 1) * 640 = -640 and the
   * second to 0. The row must be set before the refresh, because the request takes its ranking
   * from it.
   */
  onTurn(_event: unknown, row: string): void {
    this.row = Number(row);
    say(this.day, titles[this.row] ?? '');
    this.back.active = this.row === 1;
    this.ahead.active = this.row === 0;
    this.rows.forEach((node, i) => {
      // A quick second tap would otherwise leave two slides pulling at the same node.
      node.stopAllActions();
      node.runAction(moveTo(slide, (i - this.row) * step, node.y).easing(quadraticInOut));
    });
    this.refresh();
  }

  /**
   * The place counts within the visible row. A place without a player does nothing.
   */
  onCard(_event: unknown, place: string): void {
    const player = this.players[this.row]?.[Number(place)];
    if (player) guarded('card', () => this.showCard(player));
  }

  private async showCard({ UserID: TargetUserID }: RankedPlayer): Promise<void> {
    const player = await this.ask('RankUserInfoReq', { TargetUserID });
    // An empty answer means that the server doesn't know the player.
    if (!player.UserID) return;
    Mgr.showWin2('Win1UserInfo', (_window, card) => (card.playerInfo = player), { folder: 'Win1/' });
  }

  onItemClicked({ id }: BoxWithId): void {
    this.sends('HotValueGainAwardReq', { AwardID: id });
  }

  /**
   * Both checks use the last known values. Only a wish that passes them is tracked and sent.
   */
  onToWish(): void {
    if (this.left === 0) alertTxt('tip_289');
    else if (PlayerRecord.Score() < this.price) alertTxt('server_93');
    else {
      RecodeData.sendRecodeById(wish);
      this.plays(async () => {
        const reply = await this.ask('WishDrawResp');
        this.updateUi(reply, reply.WishPoolTotalSocre);
        if (reply.Prop?.Info.length) await this.celebrate();
        else alertTxt('ui_wish_none');
      });
    }
  }

  onHistory(): void {
    RecodeData.sendRecodeById(history);
    Mgr.showWin2('Win2HistoryRank', (_window, ranks) => ranks.setType(0));
  }

  onAwardRecord(): void {
    RecodeData.sendRecodeById(records);
    Mgr.showWin2('Win2WishRecord');
  }

  /**
   * With ten cards, each row has 5, and row 1 fills the cards 5 to 9. Places beyond the end of the
   * list get undefined, which hides their cards.
   */
  private initWishInfo(players: readonly RankedPlayer[]): void {
    this.players[this.row] = players;
    const count = this.cards.length / rankings.length;
    for (let i = 0; i < count; i++) this.cards[this.row * count + i]?.init(players[i]);
  }

  private proNodeData({ NowHotValue = 0, Cfg, State }: ResponseOf<'HotValueAwardInfoResp'>): void {
    this.points.string = `${i18nMgr._getLabel('tip_292')} ${fullNumber(NowHotValue)}`;
    const boxes = Cfg.map(({ ID = 0, NeedValue = 0, AwardCfg }): BoxWithId => {
      // Only state 1 counts as taken. A box that State doesn't mention stays open.
      const taken = State.some(({ AwardID, State: state }) => AwardID === ID && state === 1);
      return { id: ID, at: NeedValue, awards: AwardCfg, taken };
    });
    this.boxes.fill(NowHotValue, boxes);
  }

  private updateUi({ LeftDrawCount = 0, NeedCostScore = 0 }: Partial<ResponseOf<'WishInfoResp'>>, total = 0): void {
    [this.left, this.price] = [LeftDrawCount, NeedCostScore];
    this.wishing.shown = LeftDrawCount > 0 ? 'open' : 'over';
    this.pool.string = fullNumber(total);
    this.cost.string = LeftDrawCount > 0 ? i18nMgr._getLabel('tip_288', [fullNumber(NeedCostScore)]) : '';
  }
}
