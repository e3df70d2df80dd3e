/*
 * Sets a sunken harbour into the layers of a sea, with the quay far off, a galleon and posts in
 * the middle, and timber, kelp and corals at the sides. Each depth has its own tones, made once at
 * the top, so things at one distance share their haze. In the middle layer the ship and the posts
 * come before the sand, which then covers their lower ends, while the barrel and the weeds come
 * after it and lie on top.
 */
import { down, place } from '#art/draw';
import { bush, fan } from '#art/fish/coral';
import { hazed } from '#art/fish/sea';
import { blurred, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, tones } from '#art/sea/ground';
import { clear, hazy, left, right, type Sea, soft } from '#art/sea/layers';
import { beams, corners, depths, mote, nook } from '#art/sea/light';
import { kelp, ribbons } from '#art/sea/plants';
import { box, column, cut, gateway } from '#art/sea/ruins';
import { anchor, barrel, galleon, post, ribs } from '#art/sea/wrecks';

const water = '#1d8ca4';
const far = tones('#8fc0b4', '#3fb0b8', 0.66, '#0a4a60');
/**
 * For the galleon and the posts of the middle layer, half mixed with the water colour. The front
 * posts use timber with 0.3 and so look closer. The four posts get shorter towards the ship, 250,
 * 204, 158 and 112, and lean from -4 to 5 degrees.
 */
const wood = tones('#b88a60', water, 0.5, '#0a2440');
const stone = tones('#7fa0a0', water, 0.45, '#0a2a48');
const timber = tones('#a8744a', '#0f4a68', 0.3, '#0a1c30');
const rock = tones('#4a7a88', '#0f4a68', 0.3, '#061c34');
const iron = tones('#7a94a0', '#0f4a68', 0.3, '#061c34');
/**
 * For the tall kelp at the sides. The ribbons in the middle make paler tones from the same green.
 */
const grass = tones('#5fc890', '#12627c', 0.3);
/**
 * hazed takes a small set made just for this sea, and the result is read by the same keys, rose,
 * amber and dark.
 */
const corals = hazed({ rose: '#f0708a', amber: '#ffb050', dark: '#12284c' }, '#12627c', 0.2);
/**
 * The lowest part, 310, lies just left of the exact middle of the list's nearly even slope, and
 * the ends rise to 236 and 232. The ripples use the same list as the sand and would leave its
 * surface otherwise.
 */
const sand = [236, 254, 284, 306, 310, 304, 276, 246, 232];

/**
 * Five gateways, 130 wide and 128 apart, overlap by 2, so no slit opens between them. The deck
 * over them spans x -460 to 200 and hides their tops. The tower at the right end is stacked
 * upwards from y 40: its shaft ends at -330, a wider ledge reaches -344, a small room -392 and the
 * roof -428, so a taller shaft means moving the three parts above it. The whole quay is tilted
 * later by -3 degrees, which is why the parts are drawn level here.
 */
const quay =
  [-3, -2, -1, 0, 1].map((i) => place(i * 128, 0, gateway(130, 170, far))).join('') +
  cut(box(-130, -178, 660, 16), far) +
  place(-330, -170, column(150, far, true)) +
  cut('M150 40L160 -330H216L226 40Z', far) +
  cut(box(188, -330, 84, 14), far) +
  cut('M164 -344L170 -392H206L212 -344Z', far) +
  cut('M156 -392L188 -428L220 -392Z', far);

/** A sunken harbour with a galleon, in green water. */
export default {
  water: soft(depths(['#5ccfc4', '#2ba2ac 30%', '#14708c 65%', '#0b3f66'], '#f0ffe4', 140)),
  far: hazy(
    blurred(3, worn(4, 14, hills([60, 130, 190, 220, 232, 226, 190, 130, 70], down('#3fb0b4', '#1c8098 60%', '#14708c')))) +
      blurred(1.6, worn(7, 5, place(-330, 330, quay, { angle: -3 }) + place(360, 310, ribs(6, 170, far)))),
  ),
  middle: clear(
    worn(3, 3, place(560, 290, galleon(wood, '#c8dcc0'), { angle: -9, scale: 1.02 })) +
      worn(
        5,
        3,
        [-700, -610, -530, -470].map((x, i) => place(x, 320, post(250 - i * 46, wood), { angle: i * 3 - 4 })).join('') +
          place(-640, 96, cut('M-120 0L130 14L128 30L-120 18Z', wood)),
      ) +
      rough(8, 9, place(-770, 380, crag(4, 300, 220, stone))) +
      rough(9, 9, place(780, 380, crag(9, 300, 200, stone))) +
      rough(2, 5, hills(sand, down('#a4d4c0', '#3f93a4 45%', '#154e74')), 0.7) +
      rippled(6, hills(sand, '#f0fff070')) +
      place(-420, 312, barrel(58, wood), { angle: 74 }) +
      place(-350, 312, ribbons(4, 60, 7, tones('#5fc890', water, 0.5))) +
      place(330, 312, ribbons(9, 76, 8, tones('#5fc890', water, 0.5))) +
      corners('#062848'),
  ),
  left: left(
    place(26, -30, kelp(5, 420, grass, -10)) +
      worn(3, 2, place(96, 0, post(330, timber), { angle: -4 }) + place(28, 0, post(250, timber), { angle: 5 })) +
      place(166, -40, bush(7, 92, corals.rose, corals.dark)) +
      rough(4, 8, place(30, 30, crag(3, 260, 130, rock)) + place(190, 40, crag(6, 220, 100, rock))) +
      place(150, -40, barrel(96, timber), { angle: -14 }) +
      nook('#04203c'),
  ),
  right: right(
    place(-30, -40, kelp(8, 390, grass, 16)) +
      place(-30, -90, fan(3, 210, corals.amber, corals.dark)) +
      place(-96, -14, anchor(250, iron), { angle: -15 }) +
      place(-196, -34, bush(5, 84, corals.amber, corals.dark)) +
      rough(6, 8, place(-30, 30, crag(5, 260, 160, rock)) + place(-190, 40, crag(8, 260, 100, rock))) +
      nook('#04203c', -1),
  ),
  rays: soft(beams(7, 8, '#e4ffe8', 140, 0.34)),
  speck: mote('#e0fff0'),
} satisfies Sea;
