/*
 * Sends a picture turned by 180 degrees through an echo pen, once per blend, and checks what
 * reaches the pen behind it.
 */
import { expect, test } from 'vitest';
import { Matrix } from '../Matrix';
import { EchoPen } from './Echo';
import type { Blend, Pen } from './Pen';
import { whiteFrame } from './SpriteFrame';

test('a shadow falls the same way however its picture is turned, and what shines has none', () => {
  const drawn: object[] = [];
  const pen: Pen = {
    alpha: 1,
    quad: (_frame, _left, _bottom, _right, _top, { a, tx, ty }, color, blend) =>
      void drawn.push({ a, tx, ty, color, blend, alpha: pen.alpha }),
    mesh: () => {},
  };
  const echoes = new EchoPen(pen);
  echoes.begin({ x: 5, y: -9, color: 0x123456, alpha: 0.5, blend: 'normal' }, 0.5);
  for (const blend of ['normal', 'add'] as Blend[]) {
    echoes.quad(whiteFrame, 0, 0, 1, 1, new Matrix().compose(100, 200, 180, 1, 1), 0xffffff, blend);
  }
  // The offset ignores the rotation: 100 + 5 and 200 - 9. The alphas multiply, 0.5 * 0.5, and the
  // 'add' picture leaves no entry.
  expect(drawn).toEqual([{ a: -1, tx: 105, ty: 191, color: 0x123456, blend: 'normal', alpha: 0.25 }]);
});
