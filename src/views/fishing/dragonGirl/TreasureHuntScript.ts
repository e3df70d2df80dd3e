import type { PropItemInfo } from '#cache/proto/schema';
import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import { done } from '#common/forms/reveal';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { tellReason } from '#common/page/refusals';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { moveTo } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { great, pathItems, wayFrom } from '#rules/dragonGirl';

type Board = ResponseOf<'LongNvXunBaoInfoResp'>;

/** For each path: the text on its button, and the boss that drops its treasure. */
const hunts = ['game_1135', 'game_1136', 'hunt_dragon'] as const;
const bosses = ['game_1159', 'game_1160', 'game_1161'] as const;
/** Seconds for which the marker stays on each cell, and seconds for each flash of the great prizes. */
const [stays, flashes] = [1, 0.5];
/** The order in which the great prizes flash at first. After that, the light goes from the first prize to the one that is won. */
const flight = [0, 1, 2, 1, 0, 1, 2, 1];

/** The page with a walk around the palace. Each treasure pays for a walk on its own path. The player gets all prizes on the way. */
export class TreasureHuntScript extends PageBase {
  readonly cells!: Faces[];
  readonly gifts!: CommProp[];
  readonly prizes!: Node[];
  readonly greatGifts!: CommProp[];
  readonly marker!: Node;
  readonly counts!: Label[];
  readonly hunt!: Button;
  readonly steps!: Label;
  readonly boxes!: BoxTrack;
  /** Whether the player has switched off the animations. */
  readonly skip!: Toggle;

  private board: Board | null = null;
  private path = 0;
  /** The place where the walk begins, at the great prizes. */
  private home = { x: 0, y: 0 };
  /**
   * Whether a walk is being shown, and whether it has passed the great prizes. New prizes appear when the walk has ended, or when it passes
   * the great prizes, because the board gets new prizes there.
   */
  private isWalking = false;
  private isLaidOut = false;

  override onLoad(): void {
    this.skip.isChecked = false;
    this.home = { x: this.marker.x, y: this.marker.y };
    this.asks('LongNvXunBaoInfoResp', (board) => this.show(board));
    this.earns('LongNvXunBaoDoReq', (answer) => {
      // Called even if the page was closed before the answer came. The treasure is spent in any case.
      const item = pathItems[(answer.ID ?? 0) - 1];
      if (item && outcomeOf('LongNvXunBaoDoReq', answer) === 'done') BagData.addItemCnt(item, -1);
      return answer.Award;
    });
    this.earns('LongNvReceiveDoReq', undefined, { refusals: 'game_1158' });
    this.tellCounts();
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, () => this.tellCounts());
  }

  onPath(_event: unknown, path: string): void {
    this.path = Number(path);
    say(this.hunt.node.getComponentInChildren(Label) as Label, hunts[this.path] ?? '');
    this.showPath();
  }

  onHuntBtnClicked(): void {
    const item = pathItems[this.path] ?? 0;
    if (BagData.getItemCnt(item) > 0) this.plays(() => this.walk(this.path));
    else {
      const boss = i18nMgr._getLabel(bosses[this.path] ?? '');
      const text = i18nMgr._getLabel('game_1162', [boss, boss]);
      const buy = () => {
        Mgr.closeWin1();
        Mgr.showWin2('Win2ExampleRechargeLN');
      };
      Alert.confirmAuto(text, 'game_1163', 'game_1164', () => Mgr.closeWin1(), buy, true);
    }
  }

  onBox({ at }: PointsBox): void {
    this.sends('LongNvReceiveDoReq', { ID: this.path + 1, Steps: at });
  }

  private async walk(path: number): Promise<void> {
    const from = this.board?.CurrentCell ?? great;
    const answer = await this.ask('LongNvXunBaoDoReq', { ID: path + 1 });
    if (tellReason('LongNvXunBaoDoReq', answer, 'game_1157')) return;
    const { Steps = 0, SuperAwardIndex = 0 } = answer;
    this.tellCounts();
    if (!this.skip.isChecked) {
      this.isWalking = true;
      try {
        await Mgr.showWin2('Win2DragonHuntWeels', (_window, wheel) => wheel.setWinInfo(path, Steps));
        for (const place of wayFrom(from, Steps)) await this.step(place, SuperAwardIndex);
      } finally {
        this.isWalking = false;
        this.isLaidOut = false;
      }
    }
    await this.celebrate();
  }

  private async step(place: number, prize: number): Promise<void> {
    AudioManager.sound('effect/longnv/step');
    const { marker } = this;
    const { x, y } = this.placeOf(place);
    void done(marker, moveTo(0.2, x, y));
    if (place === great) await this.flash(prize);
    else {
      const cell = this.cells[place - 1];
      if (cell) cell.shown = 'lit';
      await this.wait(stays);
    }
  }

  /** A light runs over the great prizes and stops on the one that is won. */
  private async flash(prize: number): Promise<void> {
    const { prizes } = this;
    for (const lit of [...flight, ...prizes.keys()].slice(0, flight.length + prize + 1)) {
      for (const [place, node] of prizes.entries()) node.setScale(place === lit ? 1.3 : 0.9);
      await this.wait(flashes);
    }
    AudioManager.sound('effect/longnv/refesh');
    for (const node of prizes) node.setScale(1);
    this.isLaidOut = true;
    this.refresh();
    await this.wait(stays - flashes);
  }

  private placeOf(place: number): { x: number; y: number } {
    return this.cells[place - 1]?.node.parent ?? this.home;
  }

  private show(board: Board): void {
    const { isWalking } = this;
    if (isWalking && !this.isLaidOut) return;
    this.board = board;
    for (const [i, cell] of this.cells.entries()) {
      const gift = board.CellArray?.Info[i];
      if (!isWalking || cell.shown !== 'lit') cell.shown = gift?.Counts ? 'gift' : 'bare';
      fill(this.gifts[i], gift);
    }
    for (const [i, prize] of this.greatGifts.entries()) fill(prize, board.SuperAward?.Info[i]);
    const { x, y } = this.placeOf(board.CurrentCell || great);
    if (!isWalking) this.marker.setPosition(x, y);
    this.showPath();
  }

  private showPath(): void {
    const { ProgressArray = [], StepAward = [] } = this.board ?? {};
    const { Steps = 0, StepsReceived = [] } = ProgressArray[this.path] ?? {};
    this.steps.string = `${Steps}`;
    const stages = StepAward[this.path]?.StepAward ?? [];
    this.boxes.fill(
      Steps,
      stages.map(({ Step = 0, Award }): PointsBox => ({ at: Step, awards: Award, taken: StepsReceived.includes(Step) })),
    );
  }

  private tellCounts(): void {
    for (const [i, label] of this.counts.entries()) label.string = shortNumber(BagData.getItemCnt(pathItems[i] ?? 0));
  }
}

function fill(cell: CommProp | undefined, gift: PropItemInfo | undefined): void {
  if (!cell) return;
  cell.node.active = (gift?.Counts ?? 0) > 0;
  cell.setData({ id: gift?.ID ?? 0, num: gift?.Counts ?? 0 });
}
