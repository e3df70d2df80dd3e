import { unrevealed } from '#data/room/ownPurse';
import { Component } from '#engine/Component';
import { guarded } from '#engine/report';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { MessageName } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';
import { showWin3AlertDrop } from '../items/awards';
import { endExpecting, forget, request } from './requests';
import { Story } from './Story';

interface Question {
  name: MessageName;
  show: (reply: object) => void;
  /** The content of the request, or a function that returns it for each request. */
  body?: object | (() => object) | undefined;
}

/** Talks to the server for a page. It holds the requests for whenever the page is shown, and the awards that are still to be shown. */
export class Talk extends Component {
  private readonly questions: Question[] = [];
  private won: AwardItem[] = [];

  override onLoad(): void {
    observe(this, 'ClientSocketReconnected', this.askAnew);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, this.askAnew);
    LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, this.askAnew);
  }

  override onEnable(): void {
    this.askAll();
  }

  /** Shows the awards that the story can't show any more. The player has them already. */
  override onDestroy(): void {
    endExpecting(this);
    this.celebrate();
  }

  asks(question: Question): void {
    this.questions.push(question);
    if (this.awake) this.ask(question);
  }

  askAll(): void {
    for (const question of this.questions) this.ask(question);
  }

  /**
   * Sends all requests again because something has changed. A hidden page sends them when it is shown, and a page with a story when that
   * has ended: new data would reveal the result too early.
   */
  askAnew(): void {
    if (this.awake && !this.getComponent(Story)?.isPlaying) this.askAll();
  }

  /** Keeps awards until `celebrate` shows them. */
  keep(items: readonly AwardItem[]): void {
    this.won.push(...items);
    hide(items, 1);
  }

  /** Shows the kept awards, or only the first `count` of them. */
  celebrate(count = this.won.length): Promise<void> {
    const items = this.won.splice(0, count);
    hide(items, -1);
    return new Promise((seen) => {
      if (items.length === 0) seen();
      else showWin3AlertDrop(items, null, false, seen);
    });
  }

  private ask({ name, show, body }: Question): void {
    const given = typeof body === 'function' ? body() : body;
    // If an earlier request hasn't been sent yet, drop it: the page has moved on.
    forget(this, name);
    const asked = JSON.stringify(given);
    const isCurrent = () => JSON.stringify(typeof body === 'function' ? body() : body) === asked;
    // `show` may send further requests. If they fail, `guarded` handles that.
    const answered = (reply: object) => this.isValid && isCurrent() && guarded(name, () => show(reply));
    request({ owner: this, name, body: given, answered });
  }
}

function hide(items: readonly AwardItem[], sign: 1 | -1): void {
  for (const { ID = ItemId.Gold, Counts = 0 } of items) {
    if (ID === ItemId.Gold) unrevealed.gold += sign * Counts;
    else if (ID === ItemId.Diamonds) unrevealed.diamonds += sign * Counts;
  }
}
