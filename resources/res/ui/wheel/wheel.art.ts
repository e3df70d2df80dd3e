import { ball, down, glow, hoop, oval, picture, shape, short } from '#art/draw';
import { enamel, metal, white } from '#art/windows/materials';

const ink = '#3a1a08';
const reach = 190;

/**
 * One of the `count` fields of a wheel. Its tip is at the lower edge of the picture. It is white, so that its node can give it a colour.
 */
function sector(count: number) {
  const half = Math.PI / count;
  const [x, y] = [Math.sin(half) * reach, -Math.cos(half) * reach].map((value) => short(value));
  const d = `M0 0L-${x} ${y}A${reach} ${reach} 0 0 1 ${x} ${y}Z`;
  const width = 2 * Math.ceil(Math.sin(half) * reach + 2);
  return picture(width, reach + 4, `<path d="${d}" fill="${down('#d0d0d0', '#f4f4f4 30%', white)}" stroke="#5a3a20" stroke-width="3.2"/>`, [
    width / 2,
    reach + 2,
  ]);
}

const rim =
  hoop(206, ink, 34) +
  hoop(206, metal('#ffbe3c', ink), 28) +
  hoop(201, ink, 17) +
  hoop(201, down('#e0603a', '#7a2410'), 12.5) +
  hoop(191.5, ink, 3);

/** The button in the middle of the wheel. The game writes words on it. */
const hub =
  oval(0, 3, 58, 58, ink) +
  oval(0, -1, 55, 55, metal('#ffbe3c', ink)) +
  oval(0, -1, 45, 45, ink) +
  oval(0, -1, 42.5, 42.5, enamel('#e8382a', '#5a0a10')) +
  oval(0, -21, 28, 13, '#ffffff50');

const pointer =
  shape('M-31 -35Q0 -54 31 -35L0 33Z', ink) +
  shape('M-25 -32Q0 -47 25 -32L0 22Z', down('#fff6c4', '#ffbe3c 50%', '#c0680c')) +
  shape('M-25 -32Q0 -47 0 -42L0 22Z', '#ffffff38') +
  oval(0, -24, 12, 12, ink) +
  oval(0, -24, 9, 9, ball(white, '#ff6a5a 45%', '#b0141c'));

const lamp = (lit: boolean) =>
  (lit ? oval(0, 0, 17, 17, glow('#fff6b0', '#ffe04a70 45%', '#ffb02e00')) : '') +
  oval(0, 0, 7.4, 7.4, ink) +
  oval(0, 0, 6, 6, lit ? '#fffbe0' : ball('#ffd06a', '#d07a1c'));

export default {
  ...Object.fromEntries([6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16].map((count) => [`sector_${count}`, sector(count)])),
  /** The left half of the rim. The game mirrors it for the right half. */
  rim: picture(226, 452, rim, [226, 226]),
  /** The left half of the light on the wheel. The light doesn't turn. */
  shine: picture(
    190,
    380,
    oval(0, 0, 120, 120, glow('#ffffff70', '#ffffff00')) +
      shape('M-184 -20A185 185 0 0 1 184 -20Q95 -70 0 -70Q-95 -70 -184 -20Z', '#ffffff28'),
    [190, 190],
  ),
  hub: picture(120, 126, hub),
  pointer: picture(68, 90, pointer, [34, 52]),
  lamp_on: picture(36, 36, lamp(true)),
  lamp_off: picture(36, 36, lamp(false)),
};
