/*
 * Adds two tasks and an exchange of pieces to the packs that the base class sells. One reply feeds
 * both lists through show, which also brings the bag's count of pieces up to date. Replies to a
 * claim or an exchange call earned, through which the opener learns that it has to refresh.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Claim } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { enterRoom } from '#common/navigation/rooms';
import { BagData } from '#data/BagData';
import { GameState, gamestate } from '#GameUtils/gamestate';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { rosePieces, roseTasks } from '#rules/roses';
import { FestivalPacks } from '../festivals/FestivalPacks';

interface Task extends Claim {
  readonly isShots: boolean;
}

/** Shows how to get roses: from packs, from two daily tasks, and from pieces. */
export class Win2QixiShop extends FestivalPacks {
  readonly tasks!: Rows<Task>;
  readonly pieces!: Rows<Offer>;
  /** Called when the player has got more roses. */
  earned = (): void => {};

  protected readonly family = OfferFamily.Roses;
  protected override readonly light = 1;

  override onLoad(): void {
    super.onLoad();
    this.asks('QiXiActiveLoginDataResp', (info) => this.show(info));
    this.earns('QiXiActiveLoginGainTaskAwardReq', undefined, { refusals: { early: 'tip_874', taken: 'tip_875' } });
    this.earns('QiXiActiveLoginExchangeXiqueResp', undefined, { refusals: { tooFew: 'tip_876', tooOften: 'tip_877' } });
    // Calls through an arrow function, so that a callback assigned after onLoad is still the one
    // that runs.
    this.hears('QiXiActiveLoginGainTaskAwardReq', () => this.earned());
    this.hears('QiXiActiveLoginExchangeXiqueResp', () => this.earned());
  }

  onGetBtnClicked({ isShots }: Task): void {
    this.sends('QiXiActiveLoginGainTaskAwardReq', { FireTask: isShots });
  }

  /**
   * The task about shots leads to a room. The other opens the task window, except while the player
   * is fishing, when a message appears instead.
   */
  onTask({ isShots }: Task): void {
    if (isShots) enterRoom('by', 4);
    else if (gamestate.getstate() === GameState.fishing) alertTxt('tip_872');
    else Mgr.showWin1('Win1Task');
  }

  /**
   * Too few pieces are caught here, without a request.
   */
  onExchange({ have }: Offer): void {
    if (Number(have) < rosePieces.cost) alertTxt('tip_876');
    else this.sends('QiXiActiveLoginExchangeXiqueResp');
  }

  private show(info: ResponseOf<'QiXiActiveLoginDataResp'>): void {
    const { ActiveTaskProcess, ActiveTaskState, FireTaskProcess, FireTaskState, PropPieceNum = 0, LeftExchangeCount = 0 } = info;
    BagData.setItemCnt(ItemId.RosePiece, PropPieceNum);
    // In the order of roseTasks: the task at index 1 is the one about shots.
    const states = [ActiveTaskState, FireTaskState];
    // Progress is capped, so 130 of 100 shows as 100. The states 0, 1 and 2 become go, claim and
    // done. A missing state counts as 0, and an unknown higher one as done.
    this.tasks.fill(
      roseTasks.map(({ text, need, awards }, i) => ({
        isShots: i === 1,
        text,
        need,
        have: Math.min(need, (i === 1 ? FireTaskProcess : ActiveTaskProcess) ?? 0),
        awards,
        state: (['go', 'claim', 'done'] as const)[states[i] ?? 0] ?? 'done',
      })),
    );
    const { cost, times } = rosePieces;
    // The limit shows exchanges used out of those allowed: with 5 allowed and 2 left, it is 3 of
    // 5.
    this.pieces.fill([
      { cost: [ItemId.RosePiece, cost], have: PropPieceNum, awards: [ItemId.Rose, 1], limit: [times - LeftExchangeCount, times] },
    ]);
  }
}
