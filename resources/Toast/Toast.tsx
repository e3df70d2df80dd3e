import { Toast } from '#GamePrefab/Toast';
import { prefab } from '#prefab/kit/index';

/** A short text over everything else. */
export default prefab(Toast, ({ Edge, Frame, Text }) => (
  <Edge name="Toast" centerX={0} centerY={60}>
    <Frame bindNode="bg" look="toast" />
    <Text bind="label" size={30} outline={0x071a38} y={2} />
  </Edge>
));

export const sample = (root: { getComponent(type: typeof Toast): Toast | null }) =>
  root.getComponent(Toast)?.setContent('Your network is poor. Please login again');
