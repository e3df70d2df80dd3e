/*
 * Draws a sunken ship and loose parts of ships as strings. Most of them start with a path for the
 * outline, paint it with light and shade, and clip planks, hoops or grain to it, so these lines
 * can run past the edge. Round timbers and ropes are made differently: the same path is drawn
 * several times, with a thinner and lighter line on top.
 */
import { across, blend, clipped, down, edge, line, lines, oval, place, shape } from '../draw';
import type { Tones } from './ground';

// Ships and things that fall from them. They lie on the point (0,0).

/** A sunken galleon with broken masts, 620 wide. */
export function galleon({ light, colour, dark }: Tones, sail: string) {
  const hull =
    'M-300 -214L-214 -196L-196 -128C-100 -96 70 -92 160 -120L262 -176C252 -80 190 4 110 24L-214 26C-266 -30 -286 -120 -300 -214Z';
  // Six sagging lines, which begin and end near or beyond the hull's sides and rely on the clip.
  const planks = [-160, -126, -92, -58, -24, 10].map((y) => `M-310 ${y}Q-30 ${y + 92} 260 ${y - 6}`).join('');
  const breach = 'M-50 -54L-20 -74L6 -56L38 -72L62 -40L100 -36L82 -6L44 8L20 -8L-10 10L-34 -12L-62 -18Z';
  // The feet of the two upright masts end just below the deck's edge, where the hull covers them.
  // The third line points out over the bow.
  const masts = 'M-126 -100L-146 -432M54 -96L74 -286M236 -160L352 -226';
  const yards = 'M-226 -356L-64 -380M-190 -236L-80 -250M0 -250L136 -232';
  const cloth =
    'M-222 -352C-200 -310 -204 -262 -226 -214L-190 -232L-172 -206L-148 -238L-118 -214L-98 -246L-72 -230C-60 -276 -60 -330 -70 -374Z';
  // Ropes, masts and sail must come before the hull, which hides their lower ends. The hole is
  // painted over the planks, and its beams are clipped to it, so they seem to lie inside the ship.
  return (
    line('M-144 -420L-300 -206M-144 -420L56 -110M74 -280L340 -220M74 -280L-40 -110', `${dark}80`, 2.5) +
    lines(masts, [dark, 17], [blend(colour, light, 0.4), 8]) +
    line(yards, dark, 9) +
    shape(cloth, across(`${sail}d0`, `${blend(sail, dark, 0.5)}b0`)) +
    shape(hull, down(light, `${colour} 40%`, dark)) +
    clipped(hull, line(planks, `${dark}70`, 4) + line('M-310 -196L-206 -178M-200 -112Q-20 -66 266 -162', light, 9)) +
    shape(breach, down(dark, blend(dark, colour, 0.3))) +
    clipped(breach, line('M-32 -100L-24 20M10 -100L14 20M52 -100L50 20', colour, 8)) +
    [-180, -124, 128, 176].map((x, i) => shape(`M${x} ${-78 + i * 2 - (i > 1 ? 8 : 0)}h24v22h-24Z`, dark)).join('') +
    edge(hull, 'above', 5, `${light}a0`)
  );
}

/** The ribs of a ship's hull, which stick out of the sand. */
export const ribs = (count: number, height: number, { light, colour, dark }: Tones) =>
  Array.from({ length: count }, (_, i) => {
    // The sine makes the ribs follow the shape of a hull. With 6 ribs and a height of 100, the
    // first is about 54 high, the fourth 99 and the last 64. The angle stays between 0.18 and 0.9
    // of a half turn, so no rib shrinks to nothing.
    const high = height * Math.sin(Math.PI * (0.18 + (i / count) * 0.72));
    // Ribs stand 0.26 of the height apart, to the right of (0,0). They start 20 below the ground,
    // bend to the left and lean back to the right at the tip.
    const d = `M${i * height * 0.26} 20C${i * height * 0.26 - high * 0.34} ${-high * 0.4} ${i * height * 0.26 - high * 0.2} ${-high * 0.8} ${i * height * 0.26 + high * 0.1} ${-high}`;
    return lines(d, [dark, height * 0.075], [colour, height * 0.05], [`${light}90`, height * 0.015]);
  }).join('');

/** A mooring post with a rope around it. */
export const post = (height: number, { light, colour, dark }: Tones) => {
  // Only the height changes: the post stays about 40 wide, and its foot goes 10 into the ground.
  const d = `M-19 10L-16 ${-height}L-4 ${-height - 9}L9 ${-height - 3}L17 ${-height + 4}L20 10Z`;
  // The turns are 0.04 of the height apart, which is 6 for a height of 150. As the dark line is 10
  // thick, they touch and look like one coil. They are not clipped, because the rope lies around
  // the post and sticks out at its sides.
  const turns = [0.62, 0.66, 0.7, 0.74].map((y) => `M-20 ${-height * y}Q0 ${-height * y + 11} 20 ${-height * y - 3}`).join('');
  return (
    shape(d, across(light, `${colour} 35%`, dark)) +
    clipped(d, line(`M-8 0L-7 ${-height}M4 0L3 ${-height}`, `${dark}80`, 3)) +
    lines(turns, [dark, 10], [blend(light, '#ffe0a0', 0.5), 6])
  );
};

/** A leaning anchor with its ring at the top. */
export function anchor(height: number, { light, colour, dark }: Tones) {
  const h = height;
  const d = `M0 ${-h * 0.82}V${-h * 0.08}M${-h * 0.2} ${-h * 0.68}H${h * 0.2}M${-h * 0.36} ${-h * 0.3}Q${-h * 0.28} ${-h * 0.02} 0 ${-h * 0.02}Q${h * 0.28} ${-h * 0.02} ${h * 0.36} ${-h * 0.3}`;
  const flukes = `M${-h * 0.44} ${-h * 0.24}L${-h * 0.37} ${-h * 0.42}L${-h * 0.26} ${-h * 0.25}ZM${h * 0.44} ${-h * 0.24}L${h * 0.37} ${-h * 0.42}L${h * 0.26} ${-h * 0.25}Z`;
  // Without `cx` the circle's middle is at x 0. Its lower edge is at 0.825 of the height, where
  // the shaft starts.
  const ring = (paint: string, width: number) =>
    `<circle cy="${-h * 0.9}" r="${h * 0.075}" fill="none" stroke="${paint}" stroke-width="${width}"/>`;
  // The wide dark lines come first and stay visible as an outline: for a height of 100 they are 10
  // thick under 6.6 of colour. The thin light line is moved up and to the left, towards the light.
  return (
    line(d, dark, h * 0.1) +
    ring(dark, h * 0.06) +
    shape(flukes, colour) +
    line(d, colour, h * 0.066) +
    ring(colour, h * 0.034) +
    place(-h * 0.014, -h * 0.01, line(d, `${light}b0`, h * 0.018))
  );
}

/** An upright barrel. */
export function barrel(height: number, { light, colour, dark }: Tones) {
  const [h, r] = [height, height * 0.36];
  // The sides curve only half as far as their control points: for a height of 100 the barrel is
  // about 60 wide at its ends and 73 in the middle.
  const d = `M${-r * 0.84} 0Q${-r * 1.2} ${-h / 2} ${-r * 0.84} ${-h}H${r * 0.84}Q${r * 1.2} ${-h / 2} ${r * 0.84} 0Z`;
  // The hoops sag in the middle, which makes the barrel look round. They reach past its widest
  // part, and the clip trims them.
  const hoops = [0.16, 0.36, 0.66, 0.86].map((y) => `M${-r * 1.1} ${-h * y}Q0 ${-h * y + r * 0.24} ${r * 1.1} ${-h * y}`).join('');
  return (
    shape(d, across(light, `${colour} 35%`, dark)) +
    clipped(d, line(`M${-r * 0.5} 0V${-h}M0 0V${-h}M${r * 0.5} 0V${-h}`, `${dark}70`, 3) + line(hoops, dark, h * 0.075)) +
    oval(0, -h, r * 0.84, r * 0.2, blend(colour, dark, 0.4))
  );
}
