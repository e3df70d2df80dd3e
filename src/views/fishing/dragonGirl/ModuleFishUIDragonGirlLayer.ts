import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { BagData } from '#data/BagData';
import { RecodeData } from '#data/RecodeData';
import { takeDayBuffs } from '#data/room/buffs';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import { SpecialPoints } from '#rules/room/SpecialGame';
import { flyTreasure } from '../effects/flyTreasure';
import type { Part, Room } from '../room/parts';
import { tellPoints } from './tellPoints';
import { TreasureKind, treasureAwards } from './treasureAwards';

/** The items on the panel: the horn, the ingot and the necklace. */
const treasures = [ItemId.BeastHorn, ItemId.Ingot, ItemId.Necklace];
/** Seconds until an award flies to its seat if a longer show comes first. */
const later = 4;

/** The third room's panel with the player's treasures. It also lets all awards of the dragon girl's sea fly to their seats. */
export class ModuleFishUIDragonGirlLayer extends Component implements Part {
  readonly panel!: TopPanel;
  numLabs: Label[] = [];

  private room!: Room;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.panel.come();
    observe(this, 'GameLongnvConvertInfoResp', takeDayBuffs);
    LNotificationCenter.addObserver(this, NotifyKey.onSceneInited, this.query);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CLOSE_LONGNV_SCORE, this.aniRun);
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.setNumLab);
    if (gamestate.chkCanSendInFishing()) this.query();
    this.setNumLab();
  }

  onBtnClick(): void {
    RecodeData.sendRecodeById(106);
    Mgr.showWin1('Win1DragonGirlTreasureNew');
  }

  readonly setNumLab = (): void => {
    for (const [i, label] of this.numLabs.entries()) label.string = `${BagData.getItemCnt(treasures[i] ?? 0)}`;
  };

  /** Lets an award fly to the seat that has won it. `kind` is an index of `treasureAwards`. */
  private readonly aniRun = (amount: number, kind: number, chair: number, extra = 0): void => {
    const isOwn = GameSceneData.isOwnChair(chair);
    const { girlsAward, wealthAward, wealthPoints, beastsPoints } = TreasureKind;
    const tellsPoints = isOwn && kind === girlsAward && extra > 0;
    // The cannon was paused for the wheel, and will be for the points. It must not fire in between.
    const goOn = tellsPoints ? this.room.cannon.pause('points will be told') : null;
    const begin = () =>
      this.fly(amount, kind, chair, () => {
        if (kind === wealthAward && extra) this.fly(extra, wealthPoints, chair);
        if (tellsPoints) tellPoints(this.room, SpecialPoints.Girls, extra);
        goOn?.();
      });
    if (kind === beastsPoints || (kind === wealthAward && !isOwn)) this.scheduleOnce(begin, later);
    else begin();
  };

  private fly(amount: number, kind: number, chair: number, done: () => void = () => {}): void {
    const award = treasureAwards[kind];
    if (award) flyTreasure(this.room, award, amount, chair, () => this.isValid && done());
  }

  private readonly query = (): void => SocketMananger.send('GameLongnvConvertInfoResp', {});
}
