import { ball, down, line, onBothSides, oval, palette, picture, place, shape, solid } from '#art/draw';
import { rect } from '#art/windows/materials';
import { cloud } from '#art/windows/ornaments';

const ink = palette.brownInk;

const knob = (y: number) => oval(0, y, 17, 15, ink) + oval(0, y, 13.4, 11.4, ball('#fff2b0', '#ffb62e 55%', '#a8600f'));
const roller =
  knob(-146) +
  knob(146) +
  solid('M-21 -138H21V138H-21Z', down('#ff7a5a', '#c8283a 30%', '#7a0f1c'), ink, 5) +
  shape('M-13 -134H-4V134H-13Z', '#ffffff40') +
  [-122, 122].map((y) => solid(`M-23 ${y - 8}H23V${y + 8}H-23Z`, down('#fff2b0', '#f0a52c 60%', '#a8600f'), ink, 3)).join('');

/** The paper between the rollers. The game unrolls it. */
const paper =
  solid('M-330 -112H330V112H-330Z', down('#e8c88a', '#fff4d4 18%', '#fff8e4 50%', '#fff0c8 82%', '#dcb470'), ink, 5) +
  line('M-328 -94H328M-328 94H328', '#c8283a', 6) +
  line('M-328 -84H328M-328 84H328', '#e8a83c', 2.6) +
  onBothSides(place(262, 52, cloud, { scale: 0.5 }));

/** The frame of a digit. */
const cell =
  rect(-48, -62, 96, 124, 16, ink) +
  rect(-44, -58, 88, 116, 13, down('#fff2b0', '#f0a52c 60%', '#a8600f')) +
  rect(-38, -52, 76, 104, 9, ink) +
  rect(-36, -50, 72, 100, 8, down('#3a060c', '#7a0f1c 50%', '#3a060c'));

/** The scroll on which the game writes points of the dragon girl's sea. */
export default { paper: picture(668, 236, paper), roller: picture(60, 330, roller), cell: picture(100, 128, cell) };
