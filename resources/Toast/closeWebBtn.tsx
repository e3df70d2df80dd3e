import { CloseWebBtnCon } from '#GamePrefab/CloseWebBtnCon';
import { prefab } from '#prefab/kit/index';

/** Closes the game's page. It stands where neither the login nor a room has anything. */
export default prefab(CloseWebBtnCon, ({ Node, Edge, CloseButton }) => (
  <Node>
    <Edge right={8} bottom={116} width={50} height={50} clear>
      <CloseButton name="closeWeb" click="onCloseWeb" scale={0.84} />
    </Edge>
  </Node>
));
