import type { InstructionSet, Renderer as PixiRenderer } from 'pixi.js';
import type { Blend, Mesh, Pen } from '../draw/Pen';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Texture } from '../draw/Texture';
import type { Matrix } from '../Matrix';
import { PictureElement } from './PictureElement';
import { greyFlag } from './shader';
import { sourceOf } from './sources';

interface BatchPipe {
  addToBatch(element: unknown, instructions: InstructionSet): void;
}

/** The pen that writes into the renderer's list of this frame. */
export class ListPen implements Pen {
  alpha = 1;
  private readonly elements: PictureElement[] = [];
  private used = 0;
  private instructions!: InstructionSet;

  constructor(private readonly renderer: PixiRenderer) {}

  begin(instructions: InstructionSet): void {
    this.instructions = instructions;
    this.used = 0;
  }

  quad(
    frame: SpriteFrame,
    left: number,
    bottom: number,
    right: number,
    top: number,
    world: Matrix,
    color: number,
    blend: Blend = 'normal',
    grey = false,
  ): void {
    const element = this.next(frame.texture, world, color, blend, grey);
    if (!element) return;
    element.packAsQuad = true;
    element.attributeSize = 4;
    element.indexSize = 6;
    element.left = left;
    element.bottom = bottom;
    element.right = right;
    element.top = top;
    element.u0 = frame.u0;
    element.v0 = frame.v0;
    element.u1 = frame.u1;
    element.v1 = frame.v1;
    this.add(element);
  }

  mesh(mesh: Mesh, world: Matrix, color: number, blend: Blend = 'normal', grey = false): void {
    const element = this.next(mesh.texture, world, color, blend, grey);
    if (!element) return;
    element.packAsQuad = false;
    element.positions = mesh.positions;
    element.uvs = mesh.uvs;
    element.indices = mesh.indices;
    element.colors = mesh.colors ?? null;
    element.attributeSize = mesh.cornerCount ?? mesh.positions.length / 2;
    element.indexSize = mesh.indexCount ?? mesh.indices.length;
    if (element.indexSize > 0) this.add(element);
  }

  private next(texture: Texture, world: Matrix, color: number, blend: Blend, grey: boolean): PictureElement | null {
    const source = sourceOf(texture);
    if (!source) return null;
    let element = this.elements[this.used];
    if (!element) {
      element = new PictureElement();
      this.elements.push(element);
    }
    this.used++;
    element._source = source;
    element.transform = world;
    element.tint = (((this.alpha * 255) << 24) | ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255)) >>> 0;
    element.blendMode = blend;
    element.roundPixels = grey ? greyFlag : 0;
    return element;
  }

  private add(element: PictureElement): void {
    (this.renderer.renderPipes.batch as unknown as BatchPipe).addToBatch(element, this.instructions);
  }
}
