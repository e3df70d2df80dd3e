import { FrameAnimation } from '#engine/animation/FrameAnimation';
import { gatherFrames } from '#engine/animation/gatherFrames';
import { assets } from '#engine/assets/Assets';
import type { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Node } from '#engine/Node';
import { guarded, report } from '#engine/report';
import { Orders } from '../res/Orders';
import { ResManager } from '../res/ResManager';
import { FrameCallBack } from './FrameCallBack';

/** Calls the node's `FrameCallBack`s whenever the frame with this index appears. The index is read when the strip begins. */
export interface FrameEvent {
  frame: number;
}

const strips = new Orders();

interface StripOptions {
  loops?: boolean;
  /** The number of the first picture, 0 by default. */
  first?: number;
  /** How many seconds each picture stays. */
  seconds?: number;
  /** Called once when a strip that doesn't loop has finished. */
  done?: () => void;
}

/**
 * Plays the pictures whose names are the prefix and a number up to `last`, as soon as all of them have loaded. `path` is an atlas, where
 * missing numbers are skipped, or a folder with "/" at its end, where every picture must exist.
 */
export function playStrip(
  sprite: Sprite,
  path: string,
  prefix: string,
  last: number,
  { loops, first, seconds, done }: StripOptions = {},
): void {
  playIMGSFrameAni([sprite], path, !path.endsWith('/'), prefix, last, loops, done, first, seconds);
}

/** Does the same as `playStrip`, with the parameters that shells and pages outside of this repository know. */
export function playFrameAni(
  sprite: Sprite,
  path: string,
  fromAtlas: boolean,
  prefix: string,
  last: number,
  loop = false,
  onEnd: (() => void) | null = null,
  first = 0,
  seconds = 0.1,
  event: FrameEvent | null = null,
): void {
  playIMGSFrameAni([sprite], path, fromAtlas, prefix, last, loop, onEnd, first, seconds, event);
}

/** Does the same on several sprites, such as a fish and its shadow. `onEnd` is called for each of them. */
export function playIMGSFrameAni(
  sprites: readonly Sprite[],
  path: string,
  fromAtlas: boolean,
  prefix: string,
  last: number,
  loop = false,
  onEnd: (() => void) | null = null,
  first = 0,
  seconds = 0.1,
  event: FrameEvent | null = null,
): void {
  const orders = sprites.map((sprite) => {
    sprite.trimmed = false;
    sprite.customSize = false;
    return { sprite, wanted: strips.place(sprite.node) };
  });
  const frames = fromAtlas ? framesOfAtlas(path, prefix, first, last) : framesOfFolder(path + prefix, first, last);
  frames.then(
    (found) => {
      // If no sprite waits for the strip any more, missing pictures are no fault: they may have been released, too.
      const waiting = orders.filter(({ sprite, wanted }) => sprite.isValid && wanted());
      if (found.length === 0) {
        if (waiting.length > 0) report(new Error(`no pictures "${prefix}" in "${path}"`), 'frame animation');
        return;
      }
      for (const { sprite } of waiting) {
        const animation = start(sprite.node, found, seconds, onEnd, loop);
        if (event) animation.onFrame(event.frame, () => callFrameCallBacks(sprite.node));
      }
    },
    (error) => report(error, 'frame animation'),
  );
}

/** Plays pictures that have loaded already. They replace the strip that the node is playing. */
export function playFrameAniByFrames(
  node: Node,
  frames: readonly SpriteFrame[],
  seconds: number,
  onEnd: (() => void) | null = null,
  loop = false,
): void {
  strips.cancel(node);
  start(node, frames, seconds, onEnd, loop);
}

/** Stops the strip that a node plays or is about to play. The current picture stays visible. */
export function stopFrameAni(node: Node): void {
  strips.cancel(node);
  node.getComponent(FrameAnimation)?.destroy();
}

export function callFrameCallBacks(node: Node): void {
  for (const listener of node.getComponents(FrameCallBack)) guarded('frame callback', () => listener.onFrameCallFunc());
}

/** Starts a new player for the strip, so that listeners of the earlier strip aren't called for this one. */
function start(node: Node, frames: readonly SpriteFrame[], seconds: number, onEnd: (() => void) | null, loop: boolean): FrameAnimation {
  node.getComponent(FrameAnimation)?.destroy();
  const animation = node.addComponent(FrameAnimation);
  animation.onEnd = onEnd;
  ResManager.instance().setSheet(node, frames);
  animation.play(frames, seconds, loop);
  return animation;
}

/** Collects the pictures of a strip. Long strips continue in further atlases, whose names end in "_1", "_2" and so on. */
async function framesOfAtlas(path: string, prefix: string, first: number, last: number): Promise<SpriteFrame[]> {
  const found: SpriteFrame[] = [];
  let frames: SpriteFrame[] = [];
  for (let part = 0; frames.length <= last - first; part++) {
    const next = await assets.request('strip', `${part === 0 ? path : `${path}_${part}`}/${prefix}`).catch((error) => {
      if (part === 0) throw error;
      return null;
    });
    if (!next) break;
    found.push(...next.names.flatMap((name) => next.frame(name) ?? []));
    frames = gatherFrames(found, prefix, first, last);
  }
  return frames;
}

function framesOfFolder(prefix: string, first: number, last: number): Promise<SpriteFrame[]> {
  const numbers = Array.from({ length: last - first + 1 }, (_, i) => first + i);
  return Promise.all(numbers.map((number) => assets.request('frame', prefix + number)));
}
