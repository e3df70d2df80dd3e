import { prefab } from '#prefab/kit/index';
import { ModuleBulletLayer } from '#views/fishing/shots/ModuleBulletLayer';

/** The layer of the bullets. Its origin is the upper left corner of the screen. */
export default prefab(ModuleBulletLayer, ({ Node }) => <Node name="bulletLayer" />);
