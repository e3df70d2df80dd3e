import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';

/** Shown while a lost connection is being restored. */
export default prefab(null, ({ Node, Shade, Spinner, Frame, Text }) => (
  <Node>
    <Shade name="maskPre" />
    <Spinner y={40} />
    <Frame look="toast" y={-100} width={620} height={76} />
    <Text text="tip_1015" size={28} outline={dark} y={-98} width={560} height={50} />
  </Node>
));
