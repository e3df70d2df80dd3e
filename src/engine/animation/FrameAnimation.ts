import { Component } from '../Component';
import { Sprite } from '../draw/Sprite';
import type { SpriteFrame } from '../draw/SpriteFrame';
import { guarded } from '../report';
import { Playhead } from './Playhead';

/** Plays a series of pictures on its node's sprite. */
export class FrameAnimation extends Component {
  static override readonly requires = [Sprite];
  static override readonly single = true;

  speed = 1;
  paused = false;
  /** Called when a series that doesn't loop has shown its last frame. */
  onEnd: (() => void) | null = null;
  /** Other sprites that show the same frames, such as a fish's shadow. */
  readonly followers: Sprite[] = [];

  private frames: readonly SpriteFrame[] = [];
  #head: Playhead | null = null;
  readonly #calls: { frame: number; call: () => void }[] = [];

  /** Whether a series is playing and isn't paused. */
  get playing(): boolean {
    return this.#head !== null && !this.paused;
  }

  /** Plays the frames from the first one. Each is shown for `seconds`. */
  play(frames: readonly SpriteFrame[], seconds: number, loop = false): void {
    this.stop();
    this.paused = false;
    if (frames.length === 0) return;
    this.frames = frames;
    const length = Math.max(seconds, 0.001);
    const starts = frames.map((_, i) => i * length);
    this.#head = new Playhead(frames.length * length, loop, starts);
    this.show(0);
  }

  /** Stops the series. The sprites keep their current frame. */
  stop(): void {
    this.#head = null;
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  /**
   * Calls `call` each time the frame with this index appears, in every series that this component plays. An index that is too high means
   * the last frame.
   */
  onFrame(frame: number, call: () => void): void {
    this.#calls.push({ frame, call });
  }

  override update(dt: number): void {
    const head = this.#head;
    let rest = dt * this.speed;
    if (!head || rest <= 0) return;
    // A callback may stop, pause or hide the animation, or play another series.
    while (this.#head === head && this.playing && this.awake) {
      const happened = head.run(rest);
      rest = head.rest;
      if (happened === Playhead.nothing) return;
      if (happened !== Playhead.end) this.reach(happened);
      else if (!head.loop) {
        this.#head = null;
        guarded('frame animation end', () => this.onEnd?.());
      }
    }
  }

  /** A copy plays the same frames, from the start. */
  override copied(original: this): void {
    const head = original.#head;
    if (head) this.play(original.frames, head.duration / original.frames.length, head.loop);
  }

  private reach(index: number): void {
    this.show(index);
    const last = this.frames.length - 1;
    for (const { frame, call } of [...this.#calls]) {
      if (Math.min(frame, last) === index) guarded('frame callback', call);
    }
  }

  private show(index: number): void {
    const frame = this.frames[index] as SpriteFrame;
    const own = this.node.getComponent(Sprite);
    if (own) own.frame = frame;
    for (const follower of this.followers) if (follower.isValid) follower.frame = frame;
  }
}
