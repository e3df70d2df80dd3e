import { GameSceneData } from '#data/room/GameSceneData';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { gamestate } from '#GameUtils/gamestate';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { SpecialGame } from '#rules/room/SpecialGame';
import { middle } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import type { Fish, Room } from '../room/parts';
import { soundAt } from '../seats/earshot';
import { Prelude } from './Prelude';

/** Half the width and half the height of the area that the rain covers. */
const reach = { x: 290, y: 165 };
/** Seconds until the rain hits, and seconds for which the surviving fish are dizzy. */
const falls = 1.1;
const dizzyFor = 1;
const dizzyAt = 40;

/** The rain of fire, a game that a seat can win. It falls where the player taps, or automatically, and kills fish. */
export class FireRain {
  private readonly prelude: Prelude;
  private hasAsked = false;

  constructor(private readonly room: Room) {
    this.prelude = new Prelude(room.high.plates, 'room/rainWait');
    observe(room.control, 'FireRain', (answer) => this.fireRainInfo(answer));
  }

  begin(chair: number, { GameTime = 0 }: ResponseOf<'SpecialGameRespX'>): void {
    this.room.seats.crtPlayerInfoView(chair, false);
    if (!GameSceneData.isOwnChair(chair)) return;
    this.hasAsked = false;
    this.prelude.show(GameTime, () => this.sendFireRain(this.bestPlace()));
  }

  end(chair: number): void {
    this.clear(chair);
    this.room.seats.crtPlayerInfoView(chair, false);
  }

  /** Removes the countdown. Called when a player has left or a new scene begins. */
  clear(chair?: number): void {
    if (chair === undefined || GameSceneData.isOwnChair(chair)) this.prelude.drop();
  }

  /** Lets the rain fall at a point that the player has touched. Returns false if the player has no rain. */
  tap(point: Point): boolean {
    if (GameSceneData.getSpecialGameType(GameSceneData.getUserChairId()) !== SpecialGame.FireRain) return false;
    this.sendFireRain(point);
    return true;
  }

  private sendFireRain(point: Point): void {
    if (this.hasAsked || !gamestate.chkCanSendInFishing()) return;
    this.hasAsked = true;
    this.prelude.drop();
    const FishID = this.under(point).map(({ fishId }) => fishId);
    const { x, y } = turned(point);
    const Cannon = GameSceneData.getPaoTimes(GameSceneData.getUserChairId());
    SocketMananger.send('FireRain', { Cannon, FishID: [...new Set(FishID)], PosX: x, PosY: y });
  }

  private fireRainInfo({ ChairID: chair = 0, FishID, DeadInfo, Score, PosX = 0, PosY = 0 }: ResponseOf<'FireRain'>): void {
    const { control, seats, high, fish, ledger } = this.room;
    // `Score` is the number of bullets in the time temple. It already includes everything that was owed, but not the rain itself, which is
    // paid when the game ends. In other rooms it may be 0.
    if (Score !== undefined && GameSceneData.isTimeTemple()) {
      ledger.settle(chair);
      GameSceneData.setBalance(chair, Score);
      seats.onUserDataRefresh();
    }
    seats.playShoot(chair);
    soundAt(chair, 'effect/fire_rain');
    playOnce(high.plates, 'res/ani/powers/firerain', 'animation', turned({ x: PosX, y: PosY }));
    control.scheduleOnce(() => {
      this.room.scenery.shakeScreenAct();
      this.room.catches.deal({ ChairID: chair, DeadInfo }, false);
      const dead = new Set(DeadInfo.map(({ ID }) => ID));
      for (const id of FishID) if (!dead.has(id)) for (const one of fish.getFishById(id)) makeDizzy(one);
    }, falls);
  }

  private under({ x, y }: Point): Fish[] {
    return this.room.fish.getAllFishes().filter((fish) => {
      if (!fish.chkIsLive() || !fish.chkIsInScreen() || fish.chkIsSpecialCallFish()) return false;
      const at = fish.node.worldPosition;
      return Math.hypot((at.x - x) / reach.x, (at.y - y) / reach.y) < 1;
    });
  }

  /** The place where the rain hits most fish. */
  private bestPlace(): Point {
    const places = this.room.fish.getAllFishes().filter((fish) => fish.chkIsInScreen());
    let [best, most] = [middle(), 0];
    for (const { node } of places) {
      const place = node.worldPosition;
      const count = this.under(place).length;
      if (count > most) [best, most] = [place, count];
    }
    return best;
  }
}

/**
 * Converts a point between this screen and the messages, because players on the other side of the table see the sea turned by 180 degrees.
 */
function turned({ x, y }: Point): Point {
  return GameSceneData.chkIsMirror() ? { x: stage.width - x, y: stage.height - y } : { x, y };
}

/** The fish stands still for a moment, with stars around its head. */
function makeDizzy(fish: Fish): void {
  fish.playHited();
  fish.pause(dizzyFor);
  assets.load('skeleton', 'res/temple/fishani/by_yun', (_error, data) => {
    if (!data || !fish.isValid) return;
    const node = new Node('dizzy');
    node.y = dizzyAt;
    const skeleton = node.addComponent(Skeleton);
    skeleton.cacheMode = 'shared';
    skeleton.data = data;
    skeleton.setAnimation(0, '1', true);
    fish.node.addChild(node);
    skeleton.scheduleOnce(() => node.destroy(), dizzyFor);
  });
}
