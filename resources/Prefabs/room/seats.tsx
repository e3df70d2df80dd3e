import { prefab } from '#prefab/kit/index';
import { ModuleFishUInfoLayer } from '#views/fishing/seats/ModuleFishUInfoLayer';

/** Its origin is the upper left corner of the screen. */
export default prefab(ModuleFishUInfoLayer, ({ Node }) => <Node name="seats" />);
