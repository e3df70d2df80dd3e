/*
 * Draws the ox from back to front, from the hooves to the eyes. The horns come before the ears and
 * the head, which cover their roots. The callback doesn't read the beaten state, so the shapes
 * listed here are the same in both.
 */
import { eachSide, line, lines, oval, slant } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

/**
 * Passed to guard, and used here for the nostrils and the dark edge of the nose ring: strokes of
 * 13 and 6 leave 3.5 of it on each side.
 */
const ink = '#4a1e08';
const hide = slant('#ffe08a', '#f0a02a 45%', '#a8520c');
const ivory = slant('#ffffff', '#ffeec0 50%', '#c99a5a');

/** The golden ox with its huge horns and shoulders, one of the black tortoise's guards. */
export default guard('niu', ink, ({ part, eyes }) =>
  [
    eachSide((side) => part(at(side * 34, 82, '-18,-12 18,-12 22,14 -20,14', side), slant('#6a4a3a', '#2e1a14'))),
    part(
      symmetric('0,0 40,4 72,22 80,50 58,84 24,92 0,94'),
      slant('#ff7a5a', '#c81e3a 50%', '#6a0a2e'),
      line('M-90 40Q0 76 90 40', '#ffd24a', 9),
    ),
    eachSide((side) => part(at(side * 78, 58, '-18,-16 10,-22 24,-4 18,18 -6,24 -22,8', side), hide)),
    eachSide((side) =>
      part(
        at(0, 0, '30,-54 58,-42 78,-52 84,-74 74,-100 74,-100 100,-82 104,-48 88,-22 56,-14 32,-26', side),
        ivory,
        line(`M${side * 52} -60L${side * 50} -8M${side * 62} -60L${side * 64} -8`, '#e0962a', 6),
      ),
    ),
    eachSide((side) => part(at(0, 0, '40,-22 66,-16 88,-4 88,-4 74,12 50,8', side), hide)),
    part(symmetric('0,-68 34,-62 54,-36 50,-6 40,24 22,46 0,50'), hide),
    part('-26,-56 -16,-76 0,-70 4,-86 18,-70 28,-58 12,-44 0,-34 -12,-46', slant('#a85a2a', '#5a2410')),
    part(symmetric('0,2 26,4 44,20 36,42 16,52 0,54'), slant('#fff0d8', '#f4b890 55%', '#c0704a')),
    oval(-16, 20, 6, 8, ink) + oval(16, 20, 6, 8, ink),
    lines('M-12 40Q-16 64 0 66Q16 64 12 40', [ink, 13], ['#ffd24a', 6]),
    eyes(24, -18, 11.5, '#c8501a'),
  ].join(''),
);
