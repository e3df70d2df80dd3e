import { blend, eachSide, line, type Point } from '../draw';
import { at, symmetric } from '../skeletons/points';
import { cheeks, nose } from './face';
import { flesh } from './piece';

/** A person's head without eyes, mouth and hair. The chin is at the height -160, the forehead at -300. */
export const face = (skin: string, ink: string) =>
  eachSide((side) => flesh(ink)(at(0, 0, '66,-238 78,-244 86,-230 82,-212 68,-206', side), skin)) +
  flesh(ink)(symmetric('0,-304 -48,-296 -74,-258 -75,-216 -56,-178 -24,-161 0,-159'), skin) +
  cheeks(0, -194, 48) +
  nose(0, -203, skin, ink);

export const hand = ([x, y]: Point, skin: string, ink: string, side = 1) =>
  flesh(ink)(at(x, y, '-13,-7 -4,-15 9,-14 16,-4 13,10 1,15 -12,10', side), skin) +
  line(
    [-6, 0, 6].map((dy) => `M${x + side * 5} ${y + dy - 1}L${x + side * (14 - Math.abs(dy) * 0.3)} ${y + dy}`).join(''),
    blend(skin, ink, 0.5),
    2.6,
  );

const palm =
  '-12,11 -13,-3 -23,-9 -24,-18 -15,-20 -8,-14 -10,-30 -3,-37 4,-31 5,-20 11,-33 19,-33 20,-24 15,-14 25,-21 31,-16 27,-6 15,4 11,12';

/** An open hand with its fingers up, or turned clockwise. */
export const openHand = ([x, y]: Point, skin: string, ink: string, side = 1, turn = 0) => {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const outline = at(0, 0, palm, side).map(([px, py]): Point => [x + px * cos - py * sin, y + px * sin + py * cos]);
  return flesh(ink)(outline, skin, '', 3.9);
};
