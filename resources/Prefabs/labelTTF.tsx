import { labelTTF } from '#GamePrefab/labelTTF';
import { prefab } from '#prefab/kit/index';

/** A text, to be created by code. */
export default prefab(labelTTF, ({ Text }) => <Text size={20} align="left" anchor={0.5} />);
