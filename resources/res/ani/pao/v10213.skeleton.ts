/*
 * Assembles a pagoda cannon from small helpers that turn a height and a half width into a floor or
 * a roof. The barrel is stacked from the bottom floor up, so a later floor hides the ridge of the
 * roof beneath it. The key named housing takes the result of the imported housing() helper, with a
 * gold sign drawn on top.
 */
import { cannon } from '#art/cannons/cannon';
import { blossom } from '#art/cannons/flashes';
import { rod } from '#art/cannons/inked';
import { gold, housing, ink, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { glow, line, lines, polygon, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Used for the walls, the edge of the lantern glow and the housing.
 */
const red = '#e2383c';
const tile = '#1fa890';
/**
 * The wall goes from y down to y + height and is 2 units wider on both sides at its foot. The lit
 * window starts 15 below the top, so height must be more than 15: storey(-58, 20, 22) puts it from
 * -43 to -36.
 */
const storey = (y: number, half: number, height: number) =>
  piece(polygon(`${-half},${y} ${half},${y} ${half + 2},${y + height} ${-half - 2},${y + height}`), round(red)) +
  rod(`M0 ${y + 15}L0 ${y + height}`, '#ffe26a', half * 0.7);
/**
 * Lists the right half from ridge to underside, starting and ending on x = 0, for symmetric(). For
 * eaves(-30, 34) the ridge is at -47 and the tip at x 47, y -39.
 */
const eaves = (y: number, half: number) =>
  symmetric(`0,${y - 17} ${half * 0.7},${y - 9} ${half + 13},${y - 9} ${half + 13},${y - 9} ${half},${y + 5} 0,${y + 3}`);
/**
 * The gold trim comes after the tiles and bows upward in the middle, ending at plus and minus
 * half, 13 short of the eave tips.
 */
const roof = (y: number, half: number) =>
  piece(smooth(eaves(y, half)), round(tile)) + line(`M${-half} ${y + 2}Q0 ${y - 3} ${half} ${y + 2}`, gold, 3.4);

/** A pagoda with three floors and lanterns. */
export default cannon({
  light: shots[10213].light,
  muzzle: 126,
  lift: 10,
  way: ring,
  flash: blossom,
  side:
    rod('M16 0Q40 -34 66 -28L66 -16', gold, 4) +
    lines('M66 40L66 58M60 40L58 54M72 40L74 54', [ink, 6], [gold, 3]) +
    piece(smooth('58,-14 74,-14 88,0 90,14 84,30 74,38 58,38 48,30 42,14 44,0'), glow('#fff6a0', '#ff7a2a 45%', red)) +
    line('M60 -12Q50 12 60 36M72 -12Q82 12 72 36', '#a0142490', 3) +
    piece('M56 -19L76 -19L76 -11L56 -11Z', round(gold), 2.4) +
    piece('M56 35L76 35L76 43L56 43Z', round(gold), 2.4),
  barrel:
    storey(-24, 26, 34) +
    roof(-30, 34) +
    storey(-58, 20, 22) +
    roof(-62, 27) +
    mouth(-126, 20, gold, '#ffe26a') +
    storey(-88, 15, 20) +
    roof(-92, 20),
  housing: housing(41, gold, red) + line('M-12 -4L12 -4M-16 8L16 8M-12 20L12 20M0 -10L0 26', '#ffe26a', 5),
});
