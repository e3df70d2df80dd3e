import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';

/** What rests while a story plays in its window, as its tabs and its cross. */
export interface Resting extends Component {
  isResting: boolean;
  /** It doesn't: each page of its window tells its own story, which goes on when another page is chosen. */
  readonly isFree?: boolean;
}

const rests = (part: Component): part is Resting => 'isResting' in part && !(part as Resting).isFree;

/** The story that a page tells. In a window one plays at a time; one whose page is hidden waits, and keeps no other from playing. */
export class Story extends Component {
  private static readonly playing = new Map<Node, Story>();

  /** Called when it has ended. */
  over = (): void => {};

  private resting: readonly Resting[] = [];
  /** Where it plays. */
  private window: Node | null = null;

  /** Nothing if another one plays. `ended` is called when it has ended in whatever way, if the page is still there. */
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

  /** Somebody there waits for the end of one. */
  static playsIn(window: Node): boolean {
    return window.getComponentsInChildren(Story).some(({ isPlaying }) => isPlaying);
  }

  /** A story stands still while its page is hidden, and nobody is to wait for that. */
  override onDisable(): void {
    this.rest(false);
  }

  override onEnable(): void {
    if (this.window) Story.playing.set(this.window, this);
    this.rest(true);
  }

  /** It will never go on. */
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

/** The outermost node around a page that has something to rest; else the page's own. */
function windowOf(page: Node): Node {
  let window = page;
  for (let node: Node | null = page; node; node = node.parent) if (node.components.some(rests)) window = node;
  return window;
}
