import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { MathUtil } from '#GameUtils/MathUtil';
import { i18nLabel } from '#i18n/i18nLabel';
import { SocketMananger } from '#network/socket/SocketMananger';
import { preloadRoom } from '../fishing/room/preload';
import { askForLobby } from '../lobby/askForLobby';

/** The eleven hints are the texts from "tip_648" on. */
const firstHint = 648;
const hints = 11;

/** The tracking point of a player who enters a room. */
const entersRoom = 151;

/** Parts of the bar in a second. It follows evenly and never goes back, however the progress jumps. */
const barSpeed = 1.6;

/** Covers a change of scenes. */
export class Win1Loading extends Component {
  readonly tips!: Label;
  readonly pro!: ProgressBar;

  private timer: TimerHandle | null = null;
  private part = 0.1;

  /**
   * Asks for what the next scene needs. It doesn't wait for this window to be shown: a scene that is there already takes
   * its place before that.
   */
  leadTo(scene: string): void {
    SocketMananger.send('WealthInfoResp');
    if (scene === 'ViewMain') askForLobby();
    if (scene === 'ViewFishing') this.prepareRoom();
  }

  setLoadingPro(done: number, total: number): void {
    this.part = done / total;
  }

  /** Keeps the timer that fills the bar and then changes the scene: it ends with the window. */
  setInterval(timer: TimerHandle): void {
    this.timer = timer;
  }

  override start(): void {
    const text = this.tips.getComponent(i18nLabel);
    if (text) text.string = `tip_${MathUtil.random(firstHint, firstHint + hints - 1)}`;
  }

  override update(dt: number): void {
    const { pro, part } = this;
    if (part > pro.progress) pro.progress = Math.min(part, pro.progress + dt * barSpeed);
  }

  override onDisable(): void {
    if (this.timer !== null) clock.cancel(this.timer);
  }

  private prepareRoom(): void {
    const room = GameSceneData.getCacheRoomInfo();
    if (!room) return;
    RecodeData.sendRecodeById(entersRoom);
    // What can't be had now, the room asks for itself.
    preloadRoom(room).catch(() => {});
  }
}
