/*
 * Gives cannon the parts of one cannon as strings, with later pieces lying over earlier ones. In
 * the housing the head comes first, then the belly, eyes, mouth, cheeks and crown. Each eye begins
 * with a dark oval of 18 and a skin-coloured one of 15, which leaves a rim of 3 and sets the eye
 * off from a head of the same colour.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, smile } from '#art/cannons/faces';
import { splash } from '#art/cannons/flashes';
import { band, bulge, column, gold, mouth, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { peck } from '#art/cannons/ways';
import { dots, down, line, oval, polygon, shape, smooth } from '#art/draw';

/**
 * Shared by the limb in side, the head and the rings around the eyes. The rings look like lids
 * only while they match the head, so change all of them here.
 */
const skin = '#6ad04a';

/** The frog prince on his lily pad. */
export default cannon({
  light: shots[10239].light,
  muzzle: 110,
  way: peck,
  flash: splash,
  aura:
    piece(smooth('0,66 40,64 72,46 82,22 66,2 0,-10 -66,2 -82,22 -72,46 -40,64'), down('#3fb88a', '#1a6a5a')) +
    line('M0 30L64 14M0 30L70 40M0 30L-64 14M0 30L-70 40M0 30L34 60M0 30L-34 60', '#8af0c080', 3.4),
  side: piece(smooth('18,14 38,-4 56,2 62,20 76,32 68,40 56,36 50,46 42,38 32,46 24,36'), bulge(skin)) + dots('46,12 52,22', '#3a9a3c', 6),
  barrel: column('19,-86 19,-86 23,-40 29,4 29,4 0,14', '#3a8ad8') + band(-66, 22, 7) + band(-48, 23, 7) + mouth(-110, 29, gold, '#b0ff8a'),
  housing:
    piece(smooth('0,-18 22,-20 46,-2 50,18 36,38 0,47 -36,38 -50,18 -46,-2 -22,-20'), bulge(skin)) +
    shape(smooth('0,26 30,20 40,24 28,37 0,44 -28,37 -40,24 -30,20'), '#e8ffb0') +
    pair(
      oval(26, -18, 18, 18, '#2f1016') +
        oval(26, -18, 15, 15, bulge(skin)) +
        oval(26, -18, 10.4, 11, '#ffffff') +
        oval(25, -17, 6.8, 8, '#1d1020') +
        oval(22.4, -21, 2.6, 2.8, '#ffffff'),
    ) +
    smile(19, 22) +
    cheeks(37, 14) +
    piece(polygon('-15,-26 -19,-48 -8,-38 0,-54 8,-38 19,-48 15,-26'), round(gold), 2.8) +
    dots('0,-33 0,-33', '#ff4a6a', 7),
});
