/*
 * Draws a swimming fish of light in five colours, as SVG text for a given time. The crest, keel
 * and wing are built once when the module loads, while the veils of the tail and the colours of
 * the body are worked out anew for the time asked. swim stacks them from back to front and bends
 * the fish as a whole, except for the veils, which carry their own wave. The motions worked out
 * here have a period of 1 in time, so the end of the strip meets its beginning.
 */
import {
  across,
  bentDrawing,
  blend,
  clipped,
  down,
  eye,
  glow,
  line,
  oval,
  type Point,
  picture,
  place,
  shape,
  smooth,
  strip,
  tube,
} from '../../../../tools/art/draw';
import { scales } from '../../../../tools/art/fish/marks';
import { rays, sparks } from '../../../../tools/art/fish/precious';
import { twinkle } from '../../../../tools/art/fish/shine';
import { sway } from '../../../../tools/art/fish/sway';

const ink = '#341060';
const five = ['#ff3f5a', '#ffae1a', '#2fd070', '#2f9cff', '#b04cff'];

/** The colour at a place on the endless ring of the five. */
function colourAt(place: number) {
  // The double remainder also brings negative places into 0 to 1. Place 0.9 gives at = 4.5, which
  // is halfway from the fifth colour back to the first, so the ring has no seam.
  const at = (((place % 1) + 1) % 1) * five.length;
  const i = Math.floor(at);
  return blend(five[i] as string, five[(i + 1) % five.length] as string, at - i);
}

const bodyOutline = smooth('98,4 90,-14 68,-30 34,-37 -2,-30 -32,-13 -42,0 -32,13 -2,28 34,36 68,30 90,18');

/** A veil of the tail, a feather of light with a bright quill. */
function veil(i: number, time: number) {
  // The middle veil is straight and 112 long. The outer ones lean 0.84 radians up or down and are
  // 94 long.
  const [lean, long] = [(i - 2) * 0.42, 112 - Math.abs(i - 2) * 9];
  const spine = Array.from({ length: 9 }, (_, step) => {
    const far = step / 8;
    const turn = lean * (1 - 0.35 * far);
    // The swing grows from 0 at the root, so the veil stays attached to the body while its end
    // waves.
    const aside = 15 * far ** 1.2 * Math.sin(2 * Math.PI * (time - far * 0.8 + i * 0.07));
    return [
      -26 - Math.cos(turn) * long * far,
      Math.sin(turn) * -long * far + aside,
      5 + 13 * Math.sin(Math.PI * Math.min(1, far * 0.95 + 0.04)) ** 0.8 * (1 - far * 0.25),
    ];
  });
  const colour = five[i] as string;
  const d = smooth(tube(spine));
  const quill = smooth(
    spine.map(([x = 0, y = 0]): Point => [x, y]),
    false,
  );
  // A spot of light runs from root to tip once per loop, a fifth of the loop apart from veil to
  // veil. For i = 1 at time 0.5 it sits at point 6 of 0 to 8.
  const [bx = 0, by = 0] = spine[Math.round(((time + i * 0.2) % 1) * 8)] ?? [];
  // The strokes are centred on the outline, so the fill laid over them leaves just their outer
  // halves to see: a dark edge with a pale halo around it.
  return (
    line(d, '#ffffff70', 14) +
    line(d, ink, 6.4) +
    shape(d, across(blend(colour, '#ffffff', 0.15), colour, blend(colour, '#ffffff', 0.75))) +
    clipped(d, line(d, '#ffffff90', 4)) +
    line(quill, '#ffffffc0', 2.6) +
    oval(bx, by, 13, 13, glow('#ffffff', '#ffffffa0 35%', '#ffffff00'))
  );
}

function flame(outline: string, colour: string) {
  const d = smooth(outline);
  return (
    line(d, '#ffffff70', 13) +
    line(d, ink, 6) +
    shape(d, down(blend(colour, '#ffffff', 0.55), colour)) +
    clipped(d, line(d, '#ffffff90', 3.6))
  );
}
const crest =
  flame('-14,-22 -14,-22 -34,-48 -62,-56 -62,-56 -28,-60 4,-46 12,-28', '#b04cff') +
  flame('8,-26 8,-26 -8,-56 -38,-74 -38,-74 2,-72 26,-52 32,-30', '#2f9cff') +
  flame('28,-30 28,-30 18,-60 -8,-86 -8,-86 30,-76 50,-54 52,-28', '#2fd070') +
  flame('46,-26 46,-26 44,-58 28,-86 28,-86 62,-68 74,-42 68,-22', '#ffae1a');
const keel =
  flame('30,28 30,28 16,52 -12,68 -12,68 0,44 2,22', '#ff3f5a') + flame('0,22 0,22 -18,40 -44,48 -44,48 -28,28 -22,12', '#ffae1a');
const wing = flame('34,6 40,16 34,28 14,44 -18,50 -18,50 -2,34 6,16 20,6', '#ff5f9a');

function swim(time: number) {
  // Eleven samples from 0 to 1 cover the whole ring, so both ends of the body share a colour and
  // the rainbow slides along as time passes.
  const flow = Array.from({ length: 11 }, (_, i) => blend(colourAt(i / 10 + time), '#ffffff', 0.3));
  const beat = sway({ nose: 98, tail: -150, swing: 0.1, waves: 0.8 }, time);
  // Points from x = 30 forward stay still, which keeps the wing's shoulder in place. At x = -18
  // the tip moves about 15 up and down.
  const flap = ([x, y]: Point): Point => {
    const far = Math.max(0, 30 - x) / 50;
    return [x, y - 16 * far * Math.sin(2 * Math.PI * time)];
  };
  const body =
    line(bodyOutline, '#ffffff90', 16) +
    line(bodyOutline, ink, 7) +
    shape(bodyOutline, across(...flow)) +
    clipped(
      bodyOutline,
      scales([-46, -40], [46, 40], 17, '#ffffffd0') +
        oval(30, 40, 80, 30, glow('#ffffff', '#ffffffa0 50%', '#ffffff00')) +
        shape(smooth('54,-50 46,-20 54,10 46,50 110,50 110,-50'), '#fffbe0') +
        line('M52 -40Q42 -10 54 12T48 40', '#ffb43ac0', 4) +
        line(bodyOutline, '#ffffffb0', 6),
    ) +
    shape(smooth('80,-17 62,-28 34,-32 4,-27 -14,-19 10,-21 40,-22 64,-16'), '#ffffffd0') +
    eye(72, -5, 11, { ink, iris: '#ff8a1e' }) +
    oval(62, 12, 9, 6, glow('#ff5a8ac0', '#ff5a8a00')) +
    line('M95 10Q87 18 78 14', ink, 3.2);
  // The outer veils come first and the middle one last, so that it lies on top.
  const veils = [0, 4, 1, 3, 2].map((i) => veil(i, time)).join('');
  return (
    rays(132, time) +
    sparks(70, 130, time, five) +
    place(22, 4, veils + bentDrawing(crest + keel + body + bentDrawing(wing, flap), beat)) +
    twinkle(-84, -66, 18, time, 0.1) +
    twinkle(70, -52, 22, time, 0.35) +
    twinkle(-50, 62, 18, time, 0.6) +
    twinkle(84, 48, 16, time, 0.85)
  );
}

export default strip('lightfish', 12, (time) => picture(280, 268, swim(time)));
