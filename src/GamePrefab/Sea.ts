import { tintTo } from '#engine/actions/index';
import { Drift } from '#engine/animation/Drift';
import type { NodeTracks } from '#engine/animation/NodeMotion';
import { assets } from '#engine/assets/Assets';
import type { Atlas } from '#engine/assets/Atlas';
import { Component } from '#engine/Component';
import type { Blend } from '#engine/draw/Pen';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { lengthOf, sway } from '#prefab/kit/moves';
import type { SeaRow } from '#rules/Tables';
import { Specks } from './Specks';

interface Layer {
  name: string;
  /** The picture is shown this many times larger than it was drawn. Blurred layers need few pixels. */
  scale: number;
  /** The positions between which the layer drifts, on the x axis. */
  drift?: readonly [from: number, to: number];
  /** The screen's edge at which the layer stays: -1 is the left one, 1 the right one. */
  side?: -1 | 0 | 1;
  blend?: Blend;
}

/** In the order from back to front. */
const layers: readonly Layer[] = [
  { name: 'water', scale: 4 },
  { name: 'far', scale: 3, drift: [-8, 8] },
  { name: 'middle', scale: 1, drift: [-14, 14] },
  { name: 'left', scale: 1, drift: [-16, 0], side: -1 },
  { name: 'right', scale: 1, drift: [0, 16], side: 1 },
];
/** Seconds in which `light` changes the colour. */
const changes = 0.8;

/** The sea behind the fish: layers that drift, rays whose light changes, and specks that float. */
export class Sea extends Component {
  private color = 0xffffff;
  private atlas: Atlas | null = null;
  private sea!: SeaRow;
  /** The width of the screen for which the layers were placed. */
  private width = 0;

  /** Loads the pictures of a sea, and shows them instead of the old ones. */
  async show(sea: SeaRow): Promise<void> {
    this.atlas = await assets.request('atlas', `res/bg/${sea.name}`);
    this.sea = sea;
    if (this.node.isValid) this.lay(this.atlas);
  }

  /**
   * When the screen's width changes, the layers are created again. They move by the game's own time, so they continue where the old ones
   * were.
   */
  override update(): void {
    if (this.atlas && stage.width !== this.width) this.lay(this.atlas);
  }

  private lay(atlas: Atlas): void {
    const { sea } = this;
    this.width = stage.width;
    this.node.destroyAllChildren();
    const shown = layers.map((layer) => layerOf(atlas, layer, sea.pace));
    const rays = layerOf(atlas, { name: 'rays', scale: 4, drift: [-36, 36], blend: 'add' }, sea.pace * 0.6);
    drift(rays, { opacity: sway(130, 255, sea.pace * 0.22) });
    const speck = atlas.frame('speck');
    const specks = speck ? [new Node('specks').addComponent(Specks).show(speck, sea).node] : [];
    for (const node of [...shown, rays, ...specks]) {
      node.color = this.color;
      this.node.addChild(node);
    }
  }

  /** Lights the whole sea in a colour. */
  light(color: number): void {
    this.color = color;
    for (const layer of this.node.children) layer.runAction(tintTo(changes, color));
  }
}

function layerOf(atlas: Atlas, { name, scale, drift: way, side = 0, blend = 'normal' }: Layer, seconds = 0): Node {
  const node = new Node(name);
  const sprite = node.addComponent(Sprite);
  sprite.frame = atlas.frame(name);
  sprite.blend = blend;
  node.scale = scale;
  node.x = (side * (stage.width - node.width)) / 2;
  if (way) drift(node, { x: sway(node.x + way[0], node.x + way[1], seconds) });
  return node;
}

function drift(node: Node, tracks: NodeTracks): void {
  Object.assign(node.addComponent(Drift), { tracks, duration: lengthOf(tracks) });
}
