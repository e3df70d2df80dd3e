import { picture, place } from '#art/draw';
import { bolt } from '#art/effects/emblems/things';
import { hitPanel } from '#art/effects/hitPanel';
import { hammerHead } from '#art/effects/weapons';

const emblem =
  place(-46, -16, bolt, { scale: 0.6, angle: -24 }) +
  place(46, -16, bolt, { scale: 0.6, angle: 24 }) +
  place(0, -2, hammerHead, { scale: 0.5 });

/** The panel that shows what the blows of the thunder god's hammer have won. The number is 118 above the panel's lower edge. */
export default { thorTip: picture(480, 320, hitPanel({ half: 158, high: 38, y: -114, colour: '#1f5ad0', emblem, hit: 6 }), [240, 316]) };
