import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';

/** What rests while a story plays in its window, as its tabs and its cross. */
export interface Resting extends Component {
  isResting: boolean;
}

const rests = (part: Component): part is Resting => 'isResting' in part;

/** The story that a page tells. In a window one plays at a time. */
export class Story extends Component {
  private static readonly playing = new Map<Node, Story>();

  private resting: readonly Resting[] = [];

  /** Nothing if another one plays. `ended` is called when it has ended in whatever way, if the page is still there. */
  play(story: () => Promise<void>, ended: () => void): void {
    const window = windowOf(this.node);
    if (Story.playing.has(window)) return;
    Story.playing.set(window, this);
    this.resting = window.getComponentsInChildren(Component).filter(rests);
    this.rest(true);
    guarded('story', async () => {
      try {
        await story();
      } finally {
        this.end();
        if (this.isValid) ended();
      }
    });
  }

  get isPlaying(): boolean {
    return [...Story.playing.values()].includes(this);
  }

  /** A story stands still while its page is hidden, and nobody is to wait for that. */
  override onDisable(): void {
    this.rest(false);
  }

  override onEnable(): void {
    this.rest(true);
  }

  /** It will never go on. */
  override onDestroy(): void {
    this.end();
  }

  private end(): void {
    this.rest(false);
    this.resting = [];
    for (const [window, story] of Story.playing) if (story === this) Story.playing.delete(window);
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
