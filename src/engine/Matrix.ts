/** Converts points from one space to another: x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export class Matrix {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  /** From a position, an angle (in degrees, anticlockwise) and scales. */
  compose(x: number, y: number, angle: number, scaleX: number, scaleY: number): this {
    if (angle === 0) {
      this.a = scaleX;
      this.b = 0;
      this.c = 0;
      this.d = scaleY;
    } else {
      const turn = (angle * Math.PI) / 180;
      const cos = Math.cos(turn);
      const sin = Math.sin(turn);
      this.a = cos * scaleX;
      this.b = sin * scaleX;
      this.c = -sin * scaleY;
      this.d = cos * scaleY;
    }
    this.tx = x;
    this.ty = y;
    return this;
  }

  /** Applies `inner` first, then `outer`. The result may be written to `inner` itself. */
  multiply(outer: Matrix, inner: Matrix): this {
    const { a, b, c, d, tx, ty } = inner;
    this.a = outer.a * a + outer.c * b;
    this.b = outer.b * a + outer.d * b;
    this.c = outer.a * c + outer.c * d;
    this.d = outer.b * c + outer.d * d;
    this.tx = outer.a * tx + outer.c * ty + outer.tx;
    this.ty = outer.b * tx + outer.d * ty + outer.ty;
    return this;
  }

  apply(x: number, y: number): Point {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  /** Converts back. In a space that is scaled to nothing, every point becomes the origin. */
  applyInverse(x: number, y: number): Point {
    const size = this.a * this.d - this.b * this.c;
    if (size === 0) return { x: 0, y: 0 };
    const dx = x - this.tx;
    const dy = y - this.ty;
    return { x: (this.d * dx - this.c * dy) / size, y: (this.a * dy - this.b * dx) / size };
  }
}

export interface Point {
  x: number;
  y: number;
}
