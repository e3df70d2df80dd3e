import type { TextKey } from '#cache/names';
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
import { preloadRoom } from '../fishing/room/preload';
import { askForLobby } from '../lobby/askForLobby';

/** Hints for the player. One of them is shown while the next scene loads. */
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

/** How much of the bar fills in a second. The bar moves evenly and never back, even if the progress jumps. */
const barSpeed = 1.6;

/** Milliseconds for which the window is shown at least, so that it doesn't flicker. */
const shortest = 300;
/** Milliseconds to wait at most for the pictures of the sea and its fish, and then for others that may be visible. */
const [patience, lastPatience] = [15_000, 4000];
/** Seconds in which this window fades out. */
const fading = 0.2;
/** Number of frames without a missing picture after which the scene counts as complete. */
const enoughFrames = 3;

/** Covers the screen while the scene changes. */
export class Win1Loading extends Component {
  readonly tips!: Label;
  readonly pro!: ProgressBar;

  private timer: TimerHandle | null = null;
  private part = 0.1;
  /** What the next scene still needs before it is shown. */
  private readonly missing = new Set<'scene' | 'players' | 'pictures'>(['scene']);
  private readonly begun = clock.now();
  /** The moment since which nothing but pictures may be missing, and for how many frames no picture has been missing. */
  private since = 0;
  private wholeFrames = 0;

  /**
   * Requests what the next scene needs. This can't wait until the window is shown, because a scene that is loaded already
   * replaces it before that.
   */
  leadTo(scene: string): void {
    if (scene === 'ViewMain') askForLobby();
    else SocketMananger.send('WealthInfoResp');
    if (scene === 'ViewFishing') this.prepareRoom();
  }

  /** Moves this window into the next scene, which is loaded now, and covers it until nothing is missing any more. */
  coverNext(): void {
    sceneBase()?.node.addChild(this.node, G.DEPTH.WIN5);
    this.missing.delete('scene');
    this.part = 1;
  }

  setLoadingPro(done: number, total: number): void {
    this.part = done / total;
  }

  /** Takes the timer that changes the scene, so that it ends with this window. */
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
    this.node.runAction(sequence(fadeOut(fading), removeSelf()));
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
    // Pictures that can't be loaded now are requested again by the room.
    preloadRoom(room).then(go, go);
  }
}
