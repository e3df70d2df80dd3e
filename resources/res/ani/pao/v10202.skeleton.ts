/*
 * Describes a cannon of ice, in layers for the side, barrel, housing and core. The side crystals
 * overlap near the base, where the later ones lie in front.
 */
import { cannon } from '#art/cannons/cannon';
import { band, gem, housing, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line, polygon, slant } from '#art/draw';

const ice = slant('#f4feff', '#7fe0ff 35%', '#2a94f0 70%', '#1450b8');
/**
 * The ridge is a separate line from near the tip to the base, so it has to be moved along with the
 * outline.
 */
const crystal = (outline: string, ridge: string) => piece(polygon(outline), ice) + line(ridge, '#ffffffc0', 2.4);

/** A group of ice crystals. */
export default cannon({
  light: shots[10202].light,
  muzzle: 112,
  side:
    crystal('14,14 26,-34 44,-74 54,-30 34,16', 'M44 -70L35 12') +
    crystal('16,18 48,-16 86,-34 72,4 36,26', 'M82 -30L36 22') +
    crystal('14,22 48,18 76,34 44,46 16,34', 'M72 33L18 28'),
  barrel:
    piece(polygon('-18,-88 18,-88 28,4 0,14 -28,4'), ice) +
    line('M-6 -88L-9 8M8 -88L13 8', '#ffffff90', 2.6) +
    band(-36, 27, 9, '#d8f2ff') +
    mouth(-112, 28, '#8fd8ff', '#3cf0ff'),
  housing: housing(39, '#9adcff', '#2a6ae0'),
  core: gem(16, '#5fe8ff'),
});
