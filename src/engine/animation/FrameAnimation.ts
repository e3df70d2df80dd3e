import { Component } from '../Component';
import { Sprite } from '../draw/Sprite';
import type { SpriteFrame } from '../draw/SpriteFrame';
import { guarded } from '../report';
import { Playhead } from './Playhead';

/** Shows a strip of pictures on its node's sprite, one after another. */
export class FrameAnimation extends Component {
  static override readonly requires = [Sprite];
  static override readonly single = true;

  speed = 1;
  paused = false;
  /** Called once when a strip that plays once has shown its last frame. */
  onEnd: (() => void) | null = null;
  /** Further sprites that show the same frames, as the shadow of a fish does. */
  readonly followers: Sprite[] = [];

  private frames: readonly SpriteFrame[] = [];
  #head: Playhead | null = null;
  readonly #calls: { frame: number; call: () => void }[] = [];

  /** False while paused, too. */
  get playing(): boolean {
    return this.#head !== null && !this.paused;
  }

  /** Plays from the first frame; each shows for `seconds`. */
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

  /** The sprites keep the frame that they show. */
  stop(): void {
    this.#head = null;
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  /** Calls back each time the frame with this index appears, in every strip played here. An index past the end means the last frame. */
  onFrame(frame: number, call: () => void): void {
    this.#calls.push({ frame, call });
  }

  override update(dt: number): void {
    const head = this.#head;
    let rest = dt * this.speed;
    if (!head || rest <= 0) return;
    // A callback may stop, pause or hide it, or play something else.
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

  /** It plays the same, from the start. */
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
