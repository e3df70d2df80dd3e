import { BatchGeometry, type Shader, State, type TextureSource, type WebGLRenderer } from 'pixi.js';
import type { Command } from './PictureRun';
import { createShader } from './shader';

/** Carries out a frame's commands on the graphics card. */
export class Painter {
  private readonly geometry = new BatchGeometry();
  private readonly state = State.for2d();
  private shader: Shader | null = null;
  /** The shader has been told its textures' places. */
  private told = false;

  constructor(
    private readonly pixi: WebGLRenderer,
    /** How many one run may use. */
    private readonly maxTextures: number,
  ) {
    pixi.runners.contextChange.add(this);
  }

  contextChange(): void {
    this.told = false;
  }

  /** `corners`: all rectangles of the frame; of the array, only `length` numbers count. */
  paint(commands: readonly Command[], corners: Float32Array, length: number, indices: Uint32Array): void {
    const { pixi, geometry, state } = this;
    if (geometry.indexBuffer.data !== indices) geometry.indexBuffer.setDataWithSize(indices, indices.length, true);
    geometry.buffers[0]?.setDataWithSize(corners, length, true);
    this.shader ??= createShader(this.maxTextures);
    pixi.shader.bind(this.shader, this.told);
    this.told = true;
    pixi.shader.updateUniformGroup(pixi.globalUniforms.uniformGroup);
    pixi.geometry.bind(geometry, this.shader.glProgram);
    for (const command of commands) {
      if (typeof command === 'function') {
        command();
        continue;
      }
      const { blend, start, count, textures } = command;
      state.blendMode = blend;
      pixi.state.set(state);
      for (let i = 0; i < textures.length; i++) {
        const texture = textures[i] as TextureSource;
        if (!texture.destroyed) pixi.texture.bind(texture, i);
      }
      pixi.geometry.draw('triangle-list', count * 6, start * 6);
    }
  }
}
