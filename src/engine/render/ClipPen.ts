import { type Container, ExtensionType, type InstructionSet, type Renderer as PixiRenderer, type WebGLRenderer } from 'pixi.js';
import type { Clip } from '../draw/Clip';
import { MeshBuilder } from '../draw/MeshBuilder';
import type { Mesh } from '../draw/Pen';
import { whiteFrame } from '../draw/SpriteFrame';
import type { ListPen } from './ListPen';

/** A rectangle in scene units. */
interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

interface MaskPipe {
  push(effect: object, container: object, instructions: InstructionSet): void;
  pop(effect: object, container: object, instructions: InstructionSet): void;
}

interface RoundMask {
  mask: { includeInBuild: boolean; collectRenderables: () => void };
}

const plain = { _maskOptions: { inverse: false } };

/** Narrows what can be drawn: rectangles (windows don't turn, so their upright bounds serve) cost one command, ellipses a mask. */
export class ClipPen {
  private readonly boxes: Box[] = [];
  private readonly rounds = new WeakMap<Clip, RoundMask>();
  private instructions!: InstructionSet;

  constructor(
    private readonly renderer: PixiRenderer,
    private readonly pen: ListPen,
  ) {}

  begin(instructions: InstructionSet): void {
    this.instructions = instructions;
    this.boxes.length = 0;
  }

  /** "hidden" when nothing of it can be seen; else what `pop` needs. */
  push(clip: Clip): 'hidden' | Box | RoundMask {
    if (clip.round) {
      const round = this.rounds.get(clip) ?? this.createRound(clip);
      this.masks.push(round, plain, this.instructions);
      return round;
    }
    const { node } = clip;
    const left = -node.anchorX * node.width;
    const bottom = -node.anchorY * node.height;
    const one = node.world.apply(left, bottom);
    const two = node.world.apply(left + node.width, bottom + node.height);
    const outer = this.boxes.at(-1);
    const box = {
      left: Math.max(Math.min(one.x, two.x), outer?.left ?? Number.NEGATIVE_INFINITY),
      bottom: Math.max(Math.min(one.y, two.y), outer?.bottom ?? Number.NEGATIVE_INFINITY),
      right: Math.min(Math.max(one.x, two.x), outer?.right ?? Number.POSITIVE_INFINITY),
      top: Math.min(Math.max(one.y, two.y), outer?.top ?? Number.POSITIVE_INFINITY),
    };
    if (box.right <= box.left || box.top <= box.bottom) return 'hidden';
    this.boxes.push(box);
    this.cut(box);
    return box;
  }

  pop(pushed: Box | RoundMask): void {
    if ('mask' in pushed) {
      this.masks.pop(pushed, plain, this.instructions);
      return;
    }
    this.boxes.pop();
    this.cut(this.boxes.at(-1) ?? null);
  }

  private get masks(): MaskPipe {
    return this.renderer.renderPipes.stencilMask as unknown as MaskPipe;
  }

  private cut(box: Box | null): void {
    this.renderer.renderPipes.batch.break(this.instructions);
    this.instructions.add({ renderPipeId: 'clip', canBundle: false, box } as never);
  }

  private createRound(clip: Clip): RoundMask {
    const made = {
      mask: {
        includeInBuild: true,
        collectRenderables: () => {
          this.pen.alpha = 1;
          this.pen.mesh(ellipse(clip), clip.node.world, 0xffffff);
        },
      },
    };
    this.rounds.set(clip, made);
    return made;
  }
}

function ellipse({ node }: Clip): Mesh {
  const mesh = new MeshBuilder();
  const corners: number[] = [];
  for (let i = 0; i < 48; i++) {
    const angle = (i / 48) * Math.PI * 2;
    const x = (0.5 - node.anchorX + Math.cos(angle) / 2) * node.width;
    const y = (0.5 - node.anchorY + Math.sin(angle) / 2) * node.height;
    corners.push(mesh.corner(x, y, 0.5, 0.5));
  }
  mesh.polygon(corners);
  return mesh.build(whiteFrame.texture);
}

/** Carries out the rectangles when the list is drawn. */
export class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;

  constructor(private readonly renderer: PixiRenderer) {}

  execute({ box }: { box: Box | null }): void {
    const { gl, lastObjectRendered } = this.renderer as WebGLRenderer;
    if (!box) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    // Both the scene and the graphics card count y from below.
    const scale = (lastObjectRendered as Container).scale.x * this.renderer.resolution;
    const x = Math.floor(box.left * scale);
    const y = Math.floor(box.bottom * scale);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x, y, Math.ceil(box.right * scale) - x, Math.ceil(box.top * scale) - y);
  }

  destroy(): void {}
}
