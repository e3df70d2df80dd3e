import type { Claim } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { appear } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { PageBase } from '#common/page/PageBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { treasures } from '#rules/carnival';
import { LOVE_CANNON } from '#rules/love';

interface Piece extends Claim {
  readonly item: number;
}

/** The id of the tower's page. */
const TOWER = 3;
/** Seconds in which five pieces melt into one. */
const melting = 3.4;

/** The evolution of the lovers' cannon: with four treasures, it becomes a better one. This is possible only once. */
export class JQJHInfo extends PageBase {
  readonly pieces!: Rows<Piece>;
  readonly progress!: Label;
  readonly evolving!: Faces;
  readonly melting!: Skeleton;
  /** The picture of the better cannon. */
  readonly cannon!: Node;

  private count = 0;

  override onLoad(): void {
    this.asks('QiXiJinHuaInfoResp', ({ JinHuaState = false, OpenState, GotBaoZangAward }) => {
      this.count = GotBaoZangAward.length;
      this.progress.string = `${this.count}/${treasures.length}`;
      this.evolving.shown = JinHuaState ? 'done' : 'open';
      this.pieces.fill(
        [LOVE_CANNON, ...treasures].map((item) => ({
          item,
          text: nameOf(item),
          awards: [item, 1],
          state: (item === LOVE_CANNON ? OpenState : GotBaoZangAward.includes(item)) ? 'done' : 'go',
          lead: 'game_1036',
        })),
      );
    });
    this.earns('QiXiJinHuaResp', undefined, { refusals: { tooFew: 'game_566', again: 'game_1028', failed: 'game_1029' } });
  }

  onGetBtnClicked({ item }: Piece): void {
    if (item === LOVE_CANNON) Mgr.showWin1('Win1QiXiGift');
    else LNotificationCenter.postNotification(NotifyKey.ChangeActivity, TOWER);
  }

  onGoBtnClicked(): void {
    if (this.count < treasures.length) {
      alertTxt('game_1030');
      return;
    }
    this.plays(async () => {
      const { ResCode = 0, RealAward } = await this.ask('QiXiJinHuaResp');
      if (ResCode !== 0) return;
      if (!RealAward?.Counts) {
        // The server only wants to show what the pieces will become.
        await appear(this.cannon);
        return;
      }
      for (const item of treasures) BagData.setItemCnt(item, BagData.getItemCnt(item) - 1);
      AudioManager.sound('effect/jianianhua/jinhua');
      this.melting.node.active = true;
      this.melting.setAnimation(0, 'animation');
      await this.wait(melting);
      this.melting.node.active = false;
      await this.celebrate();
    });
  }
}

/** The name of an item or a cannon. Cannons are in another table than items. */
const nameOf = (item: number): string =>
  FuncCfg.getItemDataByID(item)?.Name || (FuncCfg.findCfg('CfgCannonAndWing').find(({ ItemId }) => ItemId === item)?.Name ?? '');
