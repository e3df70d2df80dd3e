import { LoadingTips } from '#GamePrefab/LoadingTips';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';

/** Seconds until the mask appears. Most answers and windows come sooner, and a mask that only flashes would disturb. */
const patience = 0.3;

/** Covers the windows while the game waits for an answer or for another window. */
export default prefab(LoadingTips, ({ Node, Shade, Spinner }) => (
  <Node>
    <Shade name="maskPre" opacity={110} after={patience} />
    <Spinner bindNode="visual" parts={[popsUp(patience)]} />
  </Node>
));
