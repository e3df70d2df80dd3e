import { CloseWebBtnCon } from '#GamePrefab/CloseWebBtnCon';
import { prefab } from '#prefab/kit/index';

/** A button that closes the game's page. At its place there is nothing else, neither at the login nor in a room. */
export default prefab(CloseWebBtnCon, ({ Node, Edge, CloseButton }) => (
  <Node>
    <Edge right={8} bottom={116} width={50} height={50} clear>
      <CloseButton name="closeWeb" click="onCloseWeb" scale={0.84} />
    </Edge>
  </Node>
));
