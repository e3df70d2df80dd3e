import { LoadingTips } from '#GamePrefab/LoadingTips';
import { prefab } from '#prefab/kit/index';

/** Shown over the windows while another one, or an answer, is awaited. */
export default prefab(LoadingTips, ({ Node, Shade, Spinner }) => (
  <Node>
    <Shade name="maskPre" opacity={110} />
    <Spinner bindNode="visual" />
  </Node>
));
