import { knob } from '#art/cannons/inked';
import { bulge, cog, ink, piece } from '#art/cannons/parts';
import { spread } from '#art/cannons/spread';
import { dots, down, line } from '#art/draw';

/** Brass feathers on gears. */
export default spread(
  7,
  piece('M0 -6L40 -13L130 -13L150 0L130 13L40 13L0 6Z', down('#fff0b0', '#e8a83c 50%', '#a85a1a')) +
    line('M44 0L126 0', '#7a3a10', 3) +
    dots('52,0 88,0 124,0', ink, 9) +
    dots('52,0 88,0 124,0', '#fff6d0', 4.6),
  piece(cog(30, -10, 32, 10), bulge('#d88a3a')) + knob(30, -10, 10, 10, bulge('#6ae0ff')),
);
