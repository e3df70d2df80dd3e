import { Component } from '../Component';
import type { Node } from '../Node';

/** A web page that is shown over a node. */
export interface OpenPage {
  /** Called in each frame, because the node may have moved. */
  place(): void;
  close(): void;
}

/** Shows a web page over a node. The host provides this function. */
export type ShowPage = (node: Node, url: string) => OpenPage;

let showPage: ShowPage | null = null;

export function usePages(next: ShowPage | null): void {
  showPage = next;
}

/** Shows a web page in its node's area, in front of everything else. */
export class WebView extends Component {
  private address = '';
  #page: OpenPage | null = null;

  get url(): string {
    return this.address;
  }
  set url(address: string) {
    this.address = address;
    if (this.awake) this.onEnable();
  }

  override onEnable(): void {
    this.#page?.close();
    this.#page = this.address && showPage ? showPage(this.node, this.address) : null;
  }

  override lateUpdate(): void {
    this.#page?.place();
  }

  override onDisable(): void {
    this.#page?.close();
    this.#page = null;
  }
}
