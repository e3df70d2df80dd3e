/** The highest number of steps in a second. More can't be seen, but would cost time. A screen with a hundred frames may be slightly faster. */
const most = 105;
/** The part by which each frame changes what is known about the screen. */
const haste = 0.05;

/**
 * Decides in which frames of the screen the game makes a step: in every frame, or on fast screens in every second or third. So all steps last
 * equally long, and movements look even.
 */
export class Pace {
  /** How long a frame of the screen lasts on average, in milliseconds. */
  private frame = 1000 / 60;
  private before = 0;
  /** The time of the last step. */
  private last = 0;

  /** Whether the game makes a step in the frame that begins at this time (in milliseconds). */
  takes(time: number): boolean {
    // When the device is busy, some frames take much longer. They hardly count.
    this.frame += (Math.min(time - this.before, this.frame * 1.5) - this.frame) * haste;
    this.before = time;
    const frames = Math.ceil(1000 / this.frame / most);
    // Frames are never perfectly regular, so half a frame may be missing.
    if (time - this.last < (frames - 0.5) * this.frame) return false;
    this.last = time;
    return true;
  }
}
