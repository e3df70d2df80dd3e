/*
 * Assembles the drawings into a tree of limbs and prepares the showers of chips and coins. `on`
 * names the limb that carries another, so whatever moves the body also moves shell, neck and legs,
 * while `at` is a place in the whole figure and not relative to that limb. A greater `depth` lies
 * further in front: far legs at 0, the snake at about 2.5, the shell at 6, flying pieces at 20 and
 * 21. Chains, lock, light, ring and flash start with alpha 0 until a move shows them. The light is
 * stored at half size and doubled by its `scale`, which gives the drawn size again.
 */
import { resized } from '../../draw';
import { coin } from '../coin';
import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring } from '../flashes';
import { shower } from '../shower';
import { belly, coil, collar, neck, pillar, serpentHigh, serpentLow, tail } from './body';
import { beard, brows, eyes, head, jaw, muzzle, snakeEye, snakeHead, snakeJaw, tongue } from './head';
import { chains, glowing, lock, mountain, rock, shell, splinter } from './shell';

/**
 * The place of the drawing's (0,0) for all parts of the face. It has to agree with the head, whose
 * joint is the point (-22,30) of its drawing and sits at (268,-32): 268 + 22 = 290 and -32 - 30 =
 * -62. If the head is moved, this and the beard must follow.
 */
const face = { on: 'head', at: [290, -62] } as const;

/** Pieces of stone and crystal that a blow knocks off, and those that fly when the tortoise frees itself, and the gold that it pays. */
const chips = {
  things: [cut(rock, [0, 0]), cut(splinter, [0, 0])],
  count: 12,
  wide: 300,
  flight: 0.85,
  up: 240,
  aside: 380,
  down: 300,
  depth: 20,
};
/**
 * For `jipo`, where the blow falls at time 0. The last chips start at 0.1 and fly for 0.85, so
 * they are gone at 0.95, within the move's duration of 1.
 */
export const chipped = shower('chip', { ...chips, from: [-20, -60], start: 0, end: 0.1 });
/**
 * Starts with the burst of `jiefeng` at 1.5. It shares the name `chip`, the things and the count
 * with `chipped`, and only the limbs of `chipped` are added below, so these settings must stay the
 * same for both.
 */
export const freed = shower('chip', { ...chips, from: [-20, -60], start: 1.5, end: 1.65 });
/**
 * Used by `jisuan` and `die`, which both hit the ground at about 1.28. The last coins start at 2.3
 * and land by 3.3, before either move ends.
 */
export const payout = shower('coin', {
  things: [coin],
  count: 26,
  from: [-30, -100],
  wide: 260,
  start: 1.3,
  end: 2.3,
  flight: 1,
  up: 300,
  aside: 420,
  down: 380,
  depth: 21,
  seed: 4,
});

/** All parts of the black tortoise, which looks to the right, and of the snake that lives on its back. */
export const tortoiseParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  body: { on: 'whole', at: [-30, 40] },
  foreFar: { on: 'body', at: [138, 96], like: 'foreNear', depth: 0 },
  hindFar: { on: 'body', at: [-100, 96], like: 'foreNear', depth: 0 },
  tail: { on: 'body', at: [-226, 84], picture: cut(tail, [0, 0]), depth: 0.5 },
  serpent: { on: 'body', at: [-186, -84], picture: cut(serpentLow, [0, 0]), depth: 2.4 },
  serpentHigh: { on: 'serpent', at: [-222, -262], picture: cut(serpentHigh, [0, 0]), depth: 2.3 },
  collar: { on: 'serpentHigh', at: [-220, -264], picture: cut(collar, [0, 0]), depth: 2.45 },
  snakeHead: { on: 'serpentHigh', at: [-108, -346], picture: cut(snakeHead, [0, 0]), depth: 2.7 },
  snakeJaw: { on: 'snakeHead', at: [-106, -346], picture: cut(snakeJaw, [2, 0]), depth: 2.6 },
  tongue: { on: 'snakeHead', at: [-12, -336], picture: cut(tongue, [0, 0]), depth: 2.5 },
  snakeEye: { on: 'snakeHead', at: [-108, -346], picture: cut(snakeEye, [0, 0]), depth: 2.8 },
  mountain: { on: 'body', at: [-30, 0], picture: cut(mountain, [0, 0]), depth: 2 },
  belly: { on: 'body', at: [-30, 60], picture: cut(belly, [0, 0]), depth: 2.5 },
  neck: { on: 'body', at: [160, 22], angle: 14, picture: cut(neck, [0, 0]), depth: 3 },
  head: { on: 'neck', at: [268, -32], picture: cut(head, [-22, 30]), depth: 4.2 },
  beard: { on: 'head', at: [300, 18], picture: cut(beard, [10, 0]), depth: 4.1 },
  jaw: { ...face, picture: cut(jaw, [0, 0]), depth: 4.3 },
  muzzle: { ...face, picture: cut(muzzle, [0, 0]), depth: 4.4 },
  eyes: { ...face, picture: cut(eyes, [0, 0]), depth: 4.5 },
  brows: { ...face, picture: cut(brows, [0, 0]), depth: 4.6 },
  hindNear: { on: 'body', at: [-166, 104], like: 'foreNear', depth: 5 },
  foreNear: { on: 'body', at: [96, 104], picture: cut(pillar, [0, 0]), depth: 5 },
  shell: { on: 'body', at: [-30, 0], picture: cut(shell, [0, 0]), depth: 6 },
  glowing: { on: 'shell', at: [-30, 0], picture: resized(cut(glowing), 0.5), scale: 2, alpha: 0, depth: 6.1, glow: true },
  coil: { on: 'shell', at: [-30, 0], picture: cut(coil, [0, 0]), depth: 6.2 },
  chains: { on: 'shell', at: [-30, 0], picture: cut(chains, [0, 0]), alpha: 0, depth: 7 },
  lock: { on: 'shell', at: [-30, -30], picture: cut(lock, [0, -20]), alpha: 0, depth: 7.1 },
  ring: { on: 'root', at: [0, 40], picture: ring(150, '#8affe0'), scale: 2, alpha: 0, depth: 19, glow: true },
  flash: { on: 'root', at: [0, 0], picture: flash(80, '#8affe0'), scale: 4, alpha: 0, depth: 19, glow: true },
  ...chipped.limbs,
  ...payout.limbs,
};
