/*
 * Draws the fish, bullets and coins of the shared scene with the game's engine and measures how
 * long each loop step takes. Each body gets a node of its own, and the pairs are kept in one list
 * that the component on the canvas goes through on every update. The `skeletons` parameter of the
 * address decides how many fish are skeletons instead of strips of frames. The loop's step is
 * wrapped before the host runs, and each duration goes to `sample`.
 */
import { FrameAnimation } from '#engine/animation/FrameAnimation';
import { gatherFrames } from '#engine/animation/gatherFrames';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { BoxCollider } from '#engine/collision/BoxCollider';
import { CircleCollider } from '#engine/collision/CircleCollider';
import { collisions } from '#engine/collision/Collisions';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { boot } from '../../src/boot';
import { type Body, bullets, coins, fish, H, move, sample, W } from './peers/scene';

/** How many of the fish swim by skeleton; the room's labels are there only with them. */
const skeletons = Number(new URLSearchParams(location.search).get('skeletons') ?? 0);

/** Moves every body as the other programs do. */
class Sea extends Component {
  readonly moved: [Body, Node][] = [];
  readonly labels: Label[] = [];
  private frames = 0;

  /**
   * The time step isn't used: each update moves every body once, however long the frame took.
   */
  override update(): void {
    for (const [body, node] of this.moved) {
      move(body);
      // Bodies count from the top left corner with y downwards, nodes from the middle with y
      // upwards: a body at (0, 0) lands at (-W / 2, H / 2). The flipped axis also reverses the
      // angle, which changes from radians to degrees.
      node.setPosition(body.x - W / 2, H / 2 - body.y);
      node.angle = (-body.a * 180) / Math.PI;
    }
    // Scores change a few times a second.
    if (this.frames++ % 15 === 0) for (const label of this.labels) label.string = String(100000 + this.frames);
  }
}

const host = await boot(document.getElementById('game') as HTMLCanvasElement);
const canvas = new Node();
const sea = canvas.addComponent(Sea);

function add(body: Body): Node {
  const node = new Node();
  canvas.addChild(node);
  sea.moved.push([body, node]);
  return node;
}

function strip(node: Node, frames: SpriteFrame[]): void {
  node.addComponent(Sprite);
  node.addComponent(FrameAnimation).play(frames, 0.1, true);
}

const shoal = await assets.request('atlas', 'Game/fishuv/fishgroup1');
const kinds = ['clownfish', 'bluetang', 'butterflyfish', 'pufferfish', 'flounder'].map((name) =>
  gatherFrames(
    shoal.names.flatMap((frame) => shoal.frame(frame) ?? []),
    `${name}_`,
    0,
    11,
  ),
);
const swimmers = await Promise.all(['shark', 'manta', 'swordfish'].map((name) => assets.request('skeleton', `SpineFish/${name}`)));

/** As wide on the screen as in the other programs. */
const fishWidth = 72;

fish.forEach((body, i) => {
  const node = add(body);
  node.group = 'fish';
  // With `?skeletons=30`, fish 0 to 29 skip this branch and get skeletons.
  if (i >= skeletons) {
    strip(node, kinds[i % kinds.length] ?? []);
    // `strip` must come first, because the scale depends on the node's width. The radius is
    // divided by the scale to keep its size on the screen: at a width of 144 the scale is 0.5, so
    // a radius of 20 becomes 40.
    node.scale = fishWidth / node.width;
    node.addComponent(CircleCollider).radius = body.r / node.scale;
    return;
  }
  node.scale = 0.3;
  node.addComponent(CircleCollider).radius = body.r / node.scale;
  const skeleton = node.addComponent(Skeleton);
  skeleton.cacheMode = 'shared';
  skeleton.data = swimmers[i % swimmers.length] ?? null;
  skeleton.setAnimation(0, 'run', true);
});
const dot = await assets.request('frame', 'res/ui/kit/red');
for (const body of bullets) {
  const node = add(body);
  node.group = 'bullet';
  node.addComponent(Sprite).frame = dot;
  node.scale = (body.r * 2) / dot.fullWidth;
  node.addComponent(BoxCollider).size = [dot.fullWidth, dot.fullWidth];
}
// Coins get neither a group nor a collider, so they only add to moving and drawing.
for (const body of coins) {
  const node = add(body);
  node.addComponent(Sprite).frame = dot;
  node.scale = (body.r * 2) / dot.fullWidth;
}
if (skeletons > 0) {
  for (let i = 0; i < 12; i++) {
    const node = new Node();
    // Four columns and three rows around the middle: label 0 is at (-450, -250), label 11 at (450,
    // 250).
    node.setPosition(((i % 4) - 1.5) * 300, (Math.floor(i / 4) - 1) * 250);
    canvas.addChild(node);
    const label = node.addComponent(Label);
    label.outline = 3;
    sea.labels.push(label);
  }
}
collisions.allow('bullet', 'fish');

/**
 * Bound before the replacement below, which would otherwise call itself without end.
 */
const step = loop.step.bind(loop);
loop.step = (dt) => {
  const start = performance.now();
  step(dt);
  sample(performance.now() - start);
};
stage.show('sea', canvas);
host.run();
