/** The highest absolute sample of all channels. */
export function peakOf(channels: Float32Array[]): number {
  let peak = 0;
  for (const samples of channels) {
    for (let i = 0; i < samples.length; i++) {
      const size = Math.abs(samples[i] as number);
      if (size > peak) peak = size;
    }
  }
  return peak;
}

/** The root mean square of all channels. It is close to how loud they sound. */
export function meanOf(channels: Float32Array[]): number {
  let sum = 0;
  let count = 0;
  for (const samples of channels) {
    for (let i = 0; i < samples.length; i++) sum += (samples[i] as number) ** 2;
    count += samples.length;
  }
  return count ? Math.sqrt(sum / count) : 0;
}

export function scale(channels: Float32Array[], gain: number): void {
  for (const samples of channels) {
    for (let i = 0; i < samples.length; i++) samples[i] = (samples[i] as number) * gain;
  }
}
