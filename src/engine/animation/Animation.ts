import { Component } from '../Component';
import { guarded, report } from '../report';
import { NodeMotion, type NodeTracks } from './NodeMotion';
import { Playhead } from './Playhead';

/** An animation of a prefab's nodes, as it is written in the prefab. */
export interface Clip {
  /** In seconds. */
  duration: number;
  loop?: boolean;
  /** What moves, by the path of the node below the animation's own; "" is the animation's own node. */
  nodes: Record<string, NodeTracks>;
  /** Each event calls the method with this name on all components of the animation's node that have it. */
  events?: [time: number, method: string, ...args: unknown[]][];
}

/** Plays the clips of a prefab. */
export class Animation extends Component {
  clips: Record<string, Clip> = {};
  defaultClip = '';
  /** Whether the default clip plays when the node is first shown. */
  playOnLoad = false;
  speed = 1;
  paused = false;
  /** Called with the clip's name when a clip that doesn't loop has reached its end. */
  onFinished: ((clip: string) => void) | null = null;

  private name = '';
  private events: [time: number, method: string, ...args: unknown[]][] = [];
  #head: Playhead | null = null;
  #motions: NodeMotion[] = [];

  /** The name of the clip that is playing, or "". */
  get playing(): string {
    return this.#head ? this.name : '';
  }

  override onLoad(): void {
    if (this.playOnLoad && !this.#head) this.play();
  }

  /** Plays a clip from the start. */
  play(name = this.defaultClip): void {
    const clip = this.clips[name];
    if (!clip) {
      report(new Error(`the node "${this.node.name}" has no clip "${name}"`), 'animation');
      return;
    }
    this.name = name;
    this.events = [...(clip.events ?? [])].sort((a, b) => a[0] - b[0]);
    const duration = Math.max(clip.duration, 1 / 60);
    this.#head = new Playhead(
      duration,
      clip.loop ?? false,
      this.events.map((event) => event[0]),
    );
    this.#motions = Object.entries(clip.nodes).flatMap(([path, tracks]) => {
      const node = path === '' ? this.node : this.node.find(path);
      if (!node) report(new Error(`the clip "${name}" moves the node "${path}", which doesn't exist`), 'animation');
      return node ? [new NodeMotion(node, tracks)] : [];
    });
    this.apply(0);
  }

  /** Stops the clip. The nodes stay as they are. */
  stop(): void {
    this.#head = null;
  }

  override update(dt: number): void {
    const { name } = this;
    const head = this.#head;
    let rest = dt * this.speed;
    if (!head || rest <= 0) return;
    // An event may stop, pause or hide the animation, or play another clip.
    while (this.#head === head && !this.paused && this.awake) {
      const happened = head.run(rest);
      rest = head.rest;
      if (happened === Playhead.nothing) {
        this.apply(head.time);
        return;
      }
      if (happened !== Playhead.end) {
        this.apply(head.time);
        this.callMethod(this.events[happened] as [number, string]);
      } else if (!head.loop) {
        this.apply(head.duration);
        this.#head = null;
        guarded('animation finished', () => this.onFinished?.(name));
      }
    }
  }

  /** A copy plays the same clip, from the start. */
  override copied(original: this): void {
    if (original.playing) this.play(original.playing);
  }

  private apply(time: number): void {
    for (const motion of this.#motions) motion.apply(time);
  }

  private callMethod([, method, ...args]: [number, string, ...unknown[]]): void {
    for (const component of [...this.node.components]) {
      const call = (component as unknown as Record<string, unknown>)[method];
      if (typeof call === 'function') guarded(method, () => call.apply(component, args));
    }
  }
}
