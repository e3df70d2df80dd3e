import { Component } from '#engine/Component';
import { Told } from '#engine/report';
import { observe } from '#network/message/observe';
import { observeTwins, type TwinName } from '#network/message/twins';
import type { Draft, MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { roomTwins } from '#proto/twins';
import { type Awards, awardsIn } from '../items/awardItems';
import { earn, type Telling } from './earnings';
import { expect, request } from './requests';
import { Story } from './Story';
import { Talk } from './Talk';

/**
 * What windows, their pages and their rows are built on that talk to the server. Of one question one is under way at a time;
 * nobody hears an answer that comes after the page has gone, nor one to another player of the table; the twin of a message is
 * chosen by itself. When the server refuses or stays silent, the player is told.
 */
export abstract class PageBase extends Component {
  private talk: Talk | null = null;
  private story: Story | null = null;

  /** Asks whenever the page is shown, after each award, each purchase, a reconnect and midnight, and shows the answer. Call it in `onLoad`. */
  protected asks<Name extends MessageName>(
    name: Name,
    show: (reply: ResponseOf<Name>) => void,
    body?: Draft<RequestOf<Name>> | (() => Draft<RequestOf<Name>>),
  ): void {
    this.ownTalk().asks({ name, show: show as (reply: object) => void, body });
  }

  /** All that the page `asks`, once more. */
  refresh(): void {
    this.talk?.askAll();
  }

  /**
   * What an answer of that name brings. The player has it at once, in a room at the seat, whatever becomes of the page; then
   * it is shown, and the page asks anew. What a story has asked for with `ask` is shown when that calls `celebrate`, or at
   * the page's end. Without `awards` they are what the answer calls awards; `telling` says how else it ends. Call it in `onLoad`.
   */
  protected earns<Name extends MessageName>(
    name: Name,
    awards: (reply: ResponseOf<Name>) => Awards = awardsIn as never,
    telling?: Telling<NoInfer<Name>>,
  ): void {
    earn(name, this.ownTalk(), awards, telling);
  }

  /** Asks for something whose answer is heard by `earns` or `hears`. */
  protected sends<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): void {
    const talk = this.ownTalk();
    // It may have been done all the same, and only its answer lost.
    const failed = () => talk.awake && talk.askAll();
    request({ owner: talk, name, body, failed });
  }

  /** For a story that goes on with the answer. It ends here if there is none; `finally` puts right what must be. */
  protected ask<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): Promise<ResponseOf<Name>> {
    return new Promise((answered, failed) => {
      request<Name>({
        owner: this.ownTalk(),
        name,
        body,
        // A page that has gone doesn't go on.
        answered: (reply) => this.isValid && answered(reply),
        failed: () => {
          if (this.isValid) failed(new Told(`no answer to ${name}`));
        },
      });
    });
  }

  /** For a story that goes on with an answer which others ask for, as that to a purchase. */
  protected comes<Name extends MessageName>(
    name: Name,
    isIt: (reply: ResponseOf<Name>) => boolean = () => true,
  ): Promise<ResponseOf<Name>> {
    return new Promise((answered) => expect({ owner: this.ownTalk(), name, answered }, isIt));
  }

  /** Calls with every message of that name, pushes too, until the page's end. */
  protected hears<Name extends MessageName>(name: Name, call: (reply: ResponseOf<Name>) => void): void {
    if (name in roomTwins) observeTwins(this, name as TwinName, call as never);
    else observe(this, name, call);
  }

  /**
   * Tells a story, as a draw or a game: `plays(async () => …)`. While it plays, none begins in this window, and tabs and the
   * cross rest, if the window isn't free. They work again at its end, however that comes, and the page asks anew.
   */
  protected plays(story: () => Promise<void>): void {
    this.story ??= this.node.addComponent(Story);
    this.story.play(story, () => this.awake && this.refresh());
  }

  /** Shows what the story has brought, or the first so many things of it, and goes on when the player has seen it. */
  protected celebrate(count?: number): Promise<void> {
    return this.ownTalk().celebrate(count);
  }

  /** Goes on after so many seconds in which the page was shown. */
  protected wait(seconds: number): Promise<void> {
    return new Promise((goOn) => this.scheduleOnce(() => goOn(), seconds));
  }

  private ownTalk(): Talk {
    this.talk ??= this.node.addComponent(Talk);
    return this.talk;
  }
}
