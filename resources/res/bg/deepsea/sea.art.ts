/*
 * Describes the dark deep sea as layers of a `Sea`, lit mainly by its creatures. Shines are drawn
 * first in their layers, so lanterns, plants and rocks stand in front of the glow. The floor in
 * the middle comes after the crags, lanterns and anemones and hides their feet, and the dark
 * corners go over everything there.
 */
import { down, place } from '#art/draw';
import { blurred, rough, worn } from '#art/sea/brush';
import { lanterns, vent } from '#art/sea/glowing';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { anemone, ribbons } from '#art/sea/plants';
import { ribs } from '#art/sea/wrecks';

/**
 * The middle layer's stone and anemones take this as their second colour, which ties them to the
 * same water.
 */
const water = '#0c1f52';
const stone = tones('#3c4c98', water, 0.4, '#02051c');
/**
 * For the two sides in front. Its colours are darker than those of `stone`, so the sides frame the
 * brighter middle.
 */
const rock = tones('#2c3880', '#060c30', 0.3, '#01030f');
const far = tones('#5a78c0', '#0c2054', 0.68, '#030722');
/**
 * The shines on the left use this colour, as do the large lanterns next to them. Change a shine
 * and its lanterns together, or the light no longer seems to come from them.
 */
const cyan = '#40f0e8';
/**
 * Does the same for the right, in the middle layer and in front.
 */
const pink = '#ff5ad0';
/**
 * A small accent: one anemone in the middle and the short lanterns on the left.
 */
const lime = '#a0ff80';
/**
 * Larger values lie lower, so the floor sinks from 226 and 222 at the ends to about 300 in the
 * middle.
 */
const ground = [226, 250, 286, 300, 296, 302, 288, 250, 222];

/** The deepest sea, with black water, hot springs and glowing creatures. */
export default {
  water: soft(depths(['#163e80', '#0c2456 26%', '#061338 60%', '#02051a'], '#7ab8ff', 0, 0.42)),
  far: hazy(
    blurred(3, worn(9, 16, hills([-190, -40, 130, 216, 240, 220, 120, -60, -200], down('#102a66', '#081844 60%', '#07143a')))) +
      blurred(
        2,
        worn(3, 7, place(-330, 316, vent(240, far, '#ff9a50')) + place(-240, 318, vent(140, far, '#ff9a50'))) +
          place(220, 314, ribs(8, 230, far)),
      ),
  ),
  middle: clear(
    shine(-600, 200, 260, cyan, 0.3) +
      shine(610, 180, 280, pink, 0.26) +
      place(-560, 280, lanterns(3, 190, 6, cyan, stone)) +
      place(570, 280, lanterns(5, 210, 6, pink, stone)) +
      rough(8, 9, place(-740, 390, crag(4, 360, 430, stone)) + place(-560, 390, crag(6, 260, 170, stone))) +
      rough(9, 9, place(750, 390, crag(9, 360, 460, stone)) + place(560, 390, crag(3, 260, 180, stone))) +
      place(-420, 306, anemone(3, 70, tones(lime, water, 0.5, '#02051c'))) +
      place(430, 304, anemone(7, 76, tones(cyan, water, 0.5, '#02051c'))) +
      rough(2, 6, hills(ground, down('#2c4a9c', '#12245c 45%', '#040a28')), 0.8) +
      corners('#02051c'),
  ),
  left: left(
    shine(70, -210, 230, cyan, 0.34) +
      place(40, -170, lanterns(4, 330, 7, cyan, rock)) +
      place(150, -60, anemone(4, 120, tones(pink, '#0a1440', 0.1, '#14083c'))) +
      rough(4, 8, place(0, 30, crag(3, 220, 260, rock)) + place(160, 40, crag(6, 230, 110, rock))) +
      place(216, -40, lanterns(8, 90, 5, lime, rock)) +
      nook('#01030f'),
  ),
  right: right(
    shine(-70, -210, 230, pink, 0.3) +
      place(-40, -180, lanterns(6, 300, 7, pink, rock)) +
      place(-130, -60, ribbons(5, 170, 8, tones(cyan, '#0a1440', 0.2, '#04103c'))) +
      rough(6, 8, place(0, 30, crag(5, 220, 270, rock)) + place(-160, 40, crag(8, 230, 110, rock))) +
      place(-216, -36, anemone(9, 86, tones(cyan, '#0a1440', 0.1, '#04103c'))) +
      nook('#01030f', -1),
  ),
  rays: soft(beams(31, 6, '#78b0ff', 0, 0.16)),
  speck: mote('#80f4ff', 30),
} satisfies Sea;
