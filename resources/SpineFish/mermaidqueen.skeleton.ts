/*
 * Turns the shared mermaid figure into a queen by recolouring it, leaving out the shield and
 * adding a shell, a crown and a shining pearl. `mermaid` receives the recolouring function, the
 * names to leave out and the extra parts, whose depths place the shell behind her and the others
 * in front.
 */
import { ball, down, line, oval, type Point, picture, pointsOf, slant } from '#art/draw';
import { twinkle } from '#art/effects/light';
import { mermaid } from '#art/skeletons/mermaidFigure';
import { moulded } from '#art/skeletons/moulded';
import { symmetric } from '#art/skeletons/points';

const ink = '#2a1048';
const piece = moulded({ ink, width: 4.4 });

/** Replaces colours of the usual mermaid, so that the queen has golden hair and a violet and teal tail. */
const colours = {
  '#d8fff0': '#fffbd0',
  '#3fdcc0': '#ffc83a',
  '#0d7a94': '#c4640f',
  '#ffc2a8': '#c8fff4',
  '#ff5a7c': '#3ac0e0',
  '#a3186e': '#4a1ea0',
  '#fff0b0': '#f4d8ff',
  '#ff9a5a': '#b06af0',
  '#e8306e': '#5a22b8',
};
/**
 * Replacements run one after another, so a new colour must not also be a key further down, or it
 * would be replaced again. Only the six digits are matched: `#ff5a7c80` would become `#3ac0e080`
 * and keep its alpha.
 */
const dyed = (drawing: string) => Object.entries(colours).reduce((text, [from, to]) => text.replaceAll(from, to), drawing);

/**
 * The points serve twice, as the outer ends of the ribs and as the places of the small pearls on
 * the rim.
 */
const ribs = pointsOf('-196,-56 -172,-152 -104,-226 0,-256 104,-226 172,-152 196,-56');
/** The open scallop behind her, in which she rides. */
const shell =
  piece(
    symmetric('0,64 -44,60 -60,40 -128,30 -186,0 -216,-58 -206,-112 -188,-124 -184,-176 -150,-214 -122,-222 -92,-258 -46,-274 0,-268'),
    slant('#ffffff', '#ffc0e0 40%', '#d85ab0'),
    ribs.map(([x, y]) => line(`M${x * 0.12} 40Q${x * 0.5} ${y * 0.4} ${x} ${y}`, '#a02a8490', 6)).join(''),
  ) +
  ribs.map(([x, y]: Point) => oval(x * 1.0, y * 1.0, 11, 11, ink) + oval(x, y, 8, 8, ball('#ffffff', '#fff4fa 45%', '#d8a8d0'))).join('');

/**
 * Drawn around 82, -30, the same point at which the part is hung, so move both together.
 */
const pearl =
  oval(82, -30, 36, 36, ink) +
  oval(82, -30, 32, 32, ball('#ffffff', '#f0f8ff 40%', '#b8c0f0 80%', '#8a78d8')) +
  line('M62 -42Q70 -54 84 -55', '#ffffff', 5);
const crown =
  piece(
    symmetric('0,-236 0,-236 -12,-198 -12,-198 -30,-224 -30,-224 -34,-190 -34,-190 -54,-204 -54,-204 -50,-164 -50,-164 -26,-170 0,-173'),
    down('#fffbd0', '#ffcf3a 45%', '#c4640f'),
  ) +
  [
    [0, -190, '#ff4a8a'],
    [-30, -184, '#3fd0ff'],
    [30, -184, '#3fd0ff'],
  ]
    .map(
      ([x, y, colour]) =>
        oval(+(x ?? 0), +(y ?? 0), 8.4, 9.4, ink) + oval(+(x ?? 0), +(y ?? 0), 6, 7, ball('#ffffff', `${colour} 50%`, ink)),
    )
    .join('');

/** The queen of the mermaids shows what she is worth: the number rolls out of her pearl. */
export default mermaid({
  dyed,
  without: ['shield'],
  more: {
    shell: { on: 'whole', at: [0, 30], drawing: shell, depth: -6 },
    diadem: { on: 'head', at: [0, -170], drawing: crown, depth: 9 },
    pearl: { on: 'shieldArm', at: [82, -30], drawing: pearl, depth: 11 },
    gleam: { on: 'pearl', at: [70, -44], picture: picture(90, 90, twinkle(42)), glow: true, depth: 12 },
  },
});
