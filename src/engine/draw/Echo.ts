import { Matrix } from '../Matrix';
import type { Blend, Mesh, Pen } from './Pen';
import type { SpriteFrame } from './SpriteFrame';

/** A picture shown once more in one colour: its shadow, or a flash of light on it. Many drawables may share one. */
export interface Echo {
  /** From the picture, on the screen: however that is turned. */
  x: number;
  y: number;
  color: number;
  /** 0 to 1. */
  alpha: number;
  blend: Blend;
}

/** Passes on to another pen what it is to show once more. */
export class EchoPen implements Pen {
  alpha = 1;
  private echo: Echo | null = null;
  private readonly place = new Matrix();

  constructor(private readonly pen: Pen) {}

  /** For all that is drawn until the next call. */
  begin(echo: Echo, alpha: number): void {
    this.echo = echo;
    this.alpha = alpha * echo.alpha;
  }

  quad(frame: SpriteFrame, left: number, bottom: number, right: number, top: number, world: Matrix, _color: number, blend?: Blend): void {
    const { pen, echo } = this;
    if (!echo || blend === 'add') return;
    pen.alpha = this.alpha;
    pen.quad(frame, left, bottom, right, top, this.moved(world, echo), echo.color, echo.blend);
  }

  /** What only shines has no shadow and needs no flash. */
  mesh(mesh: Mesh, world: Matrix, _color: number, blend?: Blend): void {
    const { pen, echo } = this;
    if (!echo || blend === 'add') return;
    pen.alpha = this.alpha;
    pen.mesh(mesh, this.moved(world, echo), echo.color, echo.blend);
  }

  private moved(world: Matrix, { x, y }: Echo): Matrix {
    const { place } = this;
    place.a = world.a;
    place.b = world.b;
    place.c = world.c;
    place.d = world.d;
    place.tx = world.tx + x;
    place.ty = world.ty + y;
    return place;
  }
}
