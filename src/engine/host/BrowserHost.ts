import { loop } from '../Loop';
import { stage } from '../Stage';
import { Pace } from './Pace';

/** The longest step in seconds. After a pause, the game continues where it was. */
const longestStep = 0.1;

interface Screen {
  resize(width: number, height: number, pixelRatio: number): void;
}

/** Runs the frame loop in a browser, and keeps the stage as large as its canvas. */
export class BrowserHost {
  private readonly pace = new Pace();
  /** The time of the last step, in milliseconds. */
  private last = 0;
  /** The canvas's size in CSS pixels, and how many real pixels each of them has. */
  private width = 0;
  private height = 0;
  private pixelRatio = 0;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly screen: Screen,
  ) {}

  run(): void {
    this.resize();
    requestAnimationFrame((time) => {
      this.last = time;
      this.awaitFrame();
    });
  }

  private awaitFrame(): void {
    requestAnimationFrame((time) => {
      this.awaitFrame();
      // The size is compared in every frame, because iPhones report that they were turned before the page has its new layout.
      this.resize();
      if (!this.pace.takes(time)) return;
      const dt = (time - this.last) / 1000;
      this.last = time;
      loop.step(Math.min(dt, longestStep));
    });
  }

  resize(): void {
    const { clientWidth: width, clientHeight: height } = this.canvas;
    // More than two pixels for each CSS pixel can't be seen, but cost time.
    const pixelRatio = Math.min(devicePixelRatio, 2);
    if (width === 0 || height === 0) return;
    if (width === this.width && height === this.height && pixelRatio === this.pixelRatio) return;
    Object.assign(this, { width, height, pixelRatio });
    this.screen.resize(width, height, pixelRatio);
    stage.resize(width, height);
  }
}
