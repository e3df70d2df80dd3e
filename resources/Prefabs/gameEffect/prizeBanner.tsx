import { prefab } from '#prefab/kit/index';
import { moves, sway } from '#prefab/kit/moves';
import { PrizeBanner } from '#views/fishing/wins/PrizeBanner';

/** A banner with a rare prize that a player has won. */
export default prefab(PrizeBanner, ({ Node, Picture, Text }) => (
  <Node name="prizeBanner">
    <Picture bind="aniSp" src="res/ui/dantoudiaoluo/rotarytable_fx_coins_0" />
    <Node bindNode="innerNode" parts={[moves({ angle: sway(-15, 15, 0.8) })]} />
    <Text bind="number" font="res/font/piaozi" size={38} y={-56} />
  </Node>
));
