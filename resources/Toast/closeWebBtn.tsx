import { CloseWebBtnCon } from '#GamePrefab/CloseWebBtnCon';
import { prefab } from '#prefab/kit/index';

/** Closes the game's page. */
export default prefab(CloseWebBtnCon, ({ Node, Edge, CloseButton }) => (
  <Node>
    <Edge left={16} top={116} width={56} height={56}>
      <CloseButton click="onCloseWeb" />
    </Edge>
  </Node>
));
