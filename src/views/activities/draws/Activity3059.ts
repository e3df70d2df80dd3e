import type { Countdown } from '#common/counters/Countdown';
import type { Draws } from '#common/forms/Draws';
import { done } from '#common/forms/reveal';
import { amountOf } from '#common/items/awardItems';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { Alert } from '#common/windows/Alert';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { call, fadeIn, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import type { DefineRow } from '#rules/Tables';
import { ActivityPage } from '../ActivityPage';
import type { BoxPrize } from './Win2MangHeAwards';

/** The boxes from left to right: the table row with their prices and prizes, and the texts that explain how to get their tokens. */
const boxes = [
  { row: 'wuyihaohua', title: '英雄令牌', text: 'hero_token_ways', go: '前往捕获' },
  { row: 'wuyizhizun', title: '白虎令牌', text: 'tiger_token_ways', go: '前往狩猎' },
] as const;

/** The cannon's multiple that opens the deep rooms, and the one that opens the deepest. */
const [deep, deepest] = [1000, 100_000];
/** The activity in which the white tiger is hunted. */
const hunt = 3058;
/** How far a lid flies up, and how far a prize rises above its box. */
const [flies, rises] = [46, 70];

/** Two lucky boxes, each of which takes its own kind of token. Above each box the prizes that it may contain are shown. */
export class Activity3059 extends ActivityPage {
  readonly time!: Countdown;
  /** The prize that is shown above each box, and the node that moves with it. */
  readonly shown!: CommProp[];
  readonly shows!: Node[];
  readonly lids!: Sprite[];
  readonly draws!: Draws[];

  override onLoad(): void {
    this.time.count(this.ends);
    this.draws.forEach((draws, i) => {
      const { Value2 = 0, Value3 = 0 } = rowOf(i);
      draws.costs = [Value2, Value3];
    });
    this.asks('ActivityTokenCountResp', ({ Count1 = 0, Count2 = 0 }) => {
      this.draws.forEach((draws, i) => {
        draws.have = [Count1, Count2][i] ?? 0;
      });
    });
    this.earns('LuckyBoxLotteryReq', undefined, { refusals: { tooFew: '道具数量不足', failed: 'game_283' } });
  }

  override onEnable(): void {
    this.shows.forEach((_, i) => {
      this.showPrize(i, 1);
    });
  }

  override onDisable(): void {
    for (const node of this.shows) node.stopAllActions();
  }

  onLeftChouBtnClicked(times: number): void {
    this.open(0, times);
  }

  onRightChouBtnClicked(times: number): void {
    this.open(1, times);
  }

  /** Explains how to get the box's tokens, and offers to lead there. */
  onAddBtnClicked(_isWish: boolean, box: string): void {
    const { title, text, go } = boxes[Number(box) as 0 | 1];
    Alert.Win3Alert({
      title: i18nMgr._getLabel(title),
      txt: text,
      fs: 26,
      desc1: '查看活动',
      desc1Func: () => LNotificationCenter.postNotification(NotifyKey.ChangeActivity, hunt),
      desc2: go,
      desc2Func: goHunting,
      close: true,
    });
  }

  onLookRewardBtnClicked(_event: unknown, box: string): void {
    Mgr.showWin2('Win2MangHeAwards', (_window, prizes) => prizes.setRewardList(rowOf(Number(box)).Value5 as unknown as BoxPrize[]));
  }

  private open(box: number, Times: number): void {
    const lid = this.lids[box]?.node;
    if (!lid) return;
    this.plays(async () => {
      const { ResCode } = await this.ask('LuckyBoxLotteryReq', { Id: box + 1, Times });
      if (ResCode) return;
      this.draws[box]?.spend(Times);
      AudioManager.sound('effect/act_open_box');
      const { x, y } = lid;
      for (const side of [-8, 8, -8, 0]) await done(lid, moveTo(0.07, x + side, y + 4));
      await done(lid, parallel(moveTo(0.25, x, y + flies), fadeOut(0.25)));
      await this.celebrate();
      lid.setPosition(x, y);
      lid.opacity = 255;
    });
  }

  /** Shows one of the best prizes above its box, and then the next one. */
  private showPrize(box: number, index: number): void {
    const node = this.shows[box];
    const prizes = rowOf(box).Value6 as unknown as BoxPrize[];
    const [id, count, seconds = 0] = prizes[index % prizes.length] ?? [0, 0];
    if (!node) return;
    this.shown[box]?.setData({ id, num: amountOf({ ID: id, Counts: count, Expire: seconds }) });
    const { x } = node;
    node.setPosition(x, 78);
    node.scale = 0.5;
    node.opacity = 0;
    node.runAction(
      sequence(
        parallel(fadeIn(0.3), scaleTo(0.3, 1)),
        parallel(fadeOut(2), moveTo(2, x, 78 + rises)),
        call(() => this.showPrize(box, index + 1)),
      ),
    );
  }
}

const rowOf = (box: number): Partial<DefineRow> => FuncCfg.getDefineValue(boxes[box]?.row ?? '') ?? {};

function goHunting(): void {
  const multiple = PlayerRecord.Cannon();
  if (multiple < deep) alertTxt('炮倍解锁至1000后开启');
  else Mgr.enterRoom('by', multiple < deepest ? 3 : 4);
}
