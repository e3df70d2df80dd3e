/*
 * Draws a brass clockwork fish with a window onto its gears, and hands it to the swimmer as a
 * trunk plus jointed parts. Small helpers produce repeated details such as rivets and toothed
 * wheels as strings of shapes. The swimmer bends the body along the spine, while the run animation
 * turns the machinery by the names given in the parts. The steam stream contributes both parts and
 * motion, and the two belong together.
 */
import { down, line, lines, oval, shape, slant, smooth } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { eyes, teeth } from '#art/skeletons/faces';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { stream } from '#art/skeletons/stream';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#3a1a14';
const width = 3.8;
const brass = slant('#fff6c8', '#f2b04a 40%', '#a0521a');
const copper = slant('#ffd8b8', '#e0784a 42%', '#8a2f1c');
const iron = slant('#dff0ff', '#8aa4c0 45%', '#46587a');
const piece = moulded({ ink, width });
/**
 * Takes points as "x,y x,y" with single spaces; a double space would add a stray rivet at the
 * origin. The pale dot sits slightly up and to the left, which leaves the ink rim thicker on the
 * opposite side.
 */
const rivets = (points: string) =>
  points
    .split(' ')
    .map((point) => point.split(',').map(Number))
    .map(([x = 0, y = 0]) => oval(x, y, 4.6, 4.6, ink) + oval(x - 0.6, y - 0.8, 2.8, 2.8, '#fff2b8'))
    .join('');

/** A toothed wheel, centred on (0,0). */
const gear = (r: number, count: number, paint: string) => {
  // Four points make one tooth: two on the outer radius, then two on the inner one. The wheel with
  // 8 teeth gets 32 points, 11.25 degrees apart.
  const rim = Array.from({ length: count * 4 }, (_, i) => {
    const turn = ((i + 0.5) / (count * 4)) * 2 * Math.PI;
    // For a radius of 23 the teeth reach 23 and the gaps go down to about 17.9.
    const reach = i % 4 < 2 ? r : r * 0.78;
    return `${i ? 'L' : 'M'}${Math.cos(turn) * reach} ${Math.sin(turn) * reach}`;
  }).join('');
  // The outline is twice the wanted width because the fill covers its inner half. The spokes are
  // painted over the dark hole, reaching 0.6 of the radius to overlap the rim, and the axle goes
  // on last to cover their crossing.
  return (
    line(`${rim}Z`, ink, width * 2) +
    shape(`${rim}Z`, paint) +
    oval(0, 0, r * 0.5, r * 0.5, ink) +
    oval(0, 0, r * 0.42, r * 0.42, '#5a2a1a') +
    lines(`M${-r * 0.6} 0L${r * 0.6} 0M0 ${-r * 0.6}L0 ${r * 0.6}`, [ink, r * 0.26], ['#fff0b0', r * 0.13]) +
    oval(0, 0, r * 0.17, r * 0.17, ink)
  );
};
/**
 * The puffs start at (-6, -132), the middle of the chimney's mouth, which spans -28 to 16 at its
 * top. Move both together.
 */
const steam = stream('steam', {
  things: [oval(0, 0, 17, 15, '#ffffffb0') + oval(-12, 5, 11, 10, '#ffffffa0'), oval(0, 0, 13, 12, '#ffffff90')],
  count: 5,
  from: [-6, -132],
  way: [-90, -90],
  swing: 26,
  grow: [0.4, 1.5],
  alpha: 0.8,
  behind: true,
});

/**
 * The hoops are drawn twice: a wide dark band, then a thin pale line shifted 2 to the left as its
 * highlight.
 */
const body = trunk({
  outline: '148,6 138,-40 104,-74 50,-88 -6,-80 -58,-58 -100,-30 -128,-14 -128,14 -100,28 -58,54 -6,76 50,84 104,72 138,44',
  paint: brass,
  ink,
  width,
  belly: '160,34 100,40 40,44 -30,34 -140,8',
  bellyPaint: down('#ffc49a', '#a8462a'),
  marks:
    line('M62 -100Q84 0 62 100M-14 -100Q8 0 -14 100M-70 -80Q-54 0 -70 80', '#7a3414', 8) +
    line('M60 -100Q82 0 60 100M-16 -100Q6 0 -16 100M-72 -80Q-56 0 -72 80', '#fff0b0b0', 2.6),
  gloss: '116,-48 98,-62 48,-76 -8,-68 -70,-40 -8,-54 48,-62 90,-52',
});

/**
 * The pane, wheel, cog and glass are listed from back to front, so that the tinted glass lies over
 * the gears. The gear centres are about 32 apart while their radii add up to 36, so the teeth
 * reach into the other gear's gaps; a new size for one gear needs a new joint.
 */
export default swimmer({
  body,
  beat: 1.5,
  swing: 18,
  waves: 0.4,
  spine: '20,0 -6,0 -32,0 -58,0 -84,0 -106,0',
  parts: {
    ...steam.parts,
    propeller: {
      drawing: piece(
        '-140,-6 -150,-40 -140,-74 -122,-66 -124,-30 -130,0 -122,34 -122,66 -140,74 -150,40 -140,6',
        iron,
        line('M-136 -60L-136 60', '#ffffff90', 4),
      ),
      joint: [-136, 0],
      behind: true,
    },
    hub: { drawing: piece('-150,-12 -118,-20 -108,0 -118,20 -150,12 -160,0', copper), joint: [-134, 0] },
    chimney: {
      drawing: piece(
        '-22,-70 -20,-116 -28,-118 -28,-134 16,-134 16,-118 8,-116 12,-74',
        copper,
        line('M-18 -104L8 -104M-18 -90L10 -90', '#5a1c10a0', 5),
      ),
      joint: [-4, -74],
      behind: true,
    },
    key: {
      drawing:
        piece(
          '56,-78 60,-104 50,-112 28,-116 22,-138 38,-154 58,-146 66,-130 76,-146 96,-152 110,-136 104,-114 82,-110 74,-104 76,-80',
          iron,
          '',
        ) +
        oval(42, -134, 8, 8, ink) +
        oval(90, -132, 8, 8, ink),
      joint: [66, -80],
      behind: true,
    },
    farFin: { drawing: piece('40,66 34,104 10,120 0,106 6,70', copper), joint: [26, 66], behind: true, flap: 10, lag: 0.5 },
    // A pane of glass, through which its gears are visible.
    pane: {
      drawing:
        oval(-4, 0, 50, 47, ink) +
        oval(-4, 0, 46, 43, copper) +
        oval(-4, 0, 38, 35, ink) +
        oval(-4, 0, 35, 32, down('#1c2c5a', '#3a70a8')) +
        rivets('-46,0 38,0 -4,-39 -4,39 -34,-28 26,-28 -34,28 26,28'),
      joint: [-4, 0],
    },
    wheel: { picture: cut(gear(23, 8, brass)), joint: [-12, 4] },
    cog: { picture: cut(gear(13, 6, copper)), joint: [16, -12] },
    glass: { drawing: line(smooth('-32,-8 -24,-22 -8,-28', false), '#ffffffc0', 6) + oval(-4, 0, 35, 32, '#a8e8ff28'), joint: [-4, 0] },
    mouth: {
      drawing:
        line(smooth('142,16 104,26 80,22 92,44 120,54 140,40'), ink, 7) +
        shape(smooth('142,16 104,26 80,22 92,44 120,54 140,40'), down('#3a0f10', '#ff8a3a')),
      joint: [110, 30],
    },
    jaw: {
      drawing:
        teeth('136,38 90,42', [10, 10, 10, 10], ink) +
        piece('76,34 76,34 110,48 144,32 144,32 142,56 116,70 82,66 66,50', iron, rivets('84,52 104,58 124,54')),
      joint: [72, 40],
    },
    fin: {
      drawing:
        piece('30,46 14,86 -20,112 -42,110 -36,80 -8,48', copper, line('M14 56Q4 84 -28 100M26 56Q18 90 -10 106', '#5a1c1090', 4)) +
        rivets('10,58'),
      joint: [12, 50],
      flap: 14,
    },
    lamp: { drawing: oval(96, -20, 33, 33, ink) + oval(96, -20, 29, 29, brass) + rivets('96,-45 71,-20 121,-20 96,5'), joint: [96, -20] },
    eye: eyes(96, -20, 19, { ink, iris: '#4af0e0', skin: '#c8783a' }),
  },
  own: ({ run }) => {
    // Two keys give a steady turn from 0 to the given angle over the whole run.
    const turns = (size: number): [number, number][] => [
      [0, 0],
      [run, size],
    ];
    // The gears turn in opposite directions by whole turns, -720 being two and 1080 three, so they
    // end in the pose they began with. The key and the propeller have no middle for their scale,
    // so they shrink through zero and flip, which looks like spinning around an axis in the
    // picture plane. The jaw chatters twice early on and rests after 0.34 of the run.
    return {
      run: together(steam.run(run), {
        bones: {
          wheel: { angle: turns(-720) },
          cog: { angle: turns(1080) },
          key: { scaleX: wave(run, 1, { beats: 3, lag: 0.25 }) },
          propeller: { scaleY: wave(run, 1, { beats: 10, lag: 0.25 }) },
          jaw: { angle: ease(0, 0, run * 0.2, -14, run * 0.24, 3, run * 0.3, -14, run * 0.34, 0, run, 0) },
        },
      }),
    };
  },
});
