/*
 * Builds the palace scene, with a blurred palace far away and a gate pillar at each side. One
 * function draws both pillars: turn is 1 or -1 and multiplies the x offsets, so the lantern hangs
 * at 118 on the left pillar and at -118 on the right one. The corals use one small palette, as it
 * is at the sides and mixed with water in the middle layer. Later parts of a layer cover earlier
 * ones.
 */
import { across, blend, down, line, place, shape } from '#art/draw';
import { bush, fan } from '#art/fish/coral';
import { hazed } from '#art/fish/sea';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { coiledDragon } from '#art/sea/dragon';
import { crag, hills, paving, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook, shine } from '#art/sea/light';
import { box, cut, eaves, pagoda, stairs } from '#art/sea/ruins';

const water = '#2448a8';
/**
 * Shared by the pagodas, the doorway, the glow behind the palace and the lanterns, so all the
 * lamps change together. It must keep six hex digits, because the doorway appends '90' to make it
 * about 56 percent opaque.
 */
const lamp = '#ffdf90';
const wall = tones('#a8a0e0', '#3a62c8', 0.66, '#101a60');
const roof = tones('#48c0c8', '#3a62c8', 0.6, '#101a60');
const stone = tones('#7a78d0', water, 0.45, '#0c1250');
const lacquer = tones('#d83a4a', '#1a1c6c', 0.3, '#10083c');
const gold = tones('#ffc848', '#1a1c6c', 0.16, '#3a1440');
const tiles = tones('#28b0a8', '#14206c', 0.26, '#080c40');
const rock = tones('#5a58b8', '#14206c', 0.3, '#080c40');
const corals = hazed({ pink: '#ff6aa0', amber: '#ffb45a', dark: '#140c48' }, '#14206c', 0.18);
/**
 * The filled floor and its ripples both use this list. Paving is drawn between them, so the
 * ripples run over the paving too.
 */
const ground = [268, 280, 296, 306, 308, 306, 296, 280, 268];

/**
 * Drawn around x 0, with the side pagodas first so that the hall and the large pagoda stand in
 * front. The doorway is 68 wide and its arc has a radius of 34, exactly half, which makes the top
 * a true half circle. Change both together to keep it round.
 */
const palace =
  place(-300, 0, pagoda(150, 3, wall, roof, lamp)) +
  place(300, 0, pagoda(150, 3, wall, roof, lamp)) +
  cut(box(0, 0, 620, 60), wall) +
  place(0, -58, eaves(640, 26, roof)) +
  place(0, -40, pagoda(300, 4, wall, roof, lamp)) +
  shape('M-34 0V-40A34 34 0 0 1 34 -40V0Z', `${lamp}90`) +
  place(0, 26, stairs(420, 3, 11, wall));

/** A pillar of the outer gate, with a lantern. */
const pillar = (turn: number) =>
  place(
    turn * 118,
    -420,
    shine(0, 30, 130, lamp, 0.5) +
      line('M0 -60V0', gold.dark, 5) +
      shape('M-24 4Q-34 30 -24 56H24Q34 30 24 4Z', across('#ffe9a8', '#ff9a50', '#b83a48')) +
      line('M-24 4H24M-24 56H24M0 60V92', gold.colour, 7),
  ) +
  cut(`M${turn * 20} -478H${turn * 150}L${turn * 138} -462H${turn * 20}Z`, gold) +
  cut(box(turn * 36, 0, 62, 560), lacquer) +
  [-60, -300, -500].map((y) => cut(box(turn * 36, y, 74, 20), gold)).join('') +
  place(turn * 36, -96, coiledDragon(62, 3, gold, tiles.light), { flip: turn < 0 }) +
  place(turn * 30, -552, eaves(190, 60, tiles));

/** The dragon king's palace with its lamps, in deep blue water. */
export default {
  water: soft(depths(['#4f8cf0', '#2f5cd0 28%', '#2040a0 62%', '#121f66'], '#e4f0ff', 0, 0.8)),
  far: hazy(
    blurred(3, worn(9, 14, hills([-40, 60, 170, 226, 240, 226, 170, 60, -60], down('#3f6cd4', '#284cb0 60%', '#2342a0')))) +
      shine(0, 150, 420, lamp, 0.3) +
      blurred(2, place(0, 296, palace)),
  ),
  middle: clear(
    rough(8, 9, place(-720, 380, crag(4, 340, 330, stone)) + place(-560, 380, crag(6, 240, 180, stone))) +
      rough(9, 9, place(730, 380, crag(9, 340, 350, stone)) + place(560, 380, crag(3, 240, 170, stone))) +
      rough(2, 4, hills(ground, down('#8fa4ec', '#3f5cc0 45%', '#1c2c80')), 0.6) +
      paving(306, '#d8e0ff38') +
      rippled(6, hills(ground, '#e8f0ff60')) +
      place(-440, 306, bush(4, 80, ...coral(corals.pink))) +
      place(440, 306, bush(6, 84, ...coral(corals.amber))) +
      corners('#0a1048'),
  ),
  left: left(
    place(12, 0, worn(2, 1, pillar(1))) +
      place(120, -50, fan(3, 130, corals.pink, corals.dark)) +
      rough(4, 8, place(30, 30, crag(3, 260, 130, rock)) + place(190, 40, crag(6, 230, 100, rock))) +
      place(200, -34, bush(7, 70, corals.amber, corals.dark)) +
      nook('#070a38'),
  ),
  right: right(
    place(-12, 0, worn(2, 1, pillar(-1))) +
      place(-120, -50, bush(9, 130, corals.amber, corals.dark)) +
      rough(6, 8, place(-30, 30, crag(5, 260, 130, rock)) + place(-190, 40, crag(8, 230, 100, rock))) +
      place(-200, -34, fan(5, 80, corals.pink, corals.dark)) +
      nook('#070a38', -1),
  ),
  rays: soft(beams(13, 9, '#c8dcff', 0, 0.3)),
  speck: mote('#ffe8a8'),
} satisfies Sea;

/**
 * Gives the two colours for a bush in the middle layer. The return type is a pair so that the
 * result can be spread into the last two arguments of bush, which a plain list of strings would
 * not allow. It may stand below its callers, but water and corals must be set before the scene is
 * built.
 */
function coral(colour: string): [string, string] {
  // Both colours move halfway to the water, so these bushes look further away than those at the
  // sides, which take the palette directly.
  return [blend(colour, water, 0.5), blend(corals.dark, water, 0.5)];
}
