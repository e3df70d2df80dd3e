/** Seconds in which a sound fades in or out. Without it, there would be a click. */
export const FADE = 0.03;

export function fade({ gain, context }: GainNode, volume: number, seconds = FADE, from = context.currentTime): void {
  gain.cancelScheduledValues(from);
  gain.setTargetAtTime(volume, from, seconds / 5);
}

/** Frees a buffer's memory at once. Otherwise the browser would collect it in the middle of a frame. Older browsers don't support this. */
export function letGo(buffer: ArrayBufferLike & { transfer?: (length: number) => unknown }): void {
  buffer.transfer?.(0);
}
