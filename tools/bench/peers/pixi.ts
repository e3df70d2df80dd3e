/*
 * Draws the same sea with only Pixi's renderer. Sprites are made once and paired with their
 * bodies; step then moves, copies, tests for collisions, renders and requests itself again.
 */
import { Application, Sprite, Texture } from 'pixi.js';
import { type Body, bullets, coins, collide, dotCanvas, FRAMES, fish, fishCanvas, H, move, shadow, still, W } from './scene';

const app = new Application();
// Pixi's own ticker stays off, so that a frame is rendered only by step.
await app.init({ width: W, height: H, background: '#0a3a6a', preference: 'webgl', autoStart: false });
document.body.appendChild(app.canvas);
const frames = Array.from({ length: FRAMES }, (_, i) => Texture.from(fishCanvas(i)));
const make = (list: Body[], tex: Texture) =>
  list.map((b) => {
    const s = new Sprite(tex);
    // Centres the picture on the body, as Phaser does by default; Pixi would otherwise place its
    // top left corner there.
    s.anchor.set(0.5);
    app.stage.addChild(s);
    return [b, s] as const;
  });
const dot = Texture.from(dotCanvas('#fff', 10));
for (const [o, s] of make(still, dot)) s.position.set(o.x, o.y);
/**
 * Made before the fish, so they lie beneath them, and in the same order, so index i is the same
 * fish in both lists.
 */
const shadows = make(fish, frames[0]!).map(([, s]) => s);
for (const s of shadows) Object.assign(s, { tint: shadow.color, alpha: shadow.alpha });
const f = make(fish, frames[0]!),
  b = make(bullets, dot),
  c = make(coins, Texture.from(dotCanvas('#fd0', 12)));
function step() {
  f.forEach(([o, s], i) => {
    move(o);
    s.position.set(o.x, o.y);
    s.rotation = o.a;
    s.texture = frames[o.frame | 0]!;
    const below = shadows[i]!;
    below.position.set(o.x + shadow.x, o.y + shadow.y);
    below.rotation = o.a;
    below.texture = s.texture;
  });
  for (const l of [b, c])
    for (const [o, s] of l) {
      move(o);
      s.position.set(o.x, o.y);
      s.rotation = o.a;
    }
  collide();
  app.render();
  requestAnimationFrame(step);
}
requestAnimationFrame(step);
