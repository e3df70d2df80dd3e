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

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly screen: Screen,
  ) {}

  run(): void {
    this.resize();
    addEventListener('resize', () => this.resize());
    requestAnimationFrame((time) => {
      this.last = time;
      this.awaitFrame();
    });
  }

  private awaitFrame(): void {
    requestAnimationFrame((time) => {
      this.awaitFrame();
      if (!this.pace.takes(time)) return;
      const dt = (time - this.last) / 1000;
      this.last = time;
      loop.step(Math.min(dt, longestStep));
    });
  }

  resize(): void {
    const width = this.canvas.clientWidth;
    const height = this.canvas.clientHeight;
    if (width === 0 || height === 0) return;
    // More than two pixels for each CSS pixel can't be seen, but cost time.
    this.screen.resize(width, height, Math.min(devicePixelRatio, 2));
    stage.resize(width, height);
  }
}
