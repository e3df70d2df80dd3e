import { Node } from './Node';

/** The height of every screen in the scene's units. The width depends on the shape of the frame. */
export const designHeight = 750;

/** A running scene: the root of its tree. Its space starts at the lower left of the screen. */
export class Scene extends Node {}

/** The screen and the scene on it. */
export class Stage {
  /** The frame's size in device-independent pixels. */
  frame = { width: 1334, height: 750 };
  /** The size of the screen in the scene's units. */
  width = 1334;
  readonly height = designHeight;
  private current: Scene | null = null;

  get scene(): Scene | null {
    return this.current;
  }

  resize(width: number, height: number): void {
    if (width <= 0 || height <= 0) return;
    this.frame = { width, height };
    this.width = (designHeight * width) / height;
    if (this.current) this.fit(this.current);
  }

  /** Destroys the old scene with everything in it and wakes the new one. The origin of its root `canvas` is the centre of the screen. */
  show(name: string, canvas: Node): Scene {
    const scene = new Scene(name);
    canvas.name = 'Canvas';
    scene.addChild(canvas);
    this.fit(scene);
    const old = this.current;
    // The new scene is set first: if a hook of the old scene adds something while that is destroyed, it is added to the new one.
    this.current = scene;
    old?.destroy();
    scene.wake();
    return scene;
  }

  private fit(scene: Scene): void {
    const canvas = scene.getChildByName('Canvas');
    canvas?.setPosition(this.width / 2, this.height / 2);
    canvas?.setSize(this.width, this.height);
  }
}

export const stage = new Stage();
