import { deep } from './cannons/parts';
import { ball, blend, clipped, down, faded, glow, line, lines, oval, palette, picture, place, shape } from './draw';

// Parts of the display over the sea. They are dark glass with thin golden rims, so that the fish remain the brightest things on the screen.

export const night = '#04122b';
export const ink: string = palette.brownInk;
export const metal = down('#fffbd6', '#ffd860 30%', '#f0a52c 58%', '#a8600f');
export const steel = down('#ffffff', '#c8dcf2 30%', '#86a6cc 58%', '#3a5a8a');

/** A rectangle with round corners, centred on (0, 0). */
export function board(width: number, height: number, r: number) {
  const [x, y, k] = [width / 2, height / 2, r * 0.45];
  return (
    `M${-x + r} ${-y}L${x - r} ${-y}C${x - k} ${-y} ${x} ${-y + k} ${x} ${-y + r}L${x} ${y - r}C${x} ${y - k} ${x - k} ${y} ${x - r} ${y}` +
    `L${-x + r} ${y}C${-x + k} ${y} ${-x} ${y - k} ${-x} ${y - r}L${-x} ${-y + r}C${-x} ${-y + k} ${-x + k} ${-y} ${-x + r} ${-y}Z`
  );
}

export interface Glass {
  /** The colour of the thin line around the glass. */
  rim?: string;
  /** The colour of the glass at its top and at its bottom. */
  face?: readonly [string, string];
  opacity?: number;
}

/** A pane of dark glass that fills its picture and casts a soft shadow. */
export function glass(width: number, height: number, r: number, { rim = '#f3b33d', face = ['#0d2a55', night], opacity = 0.8 }: Glass = {}) {
  const d = board(width - 6, height - 8, r);
  return picture(
    width,
    height,
    faded(0.4, place(0, 1, shape(board(width, height - 2, r + 3), '#020c1f'))) +
      place(
        0,
        -1,
        faded(opacity, shape(d, down(...face))) +
          clipped(d, shape(`M${-width} ${-height / 2}H${width}V${-height / 2 + Math.min(14, height * 0.3)}H${-width}Z`, '#ffffff16')) +
          line(board(width - 8, height - 10, r - 1), rim, 2.2),
      ),
  );
}

/** The colours of the buttons' glass. Each colour stands for what the buttons do. */
export const glasses = {
  menu: '#1f78d8',
  shop: '#1c59b0',
  event: '#7a2ad0',
  benefit: '#12805a',
  call: '#b3261e',
  welfare: '#c07a10',
  bomb: '#3a4a78',
} as const;

export const medal = 84;

/** A round button: coloured glass in a golden ring, with a drawing about 80 wide that may reach over the ring. */
export const disc = (glassColour: string, motif: string, scale = 0.68) =>
  picture(medal, medal, ring(glassColour) + place(0, -1, motif, { scale }));

export const ring = (colour: string, r = 36, rim = metal) =>
  oval(0, 3, r + 2, r + 2, `${night}80`) +
  oval(0, 0, r + 1.6, r + 1.6, ink) +
  oval(0, 0, r, r, rim) +
  oval(0, 0, r - 3.4, r - 3.4, ink) +
  oval(0, 0, r - 4.8, r - 4.8, ball(blend(colour, '#ffffff', 0.28), `${blend(colour, night, 0.25)} 48%`, blend(deep(colour), night, 0.4))) +
  shape(`M${-r + 7.5} -6Q${-r + 10} ${-r + 7} 0 ${-r + 7}Q${r - 10} ${-r + 7} ${r - 7.5} -6Q0 -16 ${-r + 7.5} -6Z`, '#ffffff26') +
  line(`M${-r * 0.74} ${-r * 0.62}Q${-r * 0.5} ${-r * 0.88} ${-r * 0.1} ${-r * 0.96}`, '#ffffffd0', 2.2);

/** A coloured line on a wider dark one, which is visible on any sea. */
export const drawn = (d: string, colour: string, width: number, edge = 5.4, under = ink) =>
  lines(d, [under, width + edge], [colour, width]);

export const shine = (r: number, colour: string) => oval(0, 0, r, r, glow(`${colour}e0`, `${colour}70 45%`, `${colour}00`));
