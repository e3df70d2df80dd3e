import type { Blend } from '../draw/Pen';
import type { Graphics } from './Graphics';
import { cornerSize } from './PictureList';
import type { Command } from './PictureRun';
import { createProgram, mostTextures } from './shader';

const cornerBytes = cornerSize * Float32Array.BYTES_PER_ELEMENT;

/** Sends a frame's commands to the graphics card. */
export class Painter {
  private readonly blends: Record<Blend, [number, number, number, number]>;
  private program: WebGLProgram | null = null;
  private indices: Uint32Array | null = null;
  /** Whether the shader program knows its textures and the scene's size. */
  private isTold = false;
  private scale = [1, 1] as [number, number];
  /** The textures that are bound at the moment. Most stay the same from frame to frame. */
  private bound: (WebGLTexture | null)[] = [];

  constructor(private readonly graphics: Graphics) {
    const { gl } = graphics;
    const { ONE, ONE_MINUS_SRC_ALPHA: uncovered } = gl;
    this.blends = {
      normal: [ONE, uncovered, ONE, uncovered],
      add: [ONE, ONE, ONE, ONE],
      multiply: [gl.DST_COLOR, uncovered, ONE, uncovered],
      screen: [ONE, gl.ONE_MINUS_SRC_COLOR, ONE, uncovered],
    };
    graphics.onBack(() => this.begin());
    this.begin();
  }

  /** Sets the scene's size in its own units; y points up. */
  resize(width: number, height: number): void {
    this.scale = [2 / width, 2 / height];
    this.isTold = false;
  }

  /** Draws a frame. `corners` has all its rectangles; only the first `length` numbers of the array are used. */
  paint(commands: readonly Command[], corners: Float32Array, length: number, indices: Uint32Array): void {
    const { gl } = this.graphics;
    if (!this.isTold) this.tell();
    if (this.indices !== indices) gl.bufferData(gl.ELEMENT_ARRAY_BUFFER, indices, gl.STATIC_DRAW);
    this.indices = indices;
    gl.bufferData(gl.ARRAY_BUFFER, corners, gl.STREAM_DRAW, 0, length);
    for (const command of commands) {
      if (typeof command === 'function') {
        command();
        continue;
      }
      const { blend, start, count, surfaces } = command;
      gl.blendFuncSeparate(...this.blends[blend]);
      for (let i = 0; i < surfaces.length; i++) {
        const texture = surfaces[i]?.texture ?? null;
        if (this.bound[i] === texture) continue;
        gl.activeTexture(gl.TEXTURE0 + i);
        gl.bindTexture(gl.TEXTURE_2D, texture);
        this.bound[i] = texture;
      }
      gl.drawElements(gl.TRIANGLES, count * 6, gl.UNSIGNED_INT, start * 6 * Uint32Array.BYTES_PER_ELEMENT);
    }
  }

  /** Sets up everything that never changes: there is only one shader program and one layout of corners. */
  private begin(): void {
    const { gl } = this.graphics;
    this.program = createProgram(gl);
    this.isTold = false;
    this.indices = null;
    this.bound = [];
    gl.enable(gl.BLEND);
    gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
    gl.bindBuffer(gl.ELEMENT_ARRAY_BUFFER, gl.createBuffer());
    for (const [place, size, type, isPart, from] of [
      [0, 2, gl.FLOAT, false, 0],
      [1, 2, gl.FLOAT, false, 8],
      [2, 4, gl.UNSIGNED_BYTE, true, 16],
      [3, 2, gl.UNSIGNED_SHORT, false, 20],
    ] as const) {
      gl.enableVertexAttribArray(place);
      gl.vertexAttribPointer(place, size, type, isPart, cornerBytes, from);
    }
  }

  private tell(): void {
    const { gl } = this.graphics;
    const { program } = this;
    if (!program) return;
    gl.useProgram(program);
    gl.uniform2f(gl.getUniformLocation(program, 'scale'), ...this.scale);
    gl.uniform1iv(
      gl.getUniformLocation(program, 'textures'),
      Array.from({ length: mostTextures }, (_, i) => i),
    );
    this.isTold = true;
  }
}
