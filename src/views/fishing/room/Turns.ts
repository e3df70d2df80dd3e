import { Mgr } from '#common/Mgr';
import type { ShowWindow } from '#common/navigation/windows';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import { loop } from '#engine/Loop';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { clock } from '#engine/time/Clock';
import { SharedMiddle } from '../effects/SharedMiddle';
import { showPrefab } from '../effects/showPrefab';
import { Calm } from './Calm';
import type { Room } from './parts';

/** Seconds after which a show no longer keeps others waiting, because something must have gone wrong. */
const longest = 90;
/** Seconds for which the player's wins still wait when a window has closed, because a window with the award may follow. */
const follows = 1;

/**
 * What waits for its turn: a number stands for the wins of that chair, 'greatWin' for great wins that are counted up, and 'window' for
 * windows that the player hasn't asked for.
 */
type Kind = number | 'greatWin' | 'window';

/**
 * Decides when wins, shows and windows may be seen in the room, and which of them is in the middle:
 *
 * 1. Each seat shows one win after the other. The player's own wins wait for their turn. If another player's win would have to wait, it is
 *    left out, because its plate is enough.
 * 2. Of all seats' great wins, only one at a time is counted up. The others only have a plate.
 * 3. If several seats show something in the middle of the sea, the player's own show is there, or else the first one. The others are small
 *    and wait at their seats.
 * 4. Windows that the player hasn't asked for come last: when all this has ended, and the player isn't doing anything.
 */
export class Turns {
  /**
   * Everything that is being shown, by the kind that it keeps waiting, with the `loop.time` at which it stops to do so. Like the shows, that
   * time stands still while the page is hidden.
   */
  private readonly shown = new Map<Kind, Map<object, number>>();
  /**
   * Everything that waits, by the function that will show it. The entries are called once a second and whenever a show has ended. Each checks
   * whether its turn has come, and leaves the queue when it has been shown.
   */
  private readonly queue = new Map<object, () => void>();
  private middle: readonly SharedMiddle[] = [];

  constructor(private readonly room: Pick<Room, 'control' | 'high'>) {
    room.control.schedule(this.goOn, 1);
  }

  /** Whether nothing keeps this kind waiting, except perhaps `show` itself. By default, the kind is the player's wins. */
  isFree(kind: Kind = ownChair(), show?: object): boolean {
    for (const [one, until] of this.shown.get(kind) ?? []) if (one !== show && until > loop.time) return false;
    return true;
  }

  /** Keeps this kind waiting until `end` is called with the same show. */
  begin(kind: Kind, show: object): void {
    const shown = this.shown.get(kind) ?? new Map<object, number>();
    this.shown.set(kind, shown);
    if (!shown.has(show)) shown.set(show, loop.time + longest);
  }

  end(kind: Kind, show: object): void {
    if (this.shown.get(kind)?.delete(show)) this.goOn();
  }

  private readonly goOn = (): void => {
    // A show that was still loading when the player left ends in the lobby, where nothing that waits here may open.
    if (!this.room.control.isValid) return;
    for (const check of this.queue.values()) check();
  };

  // Wins

  /**
   * Calls `show` as soon as no win of the chair is being shown, by default of the player's own. If that takes longer than `within` seconds,
   * `tooLate` is called instead. If the room is left, neither is called.
   */
  whenFree(show: () => void, { chair = ownChair(), within = Number.POSITIVE_INFINITY, tooLate = () => {} } = {}): void {
    const until = clock.now() + within * 1000;
    const check = () => {
      if (!this.isFree(chair)) return;
      this.queue.delete(show);
      if (!this.room.control.isValid) return;
      if (clock.now() < until) show();
      else tooLate();
    };
    this.queue.set(show, check);
    check();
  }

  /** Lets the player's wins wait until `window` has closed. */
  holdWinsFor(window: Node): void {
    const { control } = this.room;
    const chair = ownChair();
    this.begin(chair, window);
    const end = () => this.end(chair, window);
    whenGone(window, () => (control.isValid ? control.scheduleOnce(end, follows) : end()));
  }

  // The middle of the sea

  /** Takes the middle for a show of that chair, until the node of the result is destroyed. */
  takeMiddle(chair: number): SharedMiddle {
    const taken = new Node('middle').addComponent(SharedMiddle);
    taken.chair = chair;
    taken.isFirst = () => this.firstInMiddle() === taken;
    this.middle = [...this.middle.filter(({ isValid }) => isValid), taken];
    // On narrow screens, plates would cover the player's own win if they weren't behind it. Other players' shows are behind the plates,
    // because the plate of a seat's last win may still be there, and disappears sooner.
    this.room.high.plates.addChild(taken.node, GameSceneData.isOwnChair(chair) ? 1 : -1);
    return taken;
  }

  private firstInMiddle(): SharedMiddle | undefined {
    const wanted = ({ isValid, isWanted }: SharedMiddle) => isValid && isWanted;
    return this.middle.find((one) => wanted(one) && GameSceneData.isOwnChair(one.chair)) ?? this.middle.find(wanted);
  }

  /** Shows a prefab in the middle, like `showPrefab`. */
  showInMiddle(chair: number, path: string, place: Point, shown: (node: Node | null, taken: SharedMiddle) => void): void {
    const taken = this.takeMiddle(chair);
    showPrefab(taken.node, path, place, (node) => {
      whenGone(node, () => taken.node.destroy());
      shown(node, taken);
      if (node && taken.isWanted) this.holdWindowsFor(node);
    });
  }

  // Windows

  /** Lets windows that the player hasn't asked for wait until `show` has ended. */
  holdWindowsFor(show: Node): void {
    this.begin('window', show);
    whenGone(show, () => this.end('window', show));
  }

  /** Returns a watch for moments in which nothing is being shown and the player isn't doing anything. `isFree` can name other obstacles. */
  calm(isFree = () => true): Calm {
    return new Calm(() => this.isFree('window') && this.isFree() && isFree());
  }

  /**
   * Opens a window that the player hasn't asked for, as soon as there is a calm moment. `open` opens it with `show`, unless there is
   * nothing to show any more. If the player does something else while the window is loading, it waits for the next calm moment, and `open`
   * is called again. The same `open` only waits once, even if this function is called several times. `isFree` can name other obstacles.
   */
  whenCalm(open: (show: ShowWindow) => void, isFree?: () => boolean): void {
    if (this.queue.has(open)) return;
    const calm = this.calm(isFree);
    const isDue = () => calm.lasts;
    // Also called for a window that can't be loaded. The player doesn't need to know about it.
    const done = () => this.queue.delete(open);
    this.queue.set(open, () => isDue() && Mgr.popUp(open, { done, isWelcome: isDue }));
  }
}

const ownChair = () => GameSceneData.getUserChairId() ?? 0;
