import { knob } from '#art/cannons/inked';
import { bulge, gold, piece } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** A champion's laurel leaves. */
export default along(
  9,
  piece(smooth('0,-4 34,-22 84,-22 140,0 140,0 84,20 34,19 0,4'), across('#1f8a3a', '#5fd04a 45%', '#ffe26a 85%')) +
    line('M8 0L126 0M44 0L64 -13M70 0L90 -11M44 0L64 12M70 0L90 10', '#0f6a2aa0', 2.6) +
    knob(24, -18, 5.6, 5.6, bulge('#ff4a4a')),
  gold,
  '#3a7af0',
  { from: 70 },
);
