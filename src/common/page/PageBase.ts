import { Component } from '#engine/Component';
import { Told } from '#engine/report';
import { observe } from '#network/message/observe';
import { observeTwins, type TwinName } from '#network/message/twins';
import type { Draft, Exact, MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { roomTwins } from '#proto/twins';
import { type Awards, awardsIn } from '../items/awardItems';
import { earn, type Telling } from './earnings';
import { expect, request } from './requests';
import { Story } from './Story';
import { Talk } from './Talk';

/**
 * The base of all windows, pages and rows that talk to the server. It sends only one request of a name at a time. It ignores answers that
 * come after the page has closed, or that are meant for another player at the table. In a room it sends a message as its twin, the room's
 * version of it. If the server refuses or doesn't answer, the player is told.
 */
export abstract class PageBase extends Component {
  private talk: Talk | null = null;
  private story: Story | null = null;

  /**
   * Sends a request whenever the page is shown, and again after each award, each purchase, a reconnect and midnight. `show` gets the
   * answer. Call this in `onLoad`.
   */
  protected asks<Name extends MessageName, Body extends Draft<RequestOf<Name>>>(
    name: Name,
    show: (reply: ResponseOf<Name>) => void,
    body?: Exact<Body, Name> | (() => Exact<Body, Name>),
  ): void {
    this.ownTalk().asks({ name, show: show as (reply: object) => void, body });
  }

  /** Sends all requests of `asks` again. */
  refresh(): void {
    this.talk?.askAll();
  }

  /**
   * Gives the player the awards in each answer of this name. They get them at once (in a room, at their seat), even if the page has closed
   * meanwhile. Then the awards are shown, and the page requests its data again. If a story has sent the request with `ask`, the awards are
   * shown when it calls `celebrate`, or when the page closes. `awards` picks the awards out of the answer; by default it takes all usual
   * award fields. `telling` can add texts for refusals, or another way to show the awards. Call this in `onLoad`.
   */
  protected earns<Name extends MessageName>(
    name: Name,
    awards: (reply: ResponseOf<Name>) => Awards = awardsIn as never,
    telling?: Telling<NoInfer<Name>>,
  ): void {
    earn(name, this.ownTalk(), awards, telling);
  }

  /** Sends a request whose answer `earns` or `hears` handles. */
  protected sends<Name extends MessageName, Body extends Draft<RequestOf<Name>>>(name: Name, body?: Exact<Body, Name>): void {
    const talk = this.ownTalk();
    // The server may have done it although its answer was lost, so load the data again.
    const failed = () => talk.awake && talk.askAll();
    request({ owner: talk, name, body, failed });
  }

  /** For stories: sends a request and waits for the answer. If there is none, the promise rejects, which ends the story. */
  protected ask<Name extends MessageName, Body extends Draft<RequestOf<Name>>>(
    name: Name,
    body?: Exact<Body, Name>,
  ): Promise<ResponseOf<Name>> {
    return new Promise((answered, failed) => {
      request({
        owner: this.ownTalk(),
        name,
        body,
        // Nothing happens any more if the page was destroyed.
        answered: (reply) => this.isValid && answered(reply),
        failed: () => {
          if (this.isValid) failed(new Told(`no answer to ${name}`));
        },
      });
    });
  }

  /** For stories: waits for an answer that other code has requested, for example the one to a purchase. */
  protected comes<Name extends MessageName>(
    name: Name,
    isIt: (reply: ResponseOf<Name>) => boolean = () => true,
  ): Promise<ResponseOf<Name>> {
    return new Promise((answered) => expect({ owner: this.ownTalk(), name, answered }, isIt));
  }

  /** Calls `call` with every message of this name until the page is destroyed, also with those that nobody requested. */
  protected hears<Name extends MessageName>(name: Name, call: (reply: ResponseOf<Name>) => void): void {
    if (name in roomTwins) observeTwins(this, name as TwinName, call as never);
    else observe(this, name, call);
  }

  /**
   * Plays a story, such as a draw or a game: `plays(async () => …)`. Meanwhile no other story begins in this window, and its tabs and its
   * cross are disabled, unless the window lets players leave. When the story ends, for whatever reason, they are enabled again, and the
   * page requests its data again.
   */
  protected plays(story: () => Promise<void>): void {
    this.story ??= this.node.addComponent(Story);
    this.story.play(story, () => this.awake && this.refresh());
  }

  /** For stories: shows the awards that the story has brought, or the first `count` of them. Resolves when the player has seen them. */
  protected celebrate(count?: number): Promise<void> {
    return this.ownTalk().celebrate(count);
  }

  /** Resolves after a number of seconds. Time in which the page is hidden doesn't count. */
  protected wait(seconds: number): Promise<void> {
    return new Promise((goOn) => this.scheduleOnce(() => goOn(), seconds));
  }

  private ownTalk(): Talk {
    this.talk ??= this.node.addComponent(Talk);
    return this.talk;
  }
}
