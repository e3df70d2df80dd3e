/** Seconds in which a sound fades where it would otherwise begin or break off with a click. */
export const FADE = 0.03;

export function fade({ gain, context }: GainNode, volume: number, seconds = FADE, from = context.currentTime): void {
  gain.cancelScheduledValues(from);
  gain.setTargetAtTime(volume, from, seconds / 5);
}

/** Frees memory that the browser would tidy up in the middle of a frame. Older ones can't. */
export function letGo(buffer: ArrayBufferLike & { transfer?: (length: number) => unknown }): void {
  buffer.transfer?.(0);
}
