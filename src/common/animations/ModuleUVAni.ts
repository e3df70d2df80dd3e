import { FrameAnimation } from '#engine/animation/FrameAnimation';
import type { Blend } from '#engine/draw/Pen';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { NodeBase } from '../nodes/NodeBase';
import { setSpriteFrame, setSpriteFrameFromAtlas } from '../res/loading';
import { FrameCallBack } from './FrameCallBack';
import { callFrameCallBacks, type FrameEvent, playFrameAni, stopFrameAni } from './strips';

/** How many seconds each picture stays at the speed factor 1. */
const frameTime = 0.067;

/** A strip of numbered pictures that code creates and places. It shows its first picture until it is played. */
export class ModuleUVAni extends NodeBase {
  /** The sprite that shows the pictures. It has a node of its own, a child of this component's node. */
  sprite!: Sprite;

  private filePath = '';
  private fileName = '';
  private isTexture = false;
  /** The numbers of the first and the last picture. */
  private sIdx = 0;
  private eIdx = 0;
  /** How many seconds each picture stays. */
  private speed = frameTime;
  private callFunc: (() => void) | null = null;
  /** The picture at which the frame callbacks are called. */
  private readonly frameEvent: FrameEvent = { frame: -1 };

  /** `filePath` is a folder with "/" at its end or, with `isTexture`, an atlas. A speed factor of 2 plays half as fast. */
  static new(filePath: string, fileName: string, range: { start: number; end: number }, speedFactor = 1, isTexture = false): ModuleUVAni {
    const made = new Node().addComponent(ModuleUVAni);
    made.init(filePath, fileName, range, frameTime * speedFactor, isTexture);
    return made;
  }

  init(filePath: string, fileName: string, range: { start: number; end: number }, seconds: number, isTexture: boolean): void {
    Object.assign(this, { filePath, fileName, isTexture, sIdx: range.start, eIdx: range.end, speed: seconds });
    if (!this.sprite) {
      this.sprite = new Node('sprite').addComponent(Sprite);
      this.node.addChild(this.sprite.node);
    }
    const first = `${fileName}${range.start}`;
    if (isTexture) setSpriteFrameFromAtlas(this.sprite, filePath, first);
    else setSpriteFrame(this.sprite, filePath + first);
  }

  /** Plays from the first picture, once or in a loop. */
  play(loop = false): void {
    const { sprite, filePath, isTexture, fileName, eIdx, sIdx, speed, frameEvent } = this;
    playFrameAni(sprite, filePath, isTexture, fileName, eIdx, loop, () => this.callFunc?.(), sIdx, speed, frameEvent);
  }

  /** Stops the strip. The current picture stays visible. */
  stop(): void {
    stopFrameAni(this.sprite.node);
  }

  pause(): void {
    this.sprite.getComponent(FrameAnimation)?.pause();
  }

  resume(): void {
    this.sprite.getComponent(FrameAnimation)?.resume();
  }

  /** Sets a callback for the end of a strip that doesn't loop. */
  setEndCallBack(callback: (() => void) | null): void {
    this.callFunc = callback;
  }

  /** Adds a callback for the frame with this index. Callbacks that were set earlier move to this frame, too. */
  setFrameCallBack(frame: number, callback: () => void): void {
    const { node } = this.sprite;
    const animation = node.getComponent(FrameAnimation);
    if (animation?.playing && frame !== this.frameEvent.frame) animation.onFrame(frame, () => callFrameCallBacks(node));
    this.frameEvent.frame = frame;
    node.addComponent(FrameCallBack).setCallBack(callback);
  }

  setBlendFunc(blend: Blend): void {
    this.sprite.blend = blend;
  }
}
