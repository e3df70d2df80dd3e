import { prefab } from '#prefab/kit/index';
import { ModuleNetLayer } from '#views/fishing/shots/ModuleNetLayer';

/** Its origin is the upper left corner of the screen. */
export default prefab(ModuleNetLayer, ({ Node }) => <Node name="netLayer" />);
