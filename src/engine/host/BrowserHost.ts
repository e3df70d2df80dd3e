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
  /** The canvas's size and pixel ratio that the screen was told. */
  private size = '';
  private deviceRatio = 1;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly screen: Screen,
  ) {}

  run(): void {
    this.resize();
    addEventListener('resize', () => this.resize());
    // Some phones report that they were rotated before the page has its new size, and nothing later.
    new ResizeObserver(() => this.resize()).observe(this.canvas);
    requestAnimationFrame((time) => {
      this.last = time;
      this.awaitFrame();
    });
  }

  private awaitFrame(): void {
    requestAnimationFrame((time) => {
      this.awaitFrame();
      if (!this.pace.takes(time)) return;
      // Browsers don't report it when the window moves to a screen with smaller or larger pixels.
      if (devicePixelRatio !== this.deviceRatio) this.resize();
      const dt = (time - this.last) / 1000;
      this.last = time;
      loop.step(Math.min(dt, longestStep));
    });
  }

  resize(): void {
    const width = this.canvas.clientWidth;
    const height = this.canvas.clientHeight;
    this.deviceRatio = devicePixelRatio;
    // More than two pixels for each CSS pixel can't be seen, but cost time.
    const pixelRatio = Math.min(this.deviceRatio, 2);
    const size = [width, height, pixelRatio].join();
    if (width === 0 || height === 0 || size === this.size) return;
    this.size = size;
    this.screen.resize(width, height, pixelRatio);
    stage.resize(width, height);
  }
}
