import { RecodeData } from '#data/RecodeData';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { type ClickHandler, callAll } from '#engine/controls/ClickHandler';
import type { ScrollView } from '#engine/controls/ScrollView';
import { Toggle } from '#engine/controls/Toggle';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { alertTxt } from '../navigation/overlays';
import { Story } from '../page/Story';
import { RedDot } from '../redPoints/RedDot';
import { RedPointManager } from '../redPoints/RedPointManager';
import type { RedTypeName } from '../redPoints/RedType';
import { setSpriteFrame } from '../res/loading';
import { ResManager } from '../res/ResManager';
import { resPaths } from '../res/resPaths';

/** The position of a page that must not be seen or tapped, but goes on. */
const beyond = 10_000;

/** A tab and the page behind it. */
export interface PageTab {
  /** Text key. */
  readonly text: string;
  /** The path of the page's prefab. Several tabs may share one. Without a path, the window itself shows what was chosen. */
  readonly page?: string | undefined;
  /** What the tab's red point stands for: a type, or a type and a part of it. */
  readonly red?: RedTypeName | readonly [type: RedTypeName, part: number];
  /** The same as a number in `RedDotManager`, for tabs at the side. */
  readonly dot?: number;
  /** The tracking point that is sent when the tab is chosen. */
  readonly point?: number;
  /** For tabs at the side: whether a clock shows that the offer ends soon. */
  readonly isLimited?: boolean | undefined;
  /** For tabs at the side: whether a word marks the tab as new, and the item that it is about. */
  readonly isNew?: boolean | undefined;
  readonly item?: number | undefined;
  /** If set, the tab can't be chosen: a tap shows this text key or calls this function. */
  readonly locked?: string | (() => void) | undefined;
}

/** The script of a page. Its `setTab` gets the tab's record before any hook of the page runs, and again whenever the tab is chosen. */
interface PageScript extends Component {
  setTab?(tab: PageTab): void;
}

/**
 * Tabs with pages. A page is loaded when it is first chosen, and then kept. If another page was chosen while it was loading, it stays
 * hidden. Pages request their data whenever they are shown.
 */
export class Pages extends Component {
  /** The template of a tab. It is hidden itself. */
  readonly tab!: Node;
  /** The node that holds the pages. */
  readonly place!: Node;
  /** The scroll view of the tabs at the side. */
  readonly column: ScrollView | null = null;
  tabs: readonly PageTab[] = [];
  /** Called with the record of a tab that has been chosen. */
  change: ClickHandler[] = [];
  /** Whether taps are ignored, for example while a story plays. */
  isResting = false;
  /** Whether players may choose another tab while a page plays its story. The story then goes on out of sight. */
  isFree = false;

  private readonly buttons: Node[] = [];
  private readonly pages = new Map<string, Node>();
  private chosen = -1;

  /** The chosen tab's number, or -1 before the first choice. */
  get current(): number {
    return this.chosen;
  }

  override onLoad(): void {
    if (this.tabs.length > 0 && this.buttons.length === 0) this.fill(this.tabs);
  }

  /** Replaces the tabs of the prefab. Pages that were created already stay. */
  fill(tabs: readonly PageTab[], first = 0): void {
    this.tabs = tabs;
    for (const button of this.buttons.splice(0)) button.destroy();
    tabs.forEach((tab, i) => {
      this.addTab(tab, i);
    });
    this.chosen = -1;
    if (tabs.length > 0) this.choose(first);
  }

  /** Chooses a tab as a tap on it would, and scrolls to it. Does nothing if there is no such tab. */
  choose(index: number): void {
    if (!this.tabs[index]) return;
    this.column?.scrollToPercent(0, index / Math.max(1, this.tabs.length - 1));
    this.open(index);
  }

  private open(index: number): void {
    const tab = this.tabs[index];
    const button = this.buttons[index];
    if (!tab || !button) return;
    const toggle = button.getComponent(Toggle);
    if (toggle) toggle.isChecked = true;
    if (index === this.chosen) return;
    this.chosen = index;
    if (tab.point) RecodeData.sendRecodeById(tab.point);
    callAll(this.change, tab);
    const page = tab.page && this.pages.get(tab.page);
    if (page) tellTab(page, tab);
    else if (tab.page) this.load(tab, tab.page);
    this.showChosen();
  }

  private addTab(tab: PageTab, index: number): void {
    const button = ResManager.instance().instantiateNode(this.tab);
    button.active = true;
    button.name = `tab${index + 1}`;
    // The mark "new" has a text of its own, which stays as it is. The tab's text keeps clear of the marks before it.
    const faces = button.children.filter(({ name }) => name !== 'new');
    const margin = tab.item ? 44 : tab.isLimited || tab.isNew ? 22 : 0;
    for (const label of faces.flatMap((face) => face.getComponentsInChildren(Label))) {
      label.node.width -= margin;
      label.node.x += margin / 2;
      say(label, tab.text);
    }
    button.events.on('click', () => this.tapped(index));
    const dot = button.getComponentInChildren(RedDot);
    if (dot) dot.redDotList = tab.dot ? [tab.dot] : [];
    this.buttons.push(button);
    this.tab.parent?.addChild(button);
    const marks = { clock: tab.isLimited, lock: tab.locked, new: tab.isNew, item: tab.item };
    for (const [name, shown] of Object.entries(marks)) {
      const mark = button.getChildByName(name);
      if (mark) mark.active = Boolean(shown);
    }
    const picture = button.getChildByName('item')?.getComponent(Sprite);
    if (picture && tab.item) setSpriteFrame(picture, resPaths.imgItemPath(tab.item));
    const [type, part] = typeof tab.red === 'string' ? [tab.red, 0] : (tab.red ?? []);
    if (type) RedPointManager.onSetItemRedIcon(button, type, part);
  }

  private tapped(index: number): void {
    const { locked } = this.tabs[index] ?? {};
    if (!locked && !this.isResting) {
      this.open(index);
      return;
    }
    const toggle = this.buttons[this.chosen]?.getComponent(Toggle);
    if (toggle) toggle.isChecked = true;
    if (typeof locked === 'string') alertTxt(locked);
    else locked?.();
  }

  private load(tab: PageTab, path: string): void {
    assets.load('prefab', path, (_error, prefab) => {
      if (!prefab || !this.isValid || this.pages.has(path)) return;
      const page = ResManager.instance().instantiateNode(prefab);
      const chosen = this.tabs[this.chosen];
      const isChosen = chosen?.page === path;
      tellTab(page, isChosen ? chosen : tab);
      this.pages.set(path, page);
      page.active = isChosen;
      this.place.addChild(page);
    });
  }

  private showChosen(): void {
    const path = this.tabs[this.chosen]?.page;
    for (const [each, page] of this.pages) {
      const isChosen = each === path;
      const story = this.isFree && !isChosen ? page.getComponent(Story) : null;
      const goesOn = story?.isPlaying === true;
      if (story) story.over = () => this.isValid && this.showChosen();
      if (this.isFree) page.x = goesOn ? beyond : 0;
      page.active = isChosen || goesOn;
    }
  }
}

function tellTab(page: Node, tab: PageTab): void {
  (page.components[0] as PageScript | undefined)?.setTab?.(tab);
}
