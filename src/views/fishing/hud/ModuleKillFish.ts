/*
 * Queues messages about catches and shows them one after another in a single sliding banner.
 * `onReceiveData` filters a message and queues it after a wait, then `refreshShow` takes the
 * oldest entry and starts the animation. The end of that animation calls `refreshShow` again,
 * until the queue is empty and the banner is hidden.
 */
import type { BroastcastMessage } from '#cache/proto/schema';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { mostNews } from '#data/BroastcastData';
import { getRealFishKindId } from '#data/room/fishKinds';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeIn, fadeOut, moveBy, parallel, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { getShortName } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { bannerWaits, catchBanner } from '#rules/news';

/** How far the banner slides. */
const way = 560;

/** A banner about great catches in this room or a higher one. It shows who has caught which fish, and what it was worth. */
export class ModuleKillFish extends Component {
  nodeMain!: Node;
  labNickName!: Label;
  labMultiple!: Label;
  labGold!: Label;
  spBoss!: Sprite;

  private killDataList: (readonly string[])[] = [];
  /**
   * Stays true through the slide, the display and the pause after it, so that two animations never
   * move the banner at once.
   */
  private isShowing = false;
  /**
   * Read once on loading. With no room info it stays 0, which lets every level from 0 upwards
   * pass.
   */
  private curLevel = 0;

  override onLoad(): void {
    this.curLevel = GameSceneData.getCacheRoomInfo()?.Level ?? 0;
    observe(this, 'BroastcastMessage', this.onReceiveData);
  }

  onReceiveData({ MsgType, Params: [kill] }: Pick<BroastcastMessage, 'MsgType' | 'Params'>): void {
    if (MsgType !== catchBanner || !kill) return;
    // In a room of level 3, "3" and "4" pass, while "2" is dropped.
    const roomLevel = Number.parseInt(kill.Param[5] ?? '', 10);
    // If the level is missing, it is NaN, and the message is ignored.
    if (!(roomLevel >= this.curLevel)) return;
    this.scheduleOnce(() => {
      // Keeps the newest `mostNews` entries. When more arrive than can be shown, the oldest
      // waiting ones are lost.
      this.killDataList = [...this.killDataList, kill.Param].slice(-mostNews);
      this.refreshShow();
    }, bannerWaits);
  }

  private refreshShow(): void {
    if (this.isShowing) return;
    const { nodeMain: banner } = this;
    const next = this.killDataList.shift();
    // An empty queue gives undefined, which both frees the banner for the next message and hides
    // it.
    this.isShowing = next !== undefined;
    banner.active = this.isShowing;
    if (!next) return;
    // The role stands before the kind here, but `getRealFishKindId` takes the kind first.
    const [name = '', role, kind, multiple = '', gold] = next;
    this.labNickName.string = getShortName(name);
    this.labMultiple.string = `${multiple}${i18nMgr._getLabel('common_31')}`;
    this.labGold.string = shortNumber(Number(gold));
    setSpriteFrame(this.spBoss, fishPicture(getRealFishKindId(Number(kind), Number(role))));
    // `moveBy` is relative, so each run needs this start: x goes from 560 to 0 and back to 560.
    banner.x = way;
    banner.opacity = 0;
    const ends = call(() => {
      this.isShowing = false;
      this.refreshShow();
    });
    const comes = parallel(moveBy(0.5, -way, 0), fadeIn(0.5));
    const leaves = parallel(moveBy(0.5, way, 0), fadeOut(0.5));
    // One run takes 0.5 + 8 + 0.5 + 1 = 10 seconds, so the third of three waiting catches appears
    // 20 seconds after the first.
    banner.runAction(sequence(comes, delay(8), leaves, delay(1), ends));
  }
}
