import { line, picture, smooth, solid } from '../draw';
import { both, ease, sharp, wave } from './motion';

// Round things that swim like a fish.

interface Fins {
  paint: string;
  ink: string;
  /** The colour and the width of the fins' rays. */
  rays: readonly [colour: string, width: number];
}

/** The pictures of the fins: at the tail, on the back, and on the side that faces the viewer. */
export function discFins({ paint, ink, rays: [colour, width] }: Fins) {
  const fin = (outline: string, rays: string) => solid(smooth(outline), paint, ink, 4.4) + line(rays, colour, width);
  const tail = fin(
    '0,0 -26,-22 -62,-62 -84,-58 -84,-58 -74,-22 -62,0 -74,24 -84,60 -84,60 -60,62 -26,24',
    'M-18 -6L-62 -44M-20 0L-50 -2M-18 6L-62 46',
  );
  const crest = fin('-44,8 -50,-24 -30,-46 4,-58 36,-50 36,-50 30,-24 46,8', 'M-26 2L-26 -34M0 0L6 -46M24 2L30 -40');
  const side = fin('0,0 16,18 18,44 2,60 -12,58 -12,58 -20,34 -14,8', 'M2 12L4 46M-5 14L-10 46');
  return {
    tail: picture(110, 150, tail, [96, 74]),
    crest: picture(116, 90, crest, [62, 70]),
    side: picture(60, 80, side, [28, 10]),
  };
}

/** The movement of the fins, of eyes that wink, and of a light on the disc's edge. */
export const paddling = (beat: number) => ({
  tail: { scaleX: wave(beat, 0.2, { beats: 2, middle: 0.88 }), angle: wave(beat, 7, { beats: 2, lag: 0.2 }) },
  crest: { angle: wave(beat, 4, { beats: 2, lag: 0.1 }) },
  side: { angle: wave(beat, 20, { beats: 2 }) },
  eyes: { scaleY: sharp(0, 1, 1.2, 1, 1.25, 0.1, 1.32, 1) },
  gleam: { ...both(ease(0.2, 0, 0.5, 1, 0.9, 0)), angle: sharp(0, 0, beat, 120) },
});
