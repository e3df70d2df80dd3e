import { labelRTF } from '#GamePrefab/labelRTF';
import { prefab } from '#prefab/kit/index';

/** A text with marks made by code. */
export default prefab(labelRTF, ({ Rich }) => <Rich size={20} />);
