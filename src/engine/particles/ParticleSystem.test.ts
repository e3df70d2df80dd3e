/*
 * Plays effects and trails in a real scene with fixed time steps, then looks at the number of
 * living particles or at the mesh that `draw` hands to a `TestPen`. `start` builds a system with a
 * picture of 20 by 10, `play` advances the loop at 60 steps per second, and `mesh` draws once
 * without advancing time. Each test gets a new scene, which is destroyed afterwards.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import { TestPen } from '../testing/testSkeleton';
import type { ParticleSettings } from './ParticleSettings';
import { ParticleSystem } from './ParticleSystem';
import { Trail } from './Trail';

beforeEach(() => void stage.show('test', new Node()));
afterEach(() => stage.scene?.destroy());

function start(settings: ParticleSettings): ParticleSystem {
  const system = new Node().addComponent(ParticleSystem);
  system.frame = SpriteFrame.whole(new Texture(null, 20, 10));
  system.settings = settings;
  stage.scene?.addChild(system.node);
  return system;
}

function play(seconds: number): void {
  for (let i = 0; i < Math.round(seconds * 60); i++) loop.step(1 / 60);
}

/**
 * Returns undefined if nothing was drawn, which is how the tests recognise an empty effect.
 */
function mesh(drawable: ParticleSystem | Trail) {
  const pen = new TestPen();
  drawable.draw(pen);
  return pen.meshes[0]?.mesh;
}

test('a steady effect has as many particles as its rate times their lifetime, and ends after stop', () => {
  const bubbles = start({ rate: 50, life: 1, startSize: 5 });
  play(3);
  expect(Math.abs(bubbles.alive - 50)).toBeLessThanOrEqual(1);
  bubbles.stop();
  play(0.5);
  // Only particles younger than half a second at the stop are left: 50 * 0.5 = 25.
  expect(Math.abs(bubbles.alive - 25)).toBeLessThanOrEqual(1);
  play(0.6);
  expect([bubbles.alive, mesh(bubbles), bubbles.isValid]).toEqual([0, undefined, true]);
  bubbles.restart();
  play(0.5);
  expect(bubbles.alive).toBeGreaterThan(20);
});

test('a burst starts all particles at once, also after a restart, and removes its node at the end if it should', () => {
  const sparks = start({ burst: 8, life: [0.5, 1], startSize: 5 });
  sparks.removeWhenDone = true;
  play(0.1);
  expect(sparks.alive).toBe(8);
  play(0.3);
  // The first 8 particles are about 0.4 seconds old and still alive here, so the count below would
  // be 16 if `restart` kept them.
  sparks.restart();
  play(0.1);
  expect(sparks.alive).toBe(8);
  play(1);
  expect(sparks.node.isValid).toBe(false);
});

test('a particle flies, falls, rotates, grows and fades', () => {
  const one = start({
    burst: 1,
    life: 2,
    startSize: 20,
    endSize: 60,
    startColor: 0xff0000,
    endColor: 0x0000ff,
    endAlpha: 0,
    angle: 90,
    speed: 100,
    gravity: [0, -100],
    spin: 90,
  });
  // Lets the particle out at age 0. The 1000 steps that follow then bring it to one second, half
  // of its life.
  loop.step(0);
  for (let i = 0; i < 1000; i++) loop.step(0.001);
  const { positions, colors } = mesh(one) ?? {};
  // After half of its life, it is 40 wide and 20 high, lies on its side, and is 50 above the start.
  expect(Array.from(positions?.subarray(0, 8) ?? [], Math.round)).toEqual([10, 30, 10, 70, -10, 70, -10, 30]);
  // Halfway, alpha, blue and red are each 127.5, which is cut to 0x7f. Green stays 0.
  expect(colors?.[0]).toBe(0x7f7f007f);
});

test.each([
  { free: false, x: 200 },
  { free: true, x: 100 },
])('after its node has moved, an effect with free = $free has its old particles at $x', ({ free, x }) => {
  const smoke = start({ burst: 1, life: 5, startSize: 10, free });
  smoke.node.x = 100;
  loop.step(0.1);
  smoke.node.x = 200;
  const [left = 0] = mesh(smoke)?.positions ?? [];
  // `left` is the lower left corner's x, half the width of 10 from the centre. Only positions in
  // the node's space still need the node's x.
  expect(left + 5 + (free ? 0 : smoke.node.x)).toBe(x);
});

test('a trail follows the way of its node, gets thinner, and disappears when the node rests', () => {
  const rocket = new Node();
  const trail = rocket.addComponent(Trail);
  trail.fade = 0.5;
  trail.width = 20;
  stage.scene?.addChild(rocket);
  for (let i = 0; i < 120; i++) {
    rocket.x = i * 10;
    loop.step(1 / 60);
  }
  const { positions = [], cornerCount = 0, colors = [] } = mesh(trail) ?? {};
  // Each point of the trail has two corners, and 0.5 seconds at 60 steps per second leave about 30
  // points.
  expect(Math.abs(cornerCount / 2 - 30)).toBeLessThanOrEqual(1);
  const at = (corner: number) => [positions[corner * 2], positions[corner * 2 + 1]];
  // The newest pair lies at the node's last x, 119 * 10, with half the width on either side.
  expect([at(cornerCount - 2), at(cornerCount - 1)]).toEqual([
    [1190, 10],
    [1190, -10],
  ]);
  expect(Math.abs(at(0)[1] ?? 9)).toBeLessThan(1);
  expect((colors[0] ?? 0) >>> 24).toBeLessThan((colors[20] ?? 0) >>> 24);
  play(0.6);
  expect(mesh(trail)).toBeUndefined();
});
