import { LoadingTips } from '#GamePrefab/LoadingTips';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';

/** Most of what is awaited comes sooner; a mask that only flashes would disturb. */
const patience = 0.3;

/** Shown over the windows while another one, or an answer, is awaited. */
export default prefab(LoadingTips, ({ Node, Shade, Spinner }) => (
  <Node>
    <Shade name="maskPre" opacity={110} after={patience} />
    <Spinner bindNode="visual" parts={[popsUp(patience)]} />
  </Node>
));
