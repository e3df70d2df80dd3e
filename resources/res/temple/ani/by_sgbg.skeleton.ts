/*
 * Composes a bright backdrop from the same five layers that `world` takes elsewhere, with the
 * pieces of each layer joined as strings. In the far layer, the hills are blurred by 3 and the
 * pagodas, stairs and gateway by 1.4, so the buildings stand out from what lies behind them. The
 * middle layer adds columns, crags and a paved ground without blur.
 */
import { down, place, shape } from '#art/draw';
import { blurred, cloudy, rippled, rough, worn } from '#art/sea/brush';
import { crag, hills, paving, tones } from '#art/sea/ground';
import { clear, foot, hazy, side, soft } from '#art/sea/layers';
import { beams, corners, depths, shine } from '#art/sea/light';
import { column, gateway, pagoda, stairs } from '#art/sea/ruins';
import { world } from '#art/sea/world';

const water = '#1f5a9a';
/**
 * Lights the pagodas and also colours the glow above the gateway, so both change together.
 */
const lamp = '#ffe08a';
const far = tones('#ffe8b0', '#4a8ad0', 0.56, '#12346c');
const roof = tones('#3fb8a8', '#3a7ac0', 0.5, '#0c3060');
/**
 * For the four columns, `i % 3` is 0 at the indices 0 and 3. The outer ones at -640 and 640
 * therefore get 400, and the inner ones at -520 and 520 get 260. Another column in that list would
 * upset this symmetry.
 */
const marble = tones('#fff4d8', water, 0.34, '#0e2a5c');
const rock = tones('#8ab0e0', water, 0.4, '#0a2450');
/**
 * Used for the solid ground and again for the translucent ripples on it, which would come loose
 * from the slope if the two lists differed.
 */
const ground = [226, 244, 272, 298, 306, 298, 272, 244, 226];
/**
 * The area of the mist, from 60 down to `foot`. The mist is transparent at the top, densest at 45%
 * (`c0`, about three quarters opaque) and thinner again below.
 */
const screen = `M${-side} 60H${side}V${foot}H${-side}Z`;

/** The camp at the river of heaven, which the pig once commanded as a marshal: towers on clouds, and a gate that is closed to him. */
export default world({
  water: soft(depths(['#8ad0f0', '#3a8cd0 28%', '#1c5098 62%', '#0c2858'], '#fff2c0', 0, 0.9)),
  far: hazy(
    blurred(3, worn(9, 14, hills([40, 110, 190, 230, 244, 230, 190, 110, 40], down('#6ab0e4', '#3478bc 60%', '#2c6aae')))) +
      blurred(
        1.4,
        place(-470, 316, pagoda(250, 4, far, roof, lamp)) +
          place(470, 316, pagoda(250, 4, far, roof, lamp)) +
          place(0, 322, stairs(620, 5, 24, far, 0.1)) +
          place(0, 204, gateway(380, 300, far)) +
          shine(0, 60, 260, lamp, 0.5),
      ),
  ),
  middle: clear(
    worn(4, 4, [-640, -520, 520, 640].map((x, i) => place(x, 330, column(i % 3 ? 260 : 400, marble))).join('')) +
      rough(8, 9, place(-800, 390, crag(4, 300, 240, rock))) +
      rough(9, 9, place(800, 390, crag(9, 300, 260, rock))) +
      rough(2, 4, hills(ground, down('#fff0d0', '#7ab0d8 45%', '#1c4c88')), 0.6) +
      paving(304, '#fff8e040') +
      rippled(6, hills(ground, '#fffce060')) +
      corners('#061c44'),
  ),
  mist: hazy(blurred(6, cloudy(7, shape(screen, down('#ffffff00', '#ffffffc0 45%', '#e8f4ff50')), '.004 .014'))),
  rays: soft(beams(47, 9, '#fff2c0', 0, 0.36)),
});
