/*
 * Describes a sea as an object of separate layers, from the water at the back to the side pieces,
 * the rays and the speck, and satisfies Sea has the compiler check it. Within a layer, later
 * strings cover earlier ones. The colours and tones here are shared between layers, so the lamps,
 * loudspeakers and side lights match. The sides mirror each other in x, with other seeds and lamp
 * colours.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { bulbs, crowd, speaker, spotlight } from '#art/sea/concert';
import { crag, hills, paving, tones } from '#art/sea/ground';
import { clear, foot, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';

/**
 * A colour, not the layer: the key water in the export has its own value. Here it is mixed into
 * the tones of things further off.
 */
const water = '#5a2a9c';
/**
 * Pink lights the left and cyan the right in the water, the large loudspeakers and the outer
 * spotlights. The small far loudspeakers swap the two.
 */
const pink = '#ff5ac8';
const cyan = '#4ae0ff';
const amber = '#ffc04a';
/**
 * One list for the three rows of bulbs, so the side rows show the same colours as the long one.
 */
const lamps = [pink, amber, cyan, '#a08aff'];
const stone = tones('#8a5ac0', water, 0.4, '#1a0840');
/**
 * The front loudspeakers and the rocks at their feet share these tones, which take less of their
 * second colour, 0.3, than the far ones with 0.5.
 */
const crate = tones('#5a3a90', '#2c1260', 0.3, '#0e0428');
const far = tones('#8a60c8', water, 0.5, '#1c0a4c');
/**
 * Nearly level, from 286 at the ends to 298 in the middle, close to the 300 given to the paving.
 * The list is used for the ground and again for the ripples of light on it, which would drift off
 * the surface if they had a list of their own.
 */
const boards = [286, 292, 296, 298, 298, 298, 296, 292, 286];

/** The Rock Star's stage, with all its lamps on and a large audience. */
export default {
  water: soft(
    depths(['#7a3ad0', '#5a28ac 28%', '#34147c 62%', '#160640'], '#ff9ae8', 0, 0.8) +
      shine(-420, 40, 420, pink, 0.36) +
      shine(420, 40, 420, cyan, 0.34),
  ),
  far: hazy(
    blurred(
      2,
      place(-330, 300, speaker(260, far, pink)) +
        place(-330, 44, speaker(150, far, cyan)) +
        place(330, 300, speaker(260, far, cyan)) +
        place(330, 44, speaker(150, far, pink)) +
        place(0, 304, crowd(5, 1500, 74, '#3c1a80')),
    ) +
      blurred(
        5,
        place(-380, -foot, spotlight(690, 240, 120, pink)) +
          place(380, -foot, spotlight(690, -240, 120, cyan)) +
          place(0, -foot, spotlight(700, 0, 150, '#fff0c0', '70')),
      ),
  ),
  middle: clear(
    place(0, -foot + 26, bulbs(1100, 46, 17, lamps, '#2a1058')) +
      place(-760, -foot + 26, bulbs(420, 40, 6, lamps, '#2a1058')) +
      place(760, -foot + 26, bulbs(420, 40, 6, lamps, '#2a1058')) +
      rough(8, 9, place(-760, 390, crag(4, 280, 330, stone))) +
      rough(9, 9, place(770, 390, crag(9, 280, 350, stone))) +
      rough(2, 4, hills(boards, down('#c890f0', '#6a38b0 45%', '#241058')), 0.5) +
      paving(300, '#ffd8ff40') +
      rippled(6, hills(boards, '#ffc8ff50')) +
      corners('#10042c'),
  ),
  left: left(
    worn(2, 1, place(84, -30, speaker(250, crate, pink)) + place(80, -282, speaker(150, crate, amber))) +
      rough(4, 8, place(10, 30, crag(3, 220, 80, crate)) + place(190, 40, crag(6, 230, 90, crate))) +
      nook('#0c0224'),
  ),
  right: right(
    worn(2, 1, place(-84, -30, speaker(250, crate, cyan)) + place(-80, -282, speaker(150, crate, pink))) +
      rough(6, 8, place(-10, 30, crag(5, 220, 80, crate)) + place(-190, 40, crag(8, 230, 90, crate))) +
      nook('#0c0224', -1),
  ),
  rays: soft(beams(17, 8, '#ff9af0', 0, 0.34)),
  speck: mote('#ffb0f0', 28),
} satisfies Sea;
