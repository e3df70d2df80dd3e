import { GameSceneData } from '#data/room/GameSceneData';
import { assets } from '#engine/assets/Assets';
import { cloneNode } from '#engine/clone';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { Trail } from '#engine/particles/Trail';
import { Pool } from '../room/Pool';

/** Seconds for one leap of a coin and for both its leaps beside the fish, and seconds in which it flies to the purse. */
const leap = 0.3;
const hops = 2 * leap;
const flight = 0.3;
const hopHeight = 30;
const arc = 80;

/** The atlases of the coins. The time temple pays with jade. */
const [gold, jade] = ['res/ui/diaoluojinbi', 'res/ui/diaoluoyushi'];
const secondsPerFace = 0.05;

/** The number of coins that are created at the start, and the greatest number of unused ones that are kept. */
const ready = 20;
const kept = 51;

/** The way of one coin, in the layer's coordinates. */
export interface Toss {
  /** The places of the fish, of the coin's second leap, and of the purse. */
  from: Point;
  hop: Point;
  to: Point;
  /** Seconds before the coin leaps, and between its leaps and its flight. */
  delay: number;
  wait: number;
  /** The chair whose purse gets the coin. Null for a coin that doesn't go to a purse but fades on its way. */
  chair: number | null;
  /** The amount that the purse shows when the coin has landed. It is 0 for most coins. */
  gain: number;
  size: number;
  /** Whether the coin has a trail of light. */
  shines?: boolean;
}

interface Coin {
  readonly node: Node;
  readonly sprite: Sprite;
  /** Created when the coin shines for the first time. */
  trail: Trail | null;
  toss: Toss;
  /** Seconds since the coin began to leap. Negative while it waits for that. */
  age: number;
}

/** Writes the coin's place at this age into `place`. */
export function placeOfCoin({ from, hop, to, wait }: Toss, age: number, place: Point): void {
  if (age < leap) between(from, hop, age / leap, 2 * hopHeight, place);
  else if (age < hops + wait) between(hop, hop, Math.min(1, age / leap - 1), hopHeight, place);
  else between(hop, to, Math.min(1, (age - hops - wait) / flight), arc, place);
}

/** Writes a point on an arc from `a` to `b` into `place`. */
function between(a: Point, b: Point, part: number, height: number, place: Point): void {
  place.x = a.x + (b.x - a.x) * part;
  place.y = a.y + (b.y - a.y) * part + height * 4 * part * (1 - part);
}

/** All flying coins. */
export class Coins {
  private readonly pool: Pool<Coin>;
  private readonly flying: Coin[] = [];
  private faces: readonly SpriteFrame[] = [];
  private light: SpriteFrame | null = null;
  private readonly place: Point = { x: 0, y: 0 };

  constructor(
    private readonly layer: Node,
    template: Node,
    private readonly landed: (toss: Toss) => void,
  ) {
    this.pool = new Pool(() => {
      const node = cloneNode(template);
      layer.addChild(node);
      return { node, sprite: node.getComponent(Sprite) as Sprite, trail: null, toss: none, age: 0 };
    }, kept).fill(ready);
    assets.load('atlas', GameSceneData.isTimeTemple() ? jade : gold, (_error, loaded) => {
      this.faces = (loaded?.names ?? []).map((name) => loaded?.frame(name)).filter((face) => !!face);
    });
    assets.load('frame', 'res/ui/room/coin_trail', (_error, frame) => {
      this.light = frame;
    });
  }

  toss(toss: Toss): void {
    const coin = this.pool.take();
    coin.toss = toss;
    coin.age = -toss.delay;
    coin.node.opacity = 0;
    if (toss.shines && this.light) coin.trail ??= this.trailOf(this.light);
    this.flying.push(coin);
  }

  /** The trail lies below all coins. */
  private trailOf(frame: SpriteFrame): Trail {
    const node = new Node('light');
    node.active = false;
    this.layer.addChild(node, -1);
    return Object.assign(node.addComponent(Trail), { frame, width: 24, fade: 0.2 });
  }

  update(dt: number): void {
    const { flying } = this;
    let left = 0;
    for (const coin of flying) {
      coin.age += dt;
      if (this.move(coin)) flying[left++] = coin;
      else {
        if (coin.trail) coin.trail.node.active = false;
        this.pool.give(coin);
        this.landed(coin.toss);
      }
    }
    flying.length = left;
  }

  /** Moves a coin. Returns false when it has arrived. */
  private move({ node, sprite, trail, age, toss }: Coin): boolean {
    if (age < 0) return true;
    const left = hops + toss.wait + flight - age;
    if (left <= 0) return false;
    const { place, faces } = this;
    placeOfCoin(toss, age, place);
    node.setPosition(place.x, place.y);
    if (trail && toss.shines) {
      trail.node.setPosition(place.x, place.y);
      trail.node.active = true;
    }
    node.setScale(Math.min(1, 0.4 + (0.6 * age) / leap) * toss.size);
    node.opacity = toss.chair === null ? Math.min(1, left / flight) * 255 : 255;
    const face = faces[Math.floor(age / secondsPerFace + Math.abs(toss.hop.x)) % faces.length];
    if (face) sprite.frame = face;
    return true;
  }
}

const corner: Point = { x: 0, y: 0 };
const none: Toss = { from: corner, hop: corner, to: corner, delay: 0, wait: 0, chair: null, gain: 0, size: 1 };
