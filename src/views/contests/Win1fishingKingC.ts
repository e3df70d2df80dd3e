import type { Countdown } from '#common/counters/Countdown';
import type { RankList } from '#common/forms/RankList';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { fishingKing } from '#data/room/contests';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';
import { rankedKing, taskOf } from './rankedKing';

/** Players of this VIP level or a higher one only need what the first of a task's rooms asks for. */
const trusted = 2;
const stars = 'res/img/fishingkingC/star';

/** Shows the task of the fishing kings' contest and the ranking, and leads to a room where the task can be done. */
export class Win1fishingKingC extends WinBase {
  readonly time!: Countdown;
  readonly subject!: Sprite;
  readonly subjectItem!: Sprite;
  readonly stars!: readonly Sprite[];
  readonly targetDesc!: Label;
  readonly pondDesc!: Label;
  readonly lowDesc!: Label;
  readonly speField!: Label;
  readonly ranks!: RankList;

  override onLoad(): void {
    const { until, task: id } = fishingKing;
    this.time.count(until);
    const task = taskOf(id);
    if (task) this.showTask(task);
    this.showRanks();
    // The room gets this message first and updates `fishingKing`.
    this.hears('FishKingCompeteRankResp', () => this.showRanks());
  }

  private showRanks(): void {
    const { task, ranks, own } = fishingKing;
    this.ranks.fill(
      ranks.map((one) => rankedKing(one, task)),
      own && { ...rankedKing(own, task), face: PlayerRecord.FaceID() },
    );
  }

  onJumpBtnClicked(): void {
    const task = taskOf(fishingKing.task);
    const room = task && roomFor(task.JumpID);
    if (room) goTo(room);
    else if (task) Mgr.alertTxt(task.SpeTip);
  }

  private showTask({ TargetDesc, PondDesc, LowDesc, Least, SpeField, Starlevel, SpeCts, ShowTaskmt }: Task): void {
    say(this.targetDesc, TargetDesc);
    say(this.pondDesc, PondDesc);
    say(this.lowDesc, LowDesc, shortNumber(Least));
    say(this.speField, SpeField);
    setSpriteFrame(this.subject, `res/img/fishingkingC/ani/${SpeCts}`);
    const [item] = ShowTaskmt;
    this.subjectItem.node.active = item !== undefined;
    if (item !== undefined) setSpriteFrame(this.subjectItem, Res.imgItemPath(item));
    for (const [i, star] of this.stars.entries()) setSpriteFrame(star, i < Starlevel ? stars : `${stars}_off`);
  }
}

type Task = Tables['CfgFishask'][number];

/**
 * The number of the room to which a task leads the player, or undefined if the player isn't let in. Each of the task's rooms asks for a
 * cannon's multiple and for gold. If there are two rooms, everybody is led to the second one.
 */
function roomFor(rooms: Task['JumpID']): number | undefined {
  const [first, second, third] = rooms;
  const isTrusted = PlayerRecord.VipLevel() >= trusted;
  const isRaised = PlayerRecord.Cannon() >= UserConfigData.findCfg('jumpCannon');
  const goal = rooms.length === 2 ? second : isTrusted ? first : isRaised ? second : third;
  const asked = isTrusted ? first : goal;
  if (!goal || !asked) return undefined;
  const [cannon, gold] = asked;
  return PlayerRecord.Cannon() >= cannon && PlayerRecord.Score() >= gold ? goal[2] : undefined;
}

function goTo(id: number): void {
  const room = FuncCfg.getFishExplain(UserConfigData.transferGameID(id) ?? id);
  if (!room) return;
  const here = GameSceneData.getCacheRoomInfo()?.ServerID;
  if (here === room.ServerIDA || here === room.ServerIDB) Mgr.alertTxt('tip_627');
  else Mgr.enterRoom('by', room.Level);
}
