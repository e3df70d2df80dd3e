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
  /** A function gives it anew each time. */
  body?: object | (() => object) | undefined;
}

/** What a page says to the server: what it asks whenever it is shown, and awards that it has yet to show. */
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

  /** What was won is the player's already. */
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

  /** Something has changed. A page that isn't shown asks when it is, and one that tells a story at its end: it would give that away. */
  askAnew(): void {
    if (this.awake && !this.getComponent(Story)?.isPlaying) this.askAll();
  }

  /** Keeps awards until `celebrate`. */
  keep(items: readonly AwardItem[]): void {
    this.won.push(...items);
    hide(items, 1);
  }

  /** All of them, or only the first. */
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
    // The page has moved on from what it wanted to know before.
    forget(this, name);
    const asked = JSON.stringify(given);
    const isCurrent = () => JSON.stringify(typeof body === 'function' ? body() : body) === asked;
    // What it shows may ask further, and end there.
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
