import { FrameAnimation } from '#engine/animation/FrameAnimation';
import type { Blend } from '#engine/draw/Pen';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { NodeBase } from '../nodes/NodeBase';
import { setSpriteFrame, setSpriteFrameFromAtlas } from '../res/loading';
import { FrameCallBack } from './FrameCallBack';
import { callFrameCallBacks, type FrameEvent, playFrameAni, stopFrameAni } from './strips';

/** Seconds for a picture at the speed factor 1. */
const frameTime = 0.067;

/** A strip of numbered pictures that code makes and places. It shows its first picture until it is played. */
export class ModuleUVAni extends NodeBase {
  /** On a node of its own, a child of the wrapper's. */
  sprite!: Sprite;

  private filePath = '';
  private fileName = '';
  private isTexture = false;
  private sIdx = 0;
  private eIdx = 0;
  private speed = frameTime;
  private callFunc: (() => void) | null = null;
  /** Where in the strip the frame callbacks are called. */
  private readonly frameEvent: FrameEvent = { frame: -1 };

  /** `filePath` is a folder with "/" at its end or, with `isTexture`, an atlas. A factor of 2 plays half as fast. */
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

  /** Plays from the first picture, once or over and over. */
  play(loop = false): void {
    const { sprite, filePath, isTexture, fileName, eIdx, sIdx, speed, frameEvent } = this;
    playFrameAni(sprite, filePath, isTexture, fileName, eIdx, loop, () => this.callFunc?.(), sIdx, speed, frameEvent);
  }

  /** The picture stays. */
  stop(): void {
    stopFrameAni(this.sprite.node);
  }

  pause(): void {
    this.sprite.getComponent(FrameAnimation)?.pause();
  }

  resume(): void {
    this.sprite.getComponent(FrameAnimation)?.resume();
  }

  /** Called when a strip played once has finished. */
  setEndCallBack(callback: (() => void) | null): void {
    this.callFunc = callback;
  }

  /** Called at the frame with this index, with all others set so. */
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
