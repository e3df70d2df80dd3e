import { sceneBase } from '#common/navigation/sceneBase';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { Texture } from '#engine/draw/Texture';
import type { Label } from '#engine/text/Label';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nLabel } from '#i18n/i18nLabel';
import { SocketMananger } from '#network/socket/SocketMananger';
import { pick } from '#rules/pick';
import type { TextKey } from '../../../.cache/names';
import { preloadRoom } from '../fishing/room/preload';
import { askForLobby } from '../lobby/askForLobby';

/** One of them is read while the next scene loads. */
const hints = [
  'tip_648',
  'tip_649',
  'tip_650',
  'tip_651',
  'tip_652',
  'tip_653',
  'tip_654',
  'tip_655',
  'tip_656',
  'tip_657',
  'tip_658',
] as const satisfies readonly TextKey[];

/** The tracking point of a player who enters a room. */
const entersRoom = 151;

/** Parts of the bar in a second. It follows evenly and never goes back, however the progress jumps. */
const barSpeed = 1.6;

/** Milliseconds for which it stands at least, so that it doesn't flicker. */
const shortest = 300;
/** Milliseconds for which, when all else is there, the sea and its fish are waited for, and then for what else may be seen. */
const [patience, lastPatience] = [15_000, 1500];
/** Seconds in which the next scene appears. */
const appears = 0.2;
/** Frames after which it is known whether a picture is missing. */
const enoughFrames = 3;

/** Covers a change of scenes. */
export class Win1Loading extends Component {
  readonly tips!: Label;
  readonly pro!: ProgressBar;

  private timer: TimerHandle | null = null;
  private part = 0.1;
  /** What the next scene must have before it is seen. */
  private readonly missing = new Set<'scene' | 'players' | 'pictures'>(['scene']);
  private readonly begun = clock.now();
  /** Since when only pictures may be missing, and for how many frames none has been. */
  private since = 0;
  private wholeFrames = 0;

  /**
   * Asks for what the next scene needs. It doesn't wait for this window to be shown: a scene that is there already takes
   * its place before that.
   */
  leadTo(scene: string): void {
    SocketMananger.send('WealthInfoResp');
    if (scene === 'ViewMain') askForLobby();
    if (scene === 'ViewFishing') this.prepareRoom();
  }

  /** The next scene stands: it is seen when nothing of it is missing any more. */
  coverNext(): void {
    sceneBase()?.node.addChild(this.node, G.DEPTH.WIN5);
    this.missing.delete('scene');
    this.part = 1;
  }

  setLoadingPro(done: number, total: number): void {
    this.part = done / total;
  }

  /** Keeps the timer that changes the scene: it ends with the window. */
  setInterval(timer: TimerHandle): void {
    this.timer = timer;
  }

  override start(): void {
    const text = this.tips.getComponent(i18nLabel);
    if (text) text.string = pick(hints) ?? '';
  }

  override update(dt: number): void {
    const { pro, part } = this;
    if (part > pro.progress) pro.progress = Math.min(part, pro.progress + dt * barSpeed);
    const { missing } = this;
    const now = clock.now();
    if (missing.has('scene') || missing.has('players')) this.since = now;
    else {
      this.wholeFrames = missing.has('pictures') || Texture.isMissed() ? 0 : this.wholeFrames + 1;
      const isWhole = this.wholeFrames >= enoughFrames && now - this.begun >= shortest;
      if (isWhole || now - this.since > (missing.has('pictures') ? patience : lastPatience)) this.leave();
    }
  }

  override onDisable(): void {
    if (this.timer !== null) clock.cancel(this.timer);
  }

  private leave(): void {
    this.enabled = false;
    this.pro.progress = 1;
    for (const blocker of this.node.getComponentsInChildren(InputBlocker)) blocker.enabled = false;
    this.node.runAction(sequence(fadeOut(appears), removeSelf()));
  }

  private prepareRoom(): void {
    const room = GameSceneData.getCacheRoomInfo();
    if (!room) return;
    RecodeData.sendRecodeById(entersRoom);
    const { missing } = this;
    missing.add('players').add('pictures');
    LNotificationCenter.addObserver(this, NotifyKey.onSceneInited, () => missing.delete('players'));
    const go = () => {
      missing.delete('pictures');
      this.since = clock.now();
    };
    // What can't be had now, the room asks for itself.
    preloadRoom(room).then(go, go);
  }
}
