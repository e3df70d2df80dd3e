import type { TextKey } from '#cache/names';
import type { Countdown } from '#common/counters/Countdown';
import type { TopPanel } from '#common/forms/TopPanel';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { ContestState, getNowStateAndTime } from '#data/phoneBill';
import { GameSceneData } from '#data/room/GameSceneData';
import { fadeIn } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { matchLength } from '#rules/contests';
import { middle } from '../fishing/effects/placeOfCatch';
import { showPrefab } from '../fishing/effects/showPrefab';
import type { Part, Room } from '../fishing/room/parts';
import { Cue } from './Cue';
import { LastSeconds } from './LastSeconds';
import { currentMatch, matchTitle } from './matches';
import { prizeHere } from './prizeHere';

/** Seconds before a match at which it is announced, and seconds before its end at which players are told to hurry. */
const nearness = 60;
const counted = 3;
const [calm, hurried] = [0xffe37a, 0xff6a5a];

/**
 * The panel of the phone-bill contest, a match for coupons, at the upper edge of the room. It shows when the match begins, which fish
 * count, and the ranking.
 */
export class ModuleHuaFeiSai extends Component implements Part {
  readonly panel!: TopPanel;
  /** "waits" or "runs". */
  readonly face!: Faces;
  readonly clocks!: readonly Countdown[];
  readonly prize!: Label;
  /** The kinds of fish that count, with their points. */
  readonly aims!: readonly Node[];
  readonly fishIcons!: readonly Sprite[];
  readonly scores!: readonly Label[];
  /** The places and points of four players: the best, the last one who gets a prize, this player, and the next one below. */
  readonly places!: readonly Label[];
  readonly points!: readonly Label[];

  private room!: Room;
  private isShown = false;
  /** The moments, in seconds, whose last minute and last seconds have been announced. This prevents a second announcement. */
  private hurriedFor = 0;
  private countedFor = 0;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    const { text, places } = prizeHere();
    say(this.prize, text);
    if (this.places[1]) this.places[1].string = `${places}`;
    observe(this, 'PhoneBillFishResq', ({ Info }) => this.onFish(Info));
    // The ranking has a type when the match is over.
    observe(this, 'PhoneBillRankResp', (ranks) => (ranks.Type ? this.end() : this.onRanks(ranks)));
    // When a new scene begins, all panels at the upper edge have to ask for their place again.
    LNotificationCenter.addObserver(this, NotifyKey.onSceneInited, () => this.isShown && this.panel.come());
    this.hideRanks();
    this.schedule(this.look, 0.5);
    // The server may have sent this before the panel was loaded.
    const fish = GameSceneData.phoneBillFish();
    if (fish.length > 0) this.onFish(fish);
    this.look();
  }

  private readonly look = (): void => {
    const [state, moment] = currentMatch();
    const left = moment - GlobalTimer.getServerTimeM();
    const isWaiting = state === ContestState.waiting;
    if (left > nearness) {
      // The match has ended, but the message about its end was missed. In the last minute before a start, this can't be known: if the
      // client's clock is a little slow, the match that is shown may be the one that has just begun.
      if (isWaiting && this.face.shown === 'runs') this.end();
      return;
    }
    if (isWaiting && !this.isShown) {
      this.show('waits', moment);
      this.call('contest_ready');
    }
    if (!isWaiting && this.isShown && this.hurriedFor !== moment) {
      this.hurry(moment);
      this.call('contest_hurry');
    }
    if (this.isShown && left <= counted && left > 0 && this.countedFor !== moment) {
      this.countedFor = moment;
      showPrefab(this.room.high.plates, 'contests/countdown', middle(), (node) => {
        const seconds = node?.getComponent(LastSeconds);
        if (seconds) seconds.isStart = isWaiting;
      });
    }
  };

  /** Called when the server sends which fish count. This also means that a match is running. */
  onFish(fish: ReturnType<typeof GameSceneData.phoneBillFish>): void {
    for (const [i, node] of this.aims.entries()) {
      const { KindID, FishScore = 0 } = fish[i] ?? {};
      node.active = KindID !== undefined;
      const [icon, label] = [this.fishIcons[i], this.scores[i]];
      if (icon && KindID) setSpriteFrame(icon, fishPicture(KindID));
      if (label) label.string = fullNumber(FishScore);
    }
    const [state, moment] = getNowStateAndTime();
    // If the client's clock is a little slow, it still expects the start.
    const end = state === ContestState.running ? moment : GlobalTimer.getServerTimeM() + matchLength;
    // Players who come later see how the match stands, and are not called to the start and the last minute that they have missed.
    if (this.isShown && this.face.shown !== 'runs') this.call('contest_fire');
    this.show('runs', end);
    if (end - GlobalTimer.getServerTimeM() < nearness) this.hurry(end);
  }

  onRanks({ Info, UserRank = 0 }: ResponseOf<'PhoneBillRankResp'>): void {
    if (Info.length === 0) return;
    for (const [i, label] of this.points.entries()) label.string = fullNumber(Info[i]?.Integral ?? 0);
    const [, , own, next] = this.places;
    if (own && Info[2]?.ID) own.string = `${Info[2].ID}`;
    if (next) next.string = `${UserRank + 1}`;
    const { tail } = this.panel;
    if (!tail || tail.active || !Info[2]?.Integral || this.face.shown !== 'runs') return;
    tail.active = true;
    tail.opacity = 0;
    tail.runAction(fadeIn(1));
  }

  private end(): void {
    GameSceneData.setPhoneBillFish([]);
    this.isShown = false;
    this.face.shown = '';
    this.hideRanks();
    this.panel.leave();
  }

  private show(face: 'waits' | 'runs', moment: number): void {
    this.face.shown = face;
    say(this.panel.title, matchTitle(face === 'runs'));
    for (const clock of this.clocks) clock.count(moment);
    this.dress(calm);
    if (!this.isShown) this.panel.come();
    this.isShown = true;
  }

  private hurry(end: number): void {
    this.hurriedFor = end;
    this.dress(hurried);
  }

  private dress(color: number): void {
    for (const { node } of this.clocks) node.color = color;
  }

  private hideRanks(): void {
    if (this.panel.tail) this.panel.tail.active = false;
  }

  private call(text: TextKey): void {
    const { x, y } = middle();
    showPrefab(this.room.high.plates, 'contests/cue', { x, y: y + 120 }, (node) => node?.getComponent(Cue)?.init(text));
  }
}
