import { Emitter } from './Emitter';
import { Matrix, type Point } from './Matrix';

/**
 * Grows with each movement of any node. If it hasn't changed, all known places in the scene are still right, and no parents need to be
 * checked.
 */
let moves = 0;
let worldChanges = 0;

/** The name of an event of a node: a touch, something that a control tells, `children`, or `area` (its size or its anchor has changed). */
export type NodeEvent = string;

/** What has changed about a node since it was last drawn: nothing, something below it, or the node itself and with it everything below. */
export const Altered = { nothing: 0, below: 1, itself: 2 } as const;

/** Where a node lies in its parent's space and in the scene: position, angle, scale, size and anchor. */
export abstract class Place {
  // Each frame reads these of hundreds of nodes. They come first, so that they lie close together in memory.
  protected around: Place | null = null;
  /** One of `Altered`; the renderer resets it. */
  altered: number = Altered.itself;
  private moved = true;
  /** The value of `moves` when `toScene` was last checked. */
  private knownAt = -1;
  /** Identifies a value of `toScene`. No number is used twice; 0 means that there is no value yet. */
  private version = 0;
  private parentVersion = -1;
  private readonly toScene = new Matrix();

  private px = 0;
  private py = 0;
  private turn = 0;
  private sx = 1;
  private sy = 1;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;

  /** Listeners added by code; they end with the node. */
  readonly events = new Emitter<NodeEvent>();

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    this.px = value;
    this.move();
  }
  get y(): number {
    return this.py;
  }
  set y(value: number) {
    this.py = value;
    this.move();
  }
  setPosition(x: number, y: number): void {
    this.px = x;
    this.py = y;
    this.move();
  }
  get position(): Point {
    return { x: this.px, y: this.py };
  }
  set position(value: Point) {
    this.setPosition(value.x, value.y);
  }

  /** Anticlockwise. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    this.turn = value;
    this.move();
  }
  /** Clockwise. */
  get rotation(): number {
    return -this.turn;
  }
  set rotation(value: number) {
    this.angle = -value;
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    this.sx = value;
    this.move();
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    this.sy = value;
    this.move();
  }
  /** Sets both scales. Reading it gives the horizontal one. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.setScale(value);
  }
  setScale(x: number, y = x): void {
    this.sx = x;
    this.sy = y;
    this.move();
  }

  /** Sets everything at once, for nodes that move in every frame. */
  pose(x: number, y: number, angle: number, scaleX: number, scaleY: number): void {
    this.px = x;
    this.py = y;
    this.turn = angle;
    this.sx = scaleX;
    this.sy = scaleY;
    this.move();
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }
  setSize(width: number, height: number): void {
    // `Object.is`, because a size may be NaN: that, too, is reported only once.
    if (Object.is(width, this.w) && Object.is(height, this.h)) return;
    this.w = width;
    this.h = height;
    this.alter();
    this.events.emit('area');
  }

  /** Where the node's origin lies in its own picture and touch area, from the lower left (0, 0) to the upper right (1, 1). */
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.ay);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    this.setAnchor(this.ax, value);
  }
  setAnchor(x: number, y = x): void {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    this.alter();
    this.events.emit('area');
  }

  /** Converts from this node's space to the scene's. Don't change it. */
  get world(): Matrix {
    if (this.knownAt === moves) return this.toScene;
    if (this.around) void this.around.world;
    return this.refreshWorld();
  }

  /** Like `world`, but only correct if the parent's is up to date. This is so when all nodes are visited from the root downwards. */
  refreshWorld(): Matrix {
    const parent = this.around;
    const version = parent ? parent.version : 0;
    if (this.moved || version !== this.parentVersion) {
      this.toScene.compose(this.px, this.py, this.turn, this.sx, this.sy);
      if (parent) this.toScene.multiply(parent.toScene, this.toScene);
      this.moved = false;
      this.parentVersion = version;
      this.version = ++worldChanges;
    }
    this.knownAt = moves;
    return this.toScene;
  }

  /** Must be called after each change of the node's place or parent. */
  protected move(): void {
    this.moved = true;
    moves++;
    this.alter();
  }

  /** Must be called after each change of the node's look. Otherwise, the screen keeps showing the old one. */
  alter(): void {
    if (this.altered === Altered.itself) return;
    this.altered = Altered.itself;
    this.around?.alterBelow();
  }

  protected alterBelow(): void {
    for (let place: Place | null = this; place && place.altered === Altered.nothing; place = place.around) place.altered = Altered.below;
  }

  /** Differs whenever the node's place in the scene has changed. */
  get worldVersion(): number {
    void this.world;
    return this.version;
  }

  /** The place of the node's origin in the scene. */
  get worldPosition(): Point {
    const { tx, ty } = this.world;
    return { x: tx, y: ty };
  }

  /** From this node's space to the scene's. */
  convertToWorldSpace(point: Point): Point {
    return this.world.apply(point.x, point.y);
  }

  /** From the scene's space to this node's. */
  convertToNodeSpace(point: Point): Point {
    return this.world.applyInverse(point.x, point.y);
  }
}
