import { prefab } from '#prefab/kit/index';
import { ModuleFishUILayer } from '#views/fishing/hud/ModuleFishUILayer';

/** Its origin is the upper left corner of the screen. */
export default prefab(ModuleFishUILayer, ({ Node }) => <Node name="ui" />);
