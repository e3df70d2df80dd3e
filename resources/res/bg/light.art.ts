import { across, glow, oval, picture, shape } from '#art/draw';

/** Several triangles on top of each other, which make the beam's sides soft. */
const beam = [96, 80, 64, 48, 32, 18].map((wide) =>
  shape(
    `M0 ${-wide * 0.08}L540 ${-wide}Q${540 + wide * 0.2} 0 540 ${wide}L0 ${wide * 0.08}Z`,
    across('#fff6c83c', '#fff0b018 45%', '#fff0b000'),
  ),
);

/** Light for lamps and windows, and the beam of the lighthouse, which points from its lamp to the right. */
export default {
  light: picture(160, 160, oval(0, 0, 76, 76, glow('#fff0b0c0', '#ffc85a60 40%', '#ff9a1c00'))),
  beam: picture(560, 220, beam.join(''), [8, 110]),
};
