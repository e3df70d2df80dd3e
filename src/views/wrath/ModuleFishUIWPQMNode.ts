import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { BagData } from '#data/BagData';
import { takeDayBuffs } from '#data/room/buffs';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';

const letters = { ready: 0xcd3f0d, waits: 0x464450 };

/** The button for the sea king's wrath. It shows how many soul stones the player has. With enough of them, a tap calls the king. */
export class ModuleFishUIWPQMNode extends Component {
  readonly picture!: Sprite;
  readonly count!: Label;
  /** A light that runs around the button when the king can be called. */
  readonly light!: Node;

  /** Whether the sea king is in the room, no matter who has called him. */
  private isPlaying = false;

  override onLoad(): void {
    const { update_jingpo, ON_UPDATE_USER_INFO, play_haiwangzhinu, onSceneInited } = NotifyKey;
    for (const key of [update_jingpo, ON_UPDATE_USER_INFO, onSceneInited]) LNotificationCenter.addObserver(this, key, this.show);
    LNotificationCenter.addObserver(this, play_haiwangzhinu, (answer: object | null) => {
      this.isPlaying = answer !== null;
      this.show();
    });
    // Requests the blessings that the player has bought today, because they are still valid.
    observe(this, 'GameCplConvertInfoResp', takeDayBuffs);
    LNotificationCenter.addObserver(this, onSceneInited, this.query);
    if (gamestate.chkCanSendInFishing()) this.query();
    this.show();
  }

  /** Calls the king. With too few stones, explains what they are for. */
  onTap(): void {
    if (this.isReady) this.onSkillBtnClicked();
    else this.onModuleClicked();
  }

  onSkillBtnClicked(): void {
    if (gamestate.chkCanSendInFishing()) SocketMananger.send('UseProp', { PID: ItemId.SoulStone, Counts: this.needed });
  }

  onModuleClicked(): void {
    Mgr.showWin1('Win1WanPaoQiMing');
  }

  private get needed(): number {
    return GameSceneData.uData?.NeedJingPo ?? 0;
  }

  private get isReady(): boolean {
    return this.needed > 0 && BagData.getItemCnt(ItemId.SoulStone) >= this.needed && !this.isPlaying;
  }

  private readonly query = (): void => SocketMananger.send('GameCplConvertInfoResp', {});

  private readonly show = (): void => {
    const { needed, isReady } = this;
    if (!needed) return;
    this.count.string = `${BagData.getItemCnt(ItemId.SoulStone)}/${needed}`;
    this.count.node.color = isReady ? letters.ready : letters.waits;
    this.light.active = isReady;
    setSpriteFrame(this.picture, `res/ui/room/wrath/${isReady ? 'xh' : 'xhh'}`);
  };
}
