/*
 * Draws the shared sea with Phaser as a yardstick for the game's room. The scene builds its
 * textures and images once; each update then moves the bodies, copies their state to the images
 * and tests for collisions.
 */
import * as Phaser from 'phaser';
import { type Body, bullets, coins, collide, dotCanvas, FRAMES, fish, fishCanvas, H, move, shadow, still, W } from './scene';

let shadows: any[], f: any[], rest: any[];
new Phaser.Game({
  type: Phaser.WEBGL,
  width: W,
  height: H,
  backgroundColor: '#0a3a6a',
  parent: document.body,
  audio: { noAudio: true },
  banner: false,
  scene: {
    create(this: Phaser.Scene) {
      for (let i = 0; i < FRAMES; i++) this.textures.addCanvas('f' + i, fishCanvas(i));
      this.textures.addCanvas('b', dotCanvas('#fff', 10));
      this.textures.addCanvas('c', dotCanvas('#fd0', 12));
      // Images are drawn in the order they are added, so the shadows must be made between the
      // still pictures and the fish.
      const make = (list: Body[], key: string) => list.map((b) => [b, this.add.image(b.x, b.y, key)]);
      make(still, 'b');
      shadows = fish.map((b) => this.add.image(b.x, b.y, 'f0').setTint(shadow.color).setAlpha(shadow.alpha));
      f = make(fish, 'f0');
      rest = [...make(bullets, 'b'), ...make(coins, 'c')];
    },
    update() {
      f.forEach(([o, s], i) => {
        move(o);
        s.setPosition(o.x, o.y);
        s.rotation = o.a;
        // move keeps frame below 12, so cutting off the fraction gives f0 to f11: 11.9 shows f11.
        s.setTexture('f' + (o.frame | 0));
        const below = shadows[i];
        below.setPosition(o.x + shadow.x, o.y + shadow.y);
        below.rotation = o.a;
        below.setTexture('f' + (o.frame | 0));
      });
      for (const [o, s] of rest) {
        move(o);
        s.setPosition(o.x, o.y);
        s.rotation = o.a;
      }
      collide();
    },
  },
});
