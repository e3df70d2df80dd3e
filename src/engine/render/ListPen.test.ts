/*
 * Checks the rectangles that ListPen writes into `floats`, with a fake Card that only knows how to
 * find a texture's place. A rectangle takes 24 numbers, six for each of its four corners, which
 * begin with x and y and have the colour in fifth place. The last test looks at `canRepeat`
 * instead.
 */
import { expect, test } from 'vitest';
import { MeshBuilder } from '../draw/MeshBuilder';
import { between } from '../draw/Pen';
import { SpriteFrame, whiteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { Matrix } from '../Matrix';
import type { Card } from './Card';
import { ListPen } from './ListPen';

/** The area that the two triangles of each rectangle cover. */
function coveredBy({ floats, length }: ListPen): number {
  const triangle = (...corners: number[]) => {
    const [ax = 0, ay = 0, bx = 0, by = 0, cx = 0, cy = 0] = corners.flatMap((at) => [floats[at] as number, floats[at + 1] as number]);
    // Half the cross product of two sides. Without `abs`, triangles that turn in opposite
    // directions would cancel each other out.
    return Math.abs((bx - ax) * (cy - ay) - (cx - ax) * (by - ay)) / 2;
  };
  let area = 0;
  for (let at = 0; at < length; at += 24) area += triangle(at, at + 6, at + 12) + triangle(at, at + 12, at + 18);
  return area;
}

const penOn = () => {
  const known = { surface: { stamp: 0, place: 0 }, u: 0, v: 0, width: 1, height: 1 };
  const pen = new ListPen({ second: 0, find: () => known } as unknown as Card, 16);
  pen.begin();
  return pen;
};

// A polygon splits into two triangles fewer than it has corners, so odd numbers leave one triangle
// without a partner in its own polygon.
test.each([3, 4, 5, 6, 7])('two polygons with %i corners each are drawn completely', (corners) => {
  const mesh = new MeshBuilder();
  for (const x of [0, 10]) {
    const angles = Array.from({ length: corners }, (_, i) => (i / corners) * Math.PI * 2);
    mesh.polygon(angles.map((angle) => mesh.corner(x + Math.cos(angle), Math.sin(angle), 0, 0)));
  }
  const pen = penOn();
  pen.mesh(mesh.build(whiteFrame.texture), new Matrix(), 0xffffff);
  pen.close();
  // Two polygons with radius 1 cover n · sin(2π / n): for four corners, 4 · 1, which is two
  // squares of area 2.
  expect(coveredBy(pen)).toBeCloseTo(corners * Math.sin((Math.PI * 2) / corners), 4);
});

test('a shadow lies behind its picture even if that is rotated, a flash lies in front, and pictures made of light have neither', () => {
  const pen = penOn();
  const turned = new Matrix().compose(100, 200, 180, 1, 1);
  pen.quad(whiteFrame, between(0, 0, 1, 1), new Matrix(), 0xffffff);
  pen.alpha = 0.5;
  pen.quad(whiteFrame, between(0, 0, 1, 1), turned, 0xff0000);
  pen.quad(whiteFrame, between(0, 0, 1, 1), turned, 0xff0000, 'add');
  // The shadow is moved along the scene's axes: 100 + 5 gives 105, although the picture is turned
  // by 180 degrees.
  pen.echo(2, { x: 5, y: -9, color: 0x123456, alpha: 0.5, blend: 'normal' }, true);
  pen.echo(2, { x: 0, y: 0, color: 0xffffff, alpha: 1, blend: 'add' }, false);
  pen.close();
  const colors = new Uint32Array(pen.floats.buffer);
  const seen = Array.from({ length: pen.count }, (_, i) => {
    // The digits are alpha, blue, green and red. The shadow's alpha is 0.5 · 0.5 · 255, cut to 63,
    // or 3f. Echoes of light keep their rectangle, but with colour 0.
    const color = colors[i * 24 + 4] as number;
    return color === 0 ? 'nothing' : [Math.round(pen.floats[i * 24] as number), color.toString(16)];
  });
  expect(seen).toEqual([[0, 'ffffffff'], [105, '3f563412'], 'nothing', [100, '7f0000ff'], [100, '7f0000ff'], [100, '7fffffff'], 'nothing']);
});

test('if a frame needs more textures than one run can use, everything after that is drawn again', () => {
  const surfaces = new Map<Texture, object>();
  // Like the real Card, this returns the same object for a texture in every frame.
  const find = (texture: Texture) => {
    const known = surfaces.get(texture) ?? { surface: { stamp: 0, place: 0 }, u: 0, v: 0, width: 1, height: 1 };
    surfaces.set(texture, known);
    return known;
  };
  const pen = new ListPen({ second: 0, find } as unknown as Card, 2);
  const frames = [1, 2, 3].map((size) => SpriteFrame.whole(new Texture(null, size, size)));
  const draw = (count: number) => {
    pen.begin();
    return frames.slice(0, count).map((frame) => {
      pen.quad(frame, between(0, 0, 1, 1), new Matrix(), 0xffffff);
      return pen.canRepeat;
    });
  };
  // Two textures just fit into a run. The third one ends `canRepeat`, and the next `begin` must
  // bring it back.
  expect([draw(2), draw(3), draw(2), draw(2)]).toEqual([
    [true, true],
    [true, true, false],
    [true, true],
    [true, true],
  ]);
});
