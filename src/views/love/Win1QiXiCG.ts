/*
 * Shows one stage of a trial at a time and lets the player claim its tasks. The server's answer
 * reaches `onInfo`, which keeps it in `info` and moves `stage` when the server's level has
 * changed. `show` then draws from these two fields, and `tasksOf` joins the stage's rules with the
 * server's task states. A toggle only changes `stage` and redraws from the kept answer, while a
 * claim asks the server and then refreshes.
 */
import type { BoxTrack } from '#common/forms/BoxTrack';
import type { Claim } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { alertTxt } from '#common/navigation/overlays';
import { enterRoom } from '#common/navigation/rooms';
import { tellReason } from '#common/page/refusals';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Toggle } from '#engine/controls/Toggle';
import type { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { activityRow } from '#rules/activities';
import { dailyDeeds, loveDeeds, loveStages, trialRooms } from '#rules/love';
import { voyageStates } from '#rules/states';
import { endsWith } from '../festivals/endFestival';

interface Task extends Claim {
  readonly id: number;
  /**
   * The server's state, by which tasks are sorted. Those that can be claimed come first, even outside the trial's rooms, where all
   * buttons only lead there.
   */
  readonly order: number;
}

const { claimable, claimed } = voyageStates;

/** The lovers' trial. Each stage has a boss, tasks, and rewards for the fate points that the tasks bring. */
export class Win1QiXiCG extends WinBase {
  readonly toggles!: Toggle[];
  readonly fish!: Sprite;
  readonly fishName!: Label;
  /** Shows the last day of the trial. */
  readonly period!: Label;
  readonly multiple!: Label;
  readonly fate!: Label;
  readonly rewards!: BoxTrack;
  readonly tasks!: Rows<Task>;
  /** Says why a stage has no tasks. */
  readonly tip!: Label;

  /**
   * Null until the first answer arrives. Until then `show` returns at once, so an early tap on a
   * toggle only changes `stage`.
   */
  private info: ResponseOf<'SCGetQiXiChuangGuanInfo'> | null = null;
  /**
   * Counts from 1 like the server's `Level`, so lookups in `loveStages` and `toggles` subtract 1.
   */
  private stage = 1;

  override onLoad(): void {
    this.needsRoom();
    const { id = 0 } = activityRow('love');
    const feast = ActivityData.getActivityListById(id);
    if (feast) this.period.string = timeStampToYYMMDD(feast.EndTime ?? 0);
    endsWith(this, [id]);
    // The index plus 1 is both the number in the label and the number of the red point, which
    // `onInfo` clears under the same key.
    for (const [i, { node }] of this.toggles.entries()) {
      for (const label of node.getComponentsInChildren(Label)) say(label, 'game_993', i + 1);
      RedPointManager.onSetItemRedIcon(node, 'qixicg', i + 1);
    }
    this.asks('SCGetQiXiChuangGuanInfo', (info) => this.onInfo(info));
  }

  onToggleChecked(_event: unknown, stage: string): void {
    this.stage = Number(stage);
    this.show();
  }

  /**
   * Rows exist only while `stage` equals the server's level, so the stage on screen is the right
   * one to send. The refresh also follows a refusal, so that the list shows the server's state
   * again.
   */
  async onGetBtnClicked({ id }: Task): Promise<void> {
    const answer = await this.ask('SCGetChuangGuanReward', { Level: this.stage, TaskId: id });
    const isRefused = tellReason('SCGetChuangGuanReward', answer, { refused: 'tip_13' });
    if (!isRefused) alertTxt('game_998', [`+${answer.ActiveValue ?? 0}`]);
    this.refresh();
  }

  onGoBtnClicked(): void {
    enterRoom('by', 4);
  }

  private onInfo(info: ResponseOf<'SCGetQiXiChuangGuanInfo'>): void {
    const { Level = 1, IsComplete, TaskInfo } = info;
    // A level beyond the last stage counts as completed too. The return comes before `info` is
    // replaced, so nothing is drawn for a stage without rules.
    if (IsComplete || Level > loveStages.length) {
      alertTxt('game_999');
      // The answer hides the button in the room.
      SocketMananger.send('SCGetQiXiGift', {});
      this.close();
      return;
    }
    // If the player is looking at another stage, that one stays open.
    if (this.info?.Level !== Level) {
      this.stage = Level;
      const toggle = this.toggles[Level - 1];
      if (toggle) toggle.isChecked = true;
    }
    this.info = info;
    // One claimable task is enough. A task without a `TaskStatus` counts as claimable, as it does
    // in `tasksOf`.
    const waits = TaskInfo.some(({ TaskStatus = claimable }) => TaskStatus === claimable);
    // Earlier stages have nothing left to claim.
    for (let stage = 1; stage <= Level; stage++) if (stage < Level || !waits) RedPointManager.productPointInfo('qixicg', false, stage);
    this.show();
  }

  private show(): void {
    const { info, stage } = this;
    const shown = loveStages[stage - 1];
    if (!info || !shown) return;
    const { Level = 1, CurActiveValue = 0 } = info;
    // The last reward stands for the full amount, so the rewards must be sorted by rising `at`.
    const most = shown.rewards.at(-1)?.at ?? 0;
    // The server sends points only for its current level. At `Level` 2, stage 1 therefore shows
    // the full amount, stage 3 shows 0, and stage 2 shows `CurActiveValue`.
    const fate = stage < Level ? most : stage > Level ? 0 : CurActiveValue;
    setSpriteFrame(this.fish, fishPicture(shown.fish));
    say(this.fishName, shown.name);
    say(this.multiple, 'game_997', shown.multiple);
    say(this.fate, 'game_998', `${fate}/${most}`);
    this.rewards.fill(
      fate,
      shown.rewards.map(({ at, awards }) => ({ at, awards, taken: fate >= at })),
    );
    say(this.tip, stage < Level ? 'game_996' : stage > Level ? 'game_991' : '');
    this.tasks.fill(stage === Level ? this.tasksOf(shown, info) : []);
  }

  private tasksOf({ tasks, name }: (typeof loveStages)[number], { TaskInfo }: ResponseOf<'SCGetQiXiChuangGuanInfo'>): Task[] {
    const isThere = GameSceneData.isIn(trialRooms);
    return tasks
      .flatMap(({ id, deed, need, fate }): Task[] => {
        // A task that the server does not mention is left out of the list.
        const state = TaskInfo.find(({ TaskId }) => TaskId === id);
        if (!state) return [];
        const { CurCollection = 0, TaskStatus = claimable } = state;
        // Capped so that progress never exceeds the goal: 12 collected of 10 needed are shown as
        // 10.
        const have = Math.min(need, CurCollection);
        // The order of the checks matters. A claimed task is done everywhere, but outside the
        // trial's rooms even a claimable one says `go`.
        const now = TaskStatus === claimed ? 'done' : !isThere ? 'go' : TaskStatus === claimable ? 'claim' : 'wait';
        return [
          {
            id,
            order: TaskStatus,
            text: loveDeeds[deed],
            params: [shortNumber(need), i18nMgr._getLabel(name)],
            have,
            need,
            points: fate,
            often: dailyDeeds.includes(deed) ? 'game_995' : 'game_994',
            awards: null,
            state: now,
          },
        ];
      })
      .sort((a, b) => a.order - b.order);
  }
}
