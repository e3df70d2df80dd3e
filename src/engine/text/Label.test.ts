/*
 * Checks how a label's text, overflow mode and font decide its node's size, and what reaches the
 * pen when it is drawn. A fake pen records quads for painted text and meshes for bitmap fonts, so
 * the tests can compare plain numbers. Unused paintings and the text scale outlive a single label,
 * which is why some tests watch the textures that are released.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Edges, Mesh, Pen } from '../draw/Pen';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { Node } from '../Node';
import { stage } from '../Stage';
import { BitmapFont } from './BitmapFont';
import { Label } from './Label';
import { setTextScale } from './TextPicture';

/** Remembers what was drawn. */
class Witness implements Pen {
  alpha = 1;
  quads: { frame: SpriteFrame; edges: number[] }[] = [];
  meshes: { mesh: Mesh; color: number }[] = [];
  quad(frame: SpriteFrame, edges: Edges): void {
    this.quads.push({ frame, edges: [...edges] });
  }
  mesh(mesh: Mesh, _world: unknown, color: number): void {
    this.meshes.push({ mesh, color });
  }
}

const digits = new Texture(null, 100, 20);
/**
 * Digit n lies at x = 10n in the texture, so the u values of 3 run from 0.3 to 0.4. The pictures
 * are all 10 by 20; only the advance varies.
 */
const fontWith = (advanceOf: (digit: string) => number) =>
  new BitmapFont(
    {
      size: 20,
      lineHeight: 20,
      atlas: { pages: [], frames: {} },
      glyphs: Object.fromEntries([...'0123456789'].map((digit) => [digit, { frame: digit, advance: advanceOf(digit) }])),
    },
    (name) => new SpriteFrame(name, digits, Number(name) * 10, 0, 10, 20, 10, 20),
  );
const font = fontWith(() => 10);

let canvas: Node;
let released: Texture[];
const release = Texture.release;

beforeEach(() => {
  canvas = new Node();
  stage.show('test', canvas);
  released = [];
  Texture.release = (texture) => void released.push(texture);
});
afterEach(() => {
  // The scene goes first, while the recorder is still in place, so that textures given up here
  // don't reach the real release.
  stage.scene?.destroy();
  Texture.release = release;
  setTextScale(1);
});

function label(values: Partial<Label>, width = 0, height = 0): Label {
  const node = new Node();
  // The size is set before the component exists, so the label takes it for one that other code has
  // given. `Object.assign` then runs the setters in the order of the keys.
  node.setSize(width, height);
  return Object.assign(node.addComponent(Label), values);
}

function draw(label: Label): Witness {
  const pen = new Witness();
  label.draw(pen);
  return pen;
}

const size = ({ node }: Label) => [node.width, node.height];

test('the node has the size of its text at once, even outside of the scene', () => {
  const text = label({ string: '恭喜' });
  expect(size(text)).toEqual([40, 25]);
  text.fontSize = 30;
  text.lineHeight = 30;
  text.string = '恭喜\n发财了';
  expect(size(text)).toEqual([90, 60]);
  text.string = '';
  expect(size(text)).toEqual([0, 30]);
});

test('a size that other code has set is kept, in whatever order the properties were set', () => {
  // With the string first, the mode is still 'none' and the node becomes 80 by 25. The label
  // doesn't count a size that it set itself, so 'clamp' brings back 50 by 30.
  for (const values of [{ string: '恭喜发财', overflow: 'clamp' } as const, { overflow: 'clamp', string: '恭喜发财' } as const]) {
    expect(size(label(values, 50, 30))).toEqual([50, 30]);
  }
});

test('the height follows the text and the width', () => {
  const text = label({ overflow: 'height', string: '恭喜发财' }, 40);
  expect(size(text)).toEqual([40, 50]);
  // A line holds 40 / 20 = 2 letters before this and 80 / 20 = 4 after, so nine letters need three
  // lines of 25.
  text.node.width = 80;
  expect(size(text)).toEqual([80, 25]);
  text.string = '恭喜发财恭喜发财恭';
  expect(size(text)).toEqual([80, 75]);
});

test('a text that is too long shrinks to fit, or is cut off', () => {
  for (const overflow of ['shrink', 'clamp'] as const) {
    const text = label({ string: '恭喜发财恭喜发财', overflow, align: 'center' }, 40, 30);
    canvas.addChild(text.node);
    expect(size(text)).toEqual([40, 30]);
    const [left = 0, bottom = 0, right = 0, top = 0] = draw(text).quads[0]?.edges ?? [];
    // The picture is slightly larger than the letters.
    expect([right + left, top + bottom].map(Math.abs).every((off) => off <= 1)).toBe(true);
    expect(right - left).toBeLessThan(50);
    expect(top - bottom).toBeLessThan(45);
  }
});

test('the font size stays the same while a number counts, even if some digits are narrower', () => {
  // At size 20, 2000 is 40 wide and has to shrink to 20 * 30 / 40 = 15. 1111 is only 24 wide and
  // would fit unshrunk, but it is measured as 0000.
  const text = label({ font: fontWith((digit) => (digit === '1' ? 6 : 10)), string: '2000', overflow: 'shrink' }, 30, 20);
  canvas.addChild(text.node);
  const height = () => {
    const [, bottom = 0, , , , top = 0] = draw(text).meshes[0]?.mesh.positions ?? [];
    return top - bottom;
  };
  const before = height();
  text.string = '1111';
  expect([before, height()]).toEqual([15, 15]);
});

test('a text is only painted after a change, and on the same texture if it fits', () => {
  const text = label({ string: '1234' });
  canvas.addChild(text.node);
  const texture = draw(text).quads[0]?.frame.texture as Texture;
  expect(texture.version).toBe(1);
  text.string = '1234';
  draw(text);
  expect(texture.version).toBe(1);
  text.string = '1235';
  text.node.color = 0xff0000;
  expect(draw(text).quads[0]?.frame.texture).toBe(texture);
  expect(texture.version).toBe(2);
  setTextScale(2);
  expect(draw(text).quads[0]?.frame).toMatchObject({ texture: expect.not.objectContaining({ width: texture.width }) });
  // The old texture has been idle since the draw at scale 2; a further change of scale has to
  // release it.
  setTextScale(1);
  expect(released).toContain(texture);
});

test('texts that look the same are painted once, and only the latest unused ones are kept', () => {
  const shown = (string: string) => {
    const text = label({ string });
    canvas.addChild(text.node);
    const texture = draw(text).quads[0]?.frame.texture as Texture;
    return { text, texture, version: texture.version };
  };
  const first = shown('恭喜');
  const second = shown('恭喜');
  expect(second).toMatchObject({ texture: first.texture, version: first.version });
  // Two labels share the painting now, so the first must leave it instead of painting over what
  // the second shows.
  first.text.string = '发财';
  expect(draw(first.text).quads[0]?.frame.texture).not.toBe(second.texture);
  second.text.node.destroy();
  const third = shown('恭喜');
  expect(third).toMatchObject({ texture: second.texture, version: second.version });
  third.text.node.destroy();
  // All 120 are shown before the first is destroyed. Each then joins the unused paintings, of
  // which 100 are kept, so the older one from `third` is pushed out.
  for (const { text } of Array.from({ length: 120 }, (_, i) => shown(`恭喜发财${i}`))) text.node.destroy();
  expect(released).toContain(third.texture);
});

test('no texture is too large for weak graphics cards', () => {
  setTextScale(3);
  // The text is about 8010 wide, so scale 3 would need some 24000 pixels. The scale drops to about
  // 4094 / 8010 = 0.51, while the quad keeps its width in design units.
  const text = label({ string: '恭'.repeat(400) });
  canvas.addChild(text.node);
  const { frame, edges } = draw(text).quads[0] as Witness['quads'][0];
  expect(frame.texture.width).toBeLessThanOrEqual(4096);
  expect((edges[2] as number) - (edges[0] as number)).toBeCloseTo(8010, -1);
});

test('a bitmap font that is loaded late changes the text’s look and size', () => {
  const text = label({ string: '12a3', fontSize: 40 });
  canvas.addChild(text.node);
  text.node.color = 0x00ff00;
  draw(text);
  text.font = font;
  // The font has no "a", which therefore takes no room: three digits of 10 * 40 / 20 = 20 make 60.
  expect(size(text)).toEqual([60, 40]);
  const { quads, meshes } = draw(text);
  expect([quads.length, meshes.length]).toEqual([0, 1]);
  const { mesh, color } = meshes[0] as Witness['meshes'][0];
  expect(color).toBe(0x00ff00);
  expect([...mesh.positions.slice(0, 8)]).toEqual([-30, -20, -10, -20, -10, 20, -30, 20]);
  expect([...mesh.uvs.slice(0, 4)].map((u) => Math.round(u * 100))).toEqual([10, 100, 20, 100]);
  expect(mesh.cornerCount).toBe(12);
  expect(draw(text).meshes[0]?.mesh).toBe(mesh);
  text.font = null;
  expect(draw(text).quads).toHaveLength(1);
});

test('a bitmap text is cut off at its node’s edges, and can have a colour for each corner', () => {
  const text = label({ font, string: '123', overflow: 'clamp', corners: [0x0000ff, 0x0000ff, 0xffffff, 0xffffff] }, 15, 20);
  canvas.addChild(text.node);
  const { mesh } = draw(text).meshes[0] as Witness['meshes'][0];
  // The second digit is cut in half at the right edge, 7.5, and the third would start at 12.5, so
  // it is left out. The array has room for all three, hence the limit by `cornerCount`.
  expect([...mesh.positions.subarray(0, (mesh.cornerCount ?? 0) * 2).filter((_, i) => i % 2 === 0)]).toEqual([
    -7.5, 2.5, 2.5, -7.5, 2.5, 7.5, 7.5, 2.5,
  ]);
  expect([...(mesh.colors ?? [])].slice(0, 4)).toEqual([0xffff0000, 0xffff0000, 0xffffffff, 0xffffffff]);
});
