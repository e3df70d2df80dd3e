/*
 * Builds a bright coral scene in which one set of colours serves two depths. The middle layer
 * takes it strongly hazed, the sides only slightly, and the far layer has pale tones of its own.
 * Each layer is a joined string painted from first to last, so the corals come before the crags
 * that cover their feet. Both depths and beams get -120, and the two should change together.
 */
import { down, place } from '#art/draw';
import { bush, fan, tubes } from '#art/fish/coral';
import { hazed } from '#art/fish/sea';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook } from '#art/sea/light';
import { anemone, plates, ribbons } from '#art/sea/plants';

/**
 * Besides the hazed corals it tints the stone, the anemone and the ribbons of the middle layer,
 * each at 0.45 or 0.5. Things that stand side by side there should use it too, or they seem to
 * float at another depth.
 */
const water = '#1f93d6';
/**
 * Each coral takes one of the bright colours plus dark from the same hazed set. Taking the two
 * from different sets would mix the depths within one plant.
 */
const colours = { pink: '#ff6f9c', orange: '#ff9a4a', violet: '#a06af0', yellow: '#ffd060', teal: '#38d0b8', dark: '#28226e' };
const middle = hazed(colours, water, 0.5);
/**
 * Uses a deeper blue than water and only 0.2 of it. The anemone on the left and the plates on the
 * right mix the same blue in once more at 0.16, on top of this haze.
 */
const near = hazed(colours, '#1668b8', 0.2);
/**
 * Called without a fourth colour, as are the other tones here, so that argument is optional.
 */
const haze = tones('#5fa8d8', '#45b4e4', 0.55);
const stone = tones('#8a86d0', water, 0.45);
const rock = tones('#5a58b0', '#1a4c9c', 0.3);
const grass = tones('#3fd0a0', '#1a6cb0', 0.34);
/**
 * Shapes both the sand and the ripples on it. The anemone and the ribbons are painted before the
 * sand, so moving them down hides more of them.
 */
const sand = [226, 250, 286, 306, 300, 288, 282, 262, 236];

/** A coral garden in shallow water at noon. */
export default {
  water: soft(depths(['#52d6f4', '#2ca8e4 30%', '#1779c6 65%', '#0e4f9c'], '#f0ffff', -120)),
  far: hazy(
    blurred(3, worn(3, 14, hills([30, 90, 170, 216, 236, 210, 160, 80, 50], down('#48b4e4', '#1d80c8 60%', '#1a74bc')))) +
      blurred(
        2,
        worn(
          5,
          12,
          place(-590, 310, crag(2, 260, 270, haze)) +
            place(-410, 320, crag(3, 200, 150, haze)) +
            place(450, 320, crag(4, 260, 190, haze)) +
            place(630, 310, crag(5, 260, 330, haze)),
        ) +
          place(-430, 180, plates(3, 130, tones('#ff8fb0', '#45b4e4', 0.72))) +
          place(470, 150, plates(5, 150, tones('#b08af0', '#45b4e4', 0.7))),
      ),
  ),
  middle: clear(
    place(-640, 200, bush(4, 190, middle.pink, middle.dark)) +
      place(-520, 272, tubes(4, 120, middle.yellow, middle.dark)) +
      place(640, 190, fan(6, 190, middle.violet, middle.dark)) +
      place(530, 260, bush(9, 130, middle.orange, middle.dark)) +
      rough(8, 9, place(-740, 380, crag(4, 340, 330, stone)) + place(-570, 390, crag(7, 260, 170, stone))) +
      rough(9, 9, place(740, 380, crag(9, 340, 360, stone)) + place(570, 390, crag(12, 260, 190, stone))) +
      place(-420, 290, anemone(2, 70, tones('#ff8fb0', water, 0.5))) +
      place(430, 292, ribbons(4, 76, 8, tones('#3fd0a0', water, 0.5))) +
      rough(2, 5, hills(sand, down('#d8f2e4', '#7cc4dc 45%', '#2a78b8')), 0.7) +
      rippled(6, hills(sand, '#fbfff0a0')) +
      corners('#08296a'),
  ),
  left: left(
    place(20, -130, fan(3, 250, near.violet, near.dark)) +
      place(10, -40, ribbons(8, 430, 8, grass)) +
      place(46, -150, bush(7, 170, near.pink, near.dark)) +
      place(140, -56, tubes(3, 120, near.yellow, near.dark)) +
      place(206, -24, anemone(4, 100, tones(near.orange, '#1668b8', 0.16))) +
      rough(4, 8, place(20, 30, crag(3, 240, 230, rock)) + place(170, 40, crag(6, 220, 110, rock))) +
      nook('#061c52'),
  ),
  right: right(
    place(-20, -150, bush(13, 230, near.orange, near.dark)) +
      place(-10, -40, ribbons(5, 380, 7, grass), { flip: true }) +
      place(-66, -104, tubes(2, 140, near.violet, near.dark)) +
      place(-150, -50, plates(2, 120, tones(near.pink, '#1668b8', 0.16))) +
      place(-212, -26, bush(5, 80, near.teal, near.dark)) +
      rough(6, 8, place(-20, 30, crag(5, 240, 230, rock)) + place(-170, 40, crag(8, 230, 110, rock))) +
      nook('#061c52', -1),
  ),
  rays: soft(beams(3, 9, '#e8ffff', -120)),
  speck: mote('#f0ffff'),
} satisfies Sea;
