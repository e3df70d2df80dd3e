import { labelRTF } from '#GamePrefab/labelRTF';
import { prefab } from '#prefab/kit/index';

/** A text with formatting, to be created by code. */
export default prefab(labelRTF, ({ Rich }) => <Rich size={20} />);
