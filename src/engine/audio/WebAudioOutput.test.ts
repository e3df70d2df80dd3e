/*
 * Drives a WebAudioOutput with a fake audio context, fake timers and a captured listener, to see
 * what touches do when the audio clock has stopped. Clock and timers advance separately, so the
 * context can claim to be running while its time stands still.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebAudioOutput } from './WebAudioOutput';

/** A context that does what it is told, and writes it down. */
class Context {
  state = 'suspended';
  currentTime = 0;
  readonly destination = {};
  readonly orders: string[] = [];
  onstatechange = () => {};
  constructor() {
    context = this;
  }
  async resume() {
    this.turn('running');
  }
  async suspend() {
    this.turn('suspended');
  }
  private turn(state: string) {
    this.orders.push(state);
    this.state = state;
    this.onstatechange();
  }
}
class Part {
  /**
   * Returns its argument like the real method, so that calls can be chained.
   */
  connect = (next: unknown) => next;
}

let context: Context;
let touch: () => void;
beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('AudioContext', Context);
  vi.stubGlobal('DynamicsCompressorNode', Part);
  vi.stubGlobal('GainNode', Part);
  vi.stubGlobal('window', {
    addEventListener: (_event: string, listen: () => void) => {
      // Keeps only the listener that was added last, whatever its event.
      touch = listen;
    },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a touch restarts the sound if its clock stands still although it is said to be running', async () => {
  const output = new WebAudioOutput();
  touch();
  const plays = async (seconds: number, touches: number) => {
    for (let i = 0; i < touches; i++) {
      // 0.4 s of clock for 400 ms of timers is a healthy context; 0 is a stuck one.
      context.currentTime += seconds;
      await vi.advanceTimersByTimeAsync(400);
      touch();
    }
    await vi.advanceTimersByTimeAsync(0);
  };
  await plays(0.4, 10);
  expect(context.orders).toEqual(['running']);
  await plays(0, 4);
  expect(context.orders).toEqual(['running', 'suspended', 'running']);
  expect(output.audible).toBe(true);

  // In the background the clock stands still, too, and touches change nothing.
  output.suspend();
  await plays(0, 10);
  expect(context.orders.at(-1)).toBe('suspended');
});
