/** The sample rate for which the lengths below are given. */
const RATE = 29761;

/** All-pass filters before the tank. They blur a click into many faint ones. */
const ENTRY = [142, 107, 379, 277];

/** The two halves of the tank, which feed each other. Each consists of an all-pass filter, a delay, an all-pass filter and a delay. */
const LEFT = [672, 4453, 1800, 3720];
const RIGHT = [908, 4217, 2656, 3163];

/** How much of each new sample enters the running average in each half. Lower values remove more high tones. */
const BRIGHTNESS = 0.65;

/** Low tones are found by a slow running average and kept out of the reverb, where they would only sound muddy. */
const BASS = 0.02;

/** A part of the ring buffer: a sample that is written at `start` arrives at `end`. */
interface Line {
  start: number;
  end: number;
}

/**
 * Adds the reverb of `input` to both channels. All arrays have the same length. `seconds` is the time in which the reverb fades by 60 dB.
 * All delays share one ring buffer, which moves by one place with each sample.
 */
export function addReverb(left: Float32Array, right: Float32Array, input: Float32Array, seconds: number, sampleRate: number): void {
  const unit = sampleRate / RATE;
  let used = 0;
  const line = (length: number): Line => {
    const start = used;
    used += Math.round(length * unit) + 1;
    return { start, end: used - 1 };
  };
  const [entry1, entry2, entry3, entry4] = ENTRY.map(line) as [Line, Line, Line, Line];
  const [left1, left2, left3, left4] = LEFT.map(line) as [Line, Line, Line, Line];
  const [right1, right2, right3, right4] = RIGHT.map(line) as [Line, Line, Line, Line];
  const ring = new Float32Array(2 ** Math.ceil(Math.log2(used)));
  const mask = ring.length - 1;

  // Each channel takes samples from seven places of the tank: the first three are added, the last four are subtracted.
  const tap = ({ start }: Line, place: number) => start + Math.round(place * unit);
  const [l1, l2, l3] = [tap(right2, 266), tap(right2, 2974), tap(right4, 1996)] as const;
  const [l4, l5, l6, l7] = [tap(right3, 1913), tap(left2, 1990), tap(left3, 187), tap(left4, 1066)] as const;
  const [r1, r2, r3] = [tap(left2, 353), tap(left2, 3627), tap(left4, 2673)] as const;
  const [r4, r5, r6, r7] = [tap(left3, 1228), tap(right2, 2111), tap(right3, 335), tap(right4, 121)] as const;

  // One round leads through both halves, and the sound is weakened four times on the way.
  const round = [...LEFT, ...RIGHT].reduce((sum, length) => sum + length, 0) / RATE;
  const decay = 10 ** ((-3 * round) / (4 * seconds));
  let bass = 0;
  let leftMean = 0;
  let rightMean = 0;
  for (let i = 0, now = 0; i < input.length; i++, now--) {
    const dry = input[i] as number;
    bass += BASS * (dry - bass);
    const first = allPass(ring, now, entry2, 0.75, allPass(ring, now, entry1, 0.75, dry - bass));
    const fed = allPass(ring, now, entry4, 0.625, allPass(ring, now, entry3, 0.625, first));
    const leftEnd = at(ring, now + left4.end);
    const rightEnd = at(ring, now + right4.end);

    ring[(now + left2.start) & mask] = allPass(ring, now, left1, -0.7, fed + decay * rightEnd);
    leftMean += BRIGHTNESS * (at(ring, now + left2.end) - leftMean);
    ring[(now + left4.start) & mask] = allPass(ring, now, left3, 0.5, decay * leftMean);

    ring[(now + right2.start) & mask] = allPass(ring, now, right1, -0.7, fed + decay * leftEnd);
    rightMean += BRIGHTNESS * (at(ring, now + right2.end) - rightMean);
    ring[(now + right4.start) & mask] = allPass(ring, now, right3, 0.5, decay * rightMean);

    const addedLeft = at(ring, now + l1) + at(ring, now + l2) + at(ring, now + l3);
    const takenLeft = at(ring, now + l4) + at(ring, now + l5) + at(ring, now + l6) + at(ring, now + l7);
    const addedRight = at(ring, now + r1) + at(ring, now + r2) + at(ring, now + r3);
    const takenRight = at(ring, now + r4) + at(ring, now + r5) + at(ring, now + r6) + at(ring, now + r7);
    left[i] = (left[i] as number) + 0.6 * (addedLeft - takenLeft);
    right[i] = (right[i] as number) + 0.6 * (addedRight - takenRight);
  }
}

function allPass(ring: Float32Array, now: number, { start, end }: Line, gain: number, sample: number): number {
  const late = at(ring, now + end);
  const fed = sample - gain * late;
  ring[(now + start) & (ring.length - 1)] = fed;
  return late + gain * fed;
}

function at(ring: Float32Array, place: number): number {
  return ring[place & (ring.length - 1)] as number;
}
