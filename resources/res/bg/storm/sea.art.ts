/*
 * Builds the layers of a burning sea around a few shared tones. Unlike a full background, its
 * water is a veil of colours with alpha, with three fiery glows on top. The far layer grows
 * sharper towards the viewer, with blurs of 7, 3 and 2 for the ceiling, the hills and the crags.
 * In the side layers the flames come first, so the rocks hide their lower ends.
 */
import { down, place } from '#art/draw';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { glowingRock } from '#art/sea/glowing';
import { ceiling, crag, hills, tones } from '#art/sea/ground';
import { clear, foot, hazy, left, right, type Sea, side, soft } from '#art/sea/layers';
import { beams, corners, mote, nook, shine } from '#art/sea/light';
import { flames, veil } from '#art/sea/moods';

/**
 * From deep red to yellow. Both side fires take this list, so they burn in the same colours.
 */
const fire = ['#c8281c', '#ff6a1c', '#ffc04a'];
/**
 * The glowing rocks of the middle and of both sides share this, which makes them one kind of
 * stone.
 */
const basalt = tones('#6a3440', '#2c0c18', 0.4, '#120408');
/**
 * Half of the second colour goes in here, against 0.4 for the basalt, and it is a red, so the
 * distant crags sink into the glow.
 */
const far = tones('#8a3038', '#7a1c20', 0.5, '#3a0a14');
/**
 * A valley: 222 and 226 at the ends against 310 in the middle, and as y grows downwards the ends
 * stand higher. The ground and the orange ripples over it both read this list and so stay aligned.
 */
const ground = [222, 248, 286, 304, 310, 300, 284, 250, 226];

/** A storm of fire over any sea, while a boss is there. */
export default {
  water: soft(
    veil('#3a0812ec', '#5c1422dc 30%', '#3c0c20dc 62%', '#180408f2') +
      shine(-side, 60, 620, '#ff5a20', 0.5) +
      shine(side, 60, 620, '#ff5a20', 0.5) +
      shine(0, -foot, 560, '#c83020', 0.4),
  ),
  far: hazy(
    blurred(7, worn(8, 26, ceiling(3, 190, down('#120308', '#4a121a 70%', '#b83a20'), 0))) +
      blurred(3, worn(9, 18, hills([-60, 60, 190, 236, 250, 236, 190, 50, -80], down('#8a2420c0', '#4a0e1c')))) +
      blurred(2, worn(4, 10, place(-440, 330, crag(3, 200, 190, far)) + place(460, 330, crag(6, 220, 230, far)))),
  ),
  middle: clear(
    place(-740, 390, glowingRock(4, 340, 330, basalt)) +
      place(750, 390, glowingRock(9, 340, 360, basalt)) +
      rough(2, 5, hills(ground, down('#8a3430', '#4a1620 45%', '#1c060e')), 0.9) +
      rippled(6, hills(ground, '#ff7a2cc0'), '.01 .03', 1.3) +
      corners('#140308'),
  ),
  left: left(
    blurred(1.2, worn(5, 9, place(80, -50, flames(4, 240, 360, fire)))) +
      place(10, 30, glowingRock(3, 240, 210, basalt)) +
      place(170, 40, glowingRock(6, 220, 110, basalt)) +
      nook('#0e0206'),
  ),
  right: right(
    blurred(1.2, worn(6, 9, place(-80, -50, flames(8, 240, 390, fire)))) +
      place(-10, 30, glowingRock(5, 240, 210, basalt)) +
      place(-170, 40, glowingRock(8, 220, 110, basalt)) +
      nook('#0e0206', -1),
  ),
  rays: soft(beams(41, 8, '#ff6a3c', 0, 0.26)),
  speck: mote('#ff9a3c'),
} satisfies Sea;
