import { glow, line, oval, picture } from '#art/draw';
import { Canvas, type Ramp } from '#art/ui';

const ink = '#14204a';
const paper: Ramp = [
  [0, '#ffffff'],
  [0.55, '#eef6ff'],
  [1, '#b5d4f4'],
];

/** The speech bubble for the captain's hints. The game can stretch it, but its edges of 24 keep their size. */
function bubble(): string {
  const art = new Canvas(80, 80);
  return art
    .rect(1, 4, 78, 76, 23, '#061536', 'opacity=".35"')
    .rect(0, 0, 80, 76, 23, ink)
    .rect(4.5, 4.5, 71, 67, 18.5, art.ramp(paper))
    .toString();
}

/** The tip of the bubble, which points to the left. Its right end covers the bubble's edge. */
function pointer(): string {
  const art = new Canvas(60, 44);
  return art.path('M47 4L4 35Q22 41 47 38Z', ink).path('M51 9L46 11L15 32Q28 35 46 33L51 33Z', '#eff7ff').toString();
}

const ring = picture(
  180,
  180,
  oval(0, 0, 88, 88, glow('#ffe27a00 72%', '#ffe27a90 88%', '#ffe27a00')) +
    line('M74 0C74 40.9 40.9 74 0 74C-40.9 74-74 40.9-74 0C-74-40.9-40.9-74 0-74C40.9-74 74-40.9 74 0Z', '#fff3b0', 7),
);

export default { newhand_img_1: pointer(), newhand_img_2: bubble(), ring };
