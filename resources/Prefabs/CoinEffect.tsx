import { CoinEffect } from '#GamePrefab/CoinEffect';
import { prefab } from '#prefab/kit/index';

/** Gold that rains over the whole screen. */
export default prefab(CoinEffect, ({ Node, Spine }) => (
  <Node>
    <Spine bind="coins" src="res/ani/fishcoin/jinbiyu" />
  </Node>
));
