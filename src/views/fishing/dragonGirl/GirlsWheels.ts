import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { whenGone } from '#common/windows/whenGone';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Room, Winnings } from '../room/parts';
import { fortunes, Win1CaiShenWheels } from './Win1CaiShenWheels';
import { Win1DragonGirlWheels } from './Win1DragonGirlWheels';

/**
 * Seconds for which the window may wait until other shows have ended. Soon afterwards the server turns the wheels itself, and the window
 * would wait for its answer in vain.
 */
const waits = 50;

/**
 * Opens the window with the wheels when the player has caught the dragon girl or a fish of fortune. The win is paid when the window has
 * shown it, or when it is closed.
 */
export class GirlsWheels {
  private isOpen = false;
  /** Whether the result of the latest window's wheel has come. */
  private hasTurned = false;
  private won: Winnings | null = null;

  /** A treasure chest that the wheel has brought and that isn't opened yet. */
  private chest: ResponseOf<'LongNvHuangShiBoxResp'> | null = null;

  constructor(private readonly room: Room) {
    observe(room.control, 'LongNvHuangShiBoxResp', (chest) => {
      this.chest = chest;
    });
    // The chest is paid even if its window has been closed.
    observe(room.control, 'HuangShiBoxReceiveResq', ({ ResCode, Award }) => {
      this.chest = null;
      if (!ResCode) Mgr.showWin3AlertDrop(Award?.Info ?? []);
    });
    observe(room.control, 'DrakanResqWheel', (result) => GameSceneData.isOwnChair(result.ChairID) && this.keep(result));
    observe(room.control, 'DrakanSuperReq', (result) => this.keep(result));
    for (const name of ['TurnTableResq', 'TurnTableNSResq'] as const)
      observe(room.control, name, (result) => GameSceneData.isOwnChair(result.ChairID) && this.keep(result));
  }

  open(kind: number, multiple: number): void {
    const turn = () =>
      kind === GreatFish.DragonGirl ? SocketMananger.send('DrakanResqWheel', {}) : SocketMananger.send('DrakanSuperReq', { KindID: kind });
    this.show('Win1/Win1DragonGirlWheels', turn, (window) =>
      window.getComponent(Win1DragonGirlWheels)?.init(kind, multiple, this.book, this.openChest),
    );
  }

  /** Opens the wheel of the god of wealth or of the dragon, depending on the way in which the fish died. */
  openFortune(type: number, cannon: number): void {
    const turn = () => SocketMananger.send(type === fortunes.wealth ? 'TurnTableResq' : 'TurnTableNSResq', {});
    this.show('Win1/Win1CaiShenWheels', turn, (window) => window.getComponent(Win1CaiShenWheels)?.init(type, cannon, this.book));
  }

  /** `turn` asks for the result without the window, if it is too late to open it, or if it closes early. */
  private show(path: string, turn: () => void, init: (window: Node) => void): void {
    this.room.turns.whenFree(() => this.showNow(path, turn, init), { within: waits, tooLate: turn });
  }

  private showNow(path: string, turn: () => void, init: (window: Node) => void): void {
    this.room.cannon.doAutoShoot(false);
    const prepare = (window: Node) => {
      const goOn = this.room.cannon.pause('the wheels of a caught fish');
      this.isOpen = true;
      this.hasTurned = false;
      init(window);
      whenGone(window, () => {
        this.isOpen = false;
        if (!this.hasTurned && this.room.control.isValid) turn();
        this.book();
        goOn();
        const award = Mgr.getWin3();
        if (award) this.room.turns.holdWinsFor(award);
      });
      this.room.turns.holdWinsFor(window);
    };
    // The mask that belongs to a loading window would keep the player from firing, so the window loads in the background first.
    ResManager.instance().loadPrefab(path, () => {
      if (this.room.control.isValid) Mgr.showWin(path, prepare, G.DEPTH.WIN3);
    });
  }

  private keep({ Award, Diamond }: ResponseOf<'DrakanResqWheel' | 'DrakanSuperReq' | 'TurnTableResq'>): void {
    this.book();
    this.hasTurned = true;
    const [coins, ...treasures] = Award?.Info ?? [];
    for (const { ID = 0, Counts = 0, Expire } of treasures) BagData.addItemCnt(ID, Counts, Expire);
    LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
    // Kept as a difference, because the player may buy or spend diamonds before the wheels stop. Wheels cost no diamonds, so a 0 only means
    // that the server doesn't tell the balance here.
    const diamonds = Diamond ? Diamond - PlayerRecord.Diamond() : 0;
    this.won = this.room.ledger.owe(GameSceneData.getUserChairId() ?? 0, coins?.Counts ?? 0, diamonds);
    if (!this.isOpen) this.book();
  }

  private readonly openChest = (): void => {
    const { chest } = this;
    this.chest = null;
    // Called when the announcement of the win closes, also because the player has left the room. Elsewhere nobody answers the window.
    if (!chest || !this.room.control.isValid) return;
    Mgr.showWin1('Win1HSBX', (window, royal) => {
      royal.setWinInfo(chest);
      this.room.turns.holdWinsFor(window);
    });
  };

  private readonly book = (): void => {
    const { won } = this;
    this.won = null;
    if (!won || !this.room.control.isValid) return;
    won.pay();
    SocketMananger.send('RedundantResp', { Type: AutoDefine.AwardPool, SubType: won.score });
    LNotificationCenter.postNotification(G.NotifyKey.ON_MATCH_BOSS_REFRESH);
  };
}
