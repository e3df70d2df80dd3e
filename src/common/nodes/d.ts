import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { RichText } from '#engine/text/RichText';
import { labelRTF, type RichLabelOptions } from '#GamePrefab/labelRTF';
import { type LabelOptions, labelTTF } from '#GamePrefab/labelTTF';
import { ModuleSpineAni } from '../animations/ModuleSpineAni';
import { Cache } from '../res/Cache';
import { setLabelFont, setSpriteFrame, setSpriteFrameFromAtlas } from '../res/loading';
import { BgFit } from '../screen/BgFit';
import { NodeBase } from './NodeBase';

/** The size of the screen in design units, and functions that create nodes. The caller adds these nodes to a parent. */
export const d = {
  get w(): number {
    return stage.width;
  },
  get h(): number {
    return stage.height;
  },
  /** The horizontal middle of the screen. `cy` is the vertical one. */
  get cx(): number {
    return stage.width / 2;
  },
  get cy(): number {
    return stage.height / 2;
  },

  // The same values by the names that shells and pages outside of this repository know.
  get width(): number {
    return stage.width;
  },
  get height(): number {
    return stage.height;
  },
  get size(): { width: number; height: number } {
    return { width: stage.width, height: stage.height };
  },
  get cw(): number {
    return stage.width / 2;
  },
  get ch(): number {
    return stage.height / 2;
  },
  /** Does nothing: the values follow the screen by themselves. */
  init(): void {},

  /** The scale at which a background covers a screen that is wider than the design. */
  getBgScale(): number {
    return BgFit.scale();
  },

  /** The scale for animations that were drawn for a screen of 1136 units. */
  getBgScale2(): number {
    return stage.width / 1136;
  },

  node(): NodeBase {
    return new Node().addComponent(NodeBase);
  },

  /** Creates a picture: by its path, by its name in an atlas, or from a frame that has loaded. Returns null for an empty path. */
  sp(frame: string | SpriteFrame | null, atlas = '', ready?: (sprite: Sprite) => void): Sprite | null {
    if (!frame) return null;
    const sprite = d.node().node.addComponent(Sprite);
    if (typeof frame !== 'string') sprite.frame = frame;
    else if (atlas) setSpriteFrameFromAtlas(sprite, atlas, frame);
    else setSpriteFrame(sprite, frame);
    ready?.(sprite);
    sprite.customSize = false;
    sprite.trimmed = false;
    return sprite;
  },

  richText({ text = '', fs, color, width }: RichLabelOptions): RichText {
    const label = d.node().node.addComponent(RichText);
    if (fs) label.fontSize = fs;
    if (color !== undefined) label.node.color = color;
    if (width) label.maxWidth = width;
    label.string = text;
    return label;
  },

  richTTF(options: RichLabelOptions): labelRTF {
    const made = Cache.getRtPrefab('labelRTF')?.instantiate() ?? new Node();
    return made.addComponent(labelRTF).init(options);
  },

  labelTTF(options: LabelOptions): labelTTF {
    const made = Cache.getPrefab('LabelTTF')?.instantiate() ?? new Node();
    return made.addComponent(labelTTF).init(options);
  },

  /** Creates a label in a bitmap font. The font may load later. */
  labelBMFC(text: string | number, font: string): labelTTF {
    const made = d.labelTTF({ text: String(text) });
    if (font) setLabelFont(made.label, font);
    return made;
  },

  /** Creates a skeletal animation that follows the language. */
  i18nSpine(path: string, animation = ''): ModuleSpineAni {
    return ModuleSpineAni.new(path, animation).setI18nSpine();
  },
};
