import { type Corners, shade } from './corners';
import { Drawable } from './Drawable';
import { fillMesh } from './fill';
import type { Area } from './MeshBuilder';
import { type Blend, between, type Mesh, type Pen } from './Pen';
import type { SpriteFrame } from './SpriteFrame';
import { slicedMesh, tiledMesh } from './sliced';

export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filled';
export type FillType = 'horizontal' | 'vertical' | 'radial';

type Borders = [left: number, top: number, right: number, bottom: number];

const noBorders: Borders = [0, 0, 0, 0];
const middle: [number, number] = [0.5, 0.5];

/** Everything that the corners of a sliced, tiled or filled sprite depend on. */
type Cut = Pick<Sprite, 'frame' | 'type' | 'borders' | 'corners' | 'fillType' | 'fillStart' | 'fillRange' | 'fillCenter'> & Area;

/** Shows a picture in its node's area. */
export class Sprite extends Drawable {
  private picture: SpriteFrame | null = null;
  private trim = false;
  private way: Blend = 'normal';
  private pale = false;
  private form: SpriteType = 'simple';
  private shades: Corners | null = null;
  private edges = noBorders;
  fillType: FillType = 'horizontal';
  /**
   * For the type 'filled': where the visible part begins, and how long it is, as parts of the whole (0 to 1). A negative length goes
   * backwards.
   */
  fillStart = 0;
  fillRange = 1;
  /** For the fill type 'radial': the centre, from the picture's lower left (0, 0) to its upper right (1, 1). */
  fillCenter: [number, number] = middle;

  private custom = false;
  private made: { from: Cut; mesh: Mesh | null } | null = null;

  get frame(): SpriteFrame | null {
    return this.picture;
  }
  /** The node takes the picture's size, unless `customSize` is set. */
  set frame(frame: SpriteFrame | null) {
    if (frame === this.picture) return;
    this.picture = frame;
    this.fit();
  }

  /** If true, the node keeps its size whatever picture is shown. */
  get customSize(): boolean {
    return this.custom;
  }
  set customSize(value: boolean) {
    this.custom = value;
    this.fit();
  }

  /** If true, the node's area is the visible part of the picture alone; if false, the picture's transparent edges belong to it. */
  get trimmed(): boolean {
    return this.trim;
  }
  set trimmed(value: boolean) {
    this.trim = value;
    this.fit();
  }

  get type(): SpriteType {
    return this.form;
  }
  set type(value: SpriteType) {
    this.form = value;
    this.alter();
  }

  /** For the type 'sliced': the widths of the edges that don't stretch, in the picture's units. */
  get borders(): Borders {
    return this.edges;
  }
  set borders(value: Borders) {
    this.edges = value;
    this.alter();
  }

  get blend(): Blend {
    return this.way;
  }
  set blend(value: Blend) {
    this.way = value;
    this.alter();
  }

  /** Whether the picture is drawn without colour, as for things that can't be used. */
  get grey(): boolean {
    return this.pale;
  }
  set grey(value: boolean) {
    this.pale = value;
    this.alter();
  }

  /** One colour for each corner, used instead of the node's colour. */
  get corners(): Corners | null {
    return this.shades;
  }
  set corners(value: Corners | null) {
    this.shades = value;
    this.alter();
  }

  override onLoad(): void {
    this.fit();
  }

  draw(pen: Pen): void {
    const { picture: frame, node, type } = this;
    // The fields of a filled sprite change often and have no setters, so it is drawn in every frame.
    if (type === 'filled') this.alter();
    if (!frame) return;
    let { width, height } = node;
    let left = -node.anchorX * width;
    let bottom = -node.anchorY * height;
    if (!this.trim && (type === 'simple' || type === 'filled')) {
      const sx = width / frame.fullWidth;
      const sy = height / frame.fullHeight;
      left += frame.left * sx;
      bottom += (frame.fullHeight - frame.top - frame.height) * sy;
      width = frame.width * sx;
      height = frame.height * sy;
    }
    if (type === 'simple' && !this.corners) {
      pen.quad(frame, between(left, bottom, left + width, bottom + height), node.world, node.color, this.blend, this.grey);
      return;
    }
    const mesh = this.mesh(frame, left, bottom, width, height);
    if (mesh) pen.mesh(mesh, node.world, this.corners ? 0xffffff : node.color, this.blend, this.grey);
  }

  private fit(): void {
    this.alter();
    const frame = this.picture;
    if (!frame || this.custom || !this.node) return;
    if (this.trim) this.node.setSize(frame.width, frame.height);
    else this.node.setSize(frame.fullWidth, frame.fullHeight);
  }

  private mesh(frame: SpriteFrame, left: number, bottom: number, width: number, height: number): Mesh | null {
    const { type, borders, corners, fillType, fillStart, fillRange, fillCenter } = this;
    const from = this.made?.from;
    const same =
      from &&
      from.frame === frame &&
      from.type === type &&
      from.left === left &&
      from.bottom === bottom &&
      from.width === width &&
      from.height === height &&
      from.borders === borders &&
      from.corners === corners &&
      from.fillType === fillType &&
      from.fillStart === fillStart &&
      from.fillRange === fillRange &&
      from.fillCenter === fillCenter;
    if (this.made && same) return this.made.mesh;
    const cut = { frame, type, borders, corners, fillType, fillStart, fillRange, fillCenter, left, bottom, width, height };
    let mesh: Mesh | null;
    if (type === 'tiled') mesh = tiledMesh(frame, cut);
    else if (type === 'filled') mesh = fillMesh(frame, cut, cut);
    else mesh = slicedMesh(frame, cut, type === 'sliced' ? borders : noBorders);
    if (mesh && corners) shade(mesh, cut, corners);
    this.made = { from: cut, mesh };
    return mesh;
  }
}
