import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';

/** A part of a window that is disabled while a story plays there, such as its tabs or its cross. */
export interface Resting extends Component {
  isResting: boolean;
  /** Whether this part stays enabled, because each page of its window plays its own story, which goes on when another page is chosen. */
  readonly isFree?: boolean;
}

const rests = (part: Component): part is Resting => 'isResting' in part && !(part as Resting).isFree;

/** Plays a page's story. In each window only one plays at a time. The story of a hidden page pauses, and doesn't block others. */
export class Story extends Component {
  private static readonly playing = new Map<Node, Story>();

  /** Called when the story has ended. */
  over = (): void => {};

  private resting: readonly Resting[] = [];
  /** The window in which the story plays, or null. */
  private window: Node | null = null;

  /** Plays a story, unless another one is playing. `ended` is called when it has ended for whatever reason, if the page still exists. */
  play(story: () => Promise<void>, ended: () => void): void {
    const window = windowOf(this.node);
    if (this.window || Story.playing.get(window)?.awake) return;
    this.window = window;
    Story.playing.set(window, this);
    this.resting = window.getComponentsInChildren(Component).filter(rests);
    this.rest(true);
    guarded('story', async () => {
      try {
        await story();
      } finally {
        this.end();
        if (this.isValid) {
          this.over();
          ended();
        }
      }
    });
  }

  get isPlaying(): boolean {
    return this.window !== null;
  }

  /** Whether a story in this window hasn't ended yet. */
  static playsIn(window: Node): boolean {
    return window.getComponentsInChildren(Story).some(({ isPlaying }) => isPlaying);
  }

  /** The story pauses while its page is hidden. The window must not stay disabled for that time. */
  override onDisable(): void {
    this.rest(false);
  }

  override onEnable(): void {
    if (this.window) Story.playing.set(this.window, this);
    this.rest(true);
  }

  /** The story can't go on any more. */
  override onDestroy(): void {
    this.end();
  }

  private end(): void {
    this.rest(false);
    this.resting = [];
    if (this.window && Story.playing.get(this.window) === this) Story.playing.delete(this.window);
    this.window = null;
  }

  private rest(isResting: boolean): void {
    for (const part of this.resting) if (part.isValid) part.isResting = isResting;
  }
}

/** The outermost node around a page that has a part to disable. If there is none, it is the page's own node. */
function windowOf(page: Node): Node {
  let window = page;
  for (let node: Node | null = page; node; node = node.parent) if (node.components.some(rests)) window = node;
  return window;
}
