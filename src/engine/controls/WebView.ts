import { Component } from '../Component';
import type { Node } from '../Node';

/** A page of the web that lies over a node. */
export interface OpenPage {
  /** The node may have moved. */
  place(): void;
  close(): void;
}

/** What the host shows pages with. */
export type ShowPage = (node: Node, url: string) => OpenPage;

let showPage: ShowPage | null = null;

export function usePages(next: ShowPage | null): void {
  showPage = next;
}

/** Shows a page of the web in its node's area, in front of everything else. */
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
