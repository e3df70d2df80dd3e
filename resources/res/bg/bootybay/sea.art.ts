/*
 * Describes a sunken pirate bay as layers of a `Sea`, from the water and the hazy distance to the
 * two sides in front. A layer is a string of drawings joined with +, and later drawings cover
 * earlier ones. In the middle, the wreck, posts and crags come before the floor, which hides their
 * feet, while the ribbons and the barrel come after it and stand on top. The left side builds
 * inwards with positive x, the right side with negative x.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { deckLamp, gun, skullRock, standard } from '#art/sea/pirates';
import { ribbons } from '#art/sea/plants';
import { barrel, galleon, post, ribs } from '#art/sea/wrecks';
import { heap } from '#art/treasure';

const water = '#17607c';
/**
 * Colours both the lamp on the left and the two glows in the middle, so they look like the same
 * fire.
 */
const lamp = '#ffb050';
/**
 * The third number falls as things come nearer: 0.64 here, 0.42 to 0.46 in the middle, 0.26 to 0.3
 * at the sides.
 */
const far = tones('#90b0a8', '#2f8496', 0.64, '#08304c');
/**
 * Same colours as `far` with a lower number, which sets the skull rock apart from the ribs and the
 * standard near it.
 */
const skull = tones('#90b0a8', '#2f8496', 0.52, '#08304c');
const wood = tones('#a8744c', water, 0.46, '#08203c');
const stone = tones('#6a90a0', water, 0.42, '#08203c');
const timber = tones('#a0683c', '#123c54', 0.26, '#0c1424');
const iron = tones('#6a7c90', '#123c54', 0.3, '#060f20');
const rock = tones('#3c6478', '#0c2c48', 0.3, '#04101f');
/**
 * Used for both the floor and the ripples of light on it, so the two always match. Larger values
 * lie lower: the middle at 310 is a hollow between banks at 232 and 238.
 */
const ground = [232, 246, 274, 300, 310, 306, 290, 262, 238];

/** The pirates' bay, with a rock like a skull, and burning lamps on the remains of their ships. */
export default {
  water: soft(depths(['#58b4ac', '#267c90 28%', '#125070 62%', '#0a2848'], '#f4ffd8', -260, 0.8)),
  far: hazy(
    blurred(3, worn(9, 14, hills([-60, 70, 180, 226, 240, 226, 180, 110, 20], down('#3a9098', '#1c6480 60%', '#175a78')))) +
      blurred(
        1.8,
        worn(3, 8, place(50, 326, skullRock(330, skull, '#ffc070'))) +
          place(-350, 320, ribs(7, 200, far)) +
          place(440, 320, standard(330, far, far.dark)),
      ),
  ),
  middle: clear(
    worn(3, 3, place(-640, 300, galleon(wood, '#3c5468'), { flip: true, angle: 8, scale: 0.96 })) +
      shine(-520, 130, 150, lamp, 0.4) +
      shine(610, 90, 170, lamp, 0.36) +
      worn(5, 3, [540, 620, 700].map((x, i) => place(x, 330, post(190 + i * 50, wood), { angle: i * 4 - 5 })).join('')) +
      rough(8, 9, place(-790, 390, crag(4, 320, 200, stone))) +
      rough(9, 9, place(770, 390, crag(9, 340, 250, stone))) +
      rough(2, 5, hills(ground, down('#b8c8a0', '#4a8490 42%', '#143c5c')), 0.7) +
      rippled(6, hills(ground, '#f8ffe060')) +
      place(-400, 312, ribbons(4, 66, 8, tones('#5fb890', water, 0.5))) +
      place(410, 316, barrel(58, wood), { angle: -78 }) +
      corners('#04182c'),
  ),
  left: left(
    worn(3, 2, place(26, 0, post(470, timber), { angle: 2 })) +
      place(48, -450, deckLamp(92, lamp, iron)) +
      place(150, -60, gun(170, iron, timber), { angle: -16 }) +
      rough(4, 8, place(0, 30, crag(3, 230, 140, rock)) + place(160, 40, crag(6, 230, 90, rock))) +
      nook('#030f1e'),
  ),
  right: right(
    place(-26, 0, standard(470, timber, '#1c2034')) +
      place(-90, -60, barrel(120, timber), { angle: 4 }) +
      place(-176, -22, heap(66, 40, 4), { scale: 0.9 }) +
      place(-20, -70, barrel(130, timber), { angle: -6 }) +
      rough(6, 8, place(0, 30, crag(5, 220, 120, rock)) + place(-160, 40, crag(8, 230, 80, rock))) +
      nook('#030f1e', -1),
  ),
  rays: soft(beams(37, 8, '#e8ffd8', -260, 0.3)),
  speck: mote('#ffe0a0'),
} satisfies Sea;
