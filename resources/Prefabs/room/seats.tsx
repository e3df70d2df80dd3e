import { prefab } from '#prefab/kit/index';
import { ModuleFishUInfoLayer } from '#views/fishing/seats/ModuleFishUInfoLayer';
import ownSeat from './ownSeat';
import seat from './seat';

/** The layer of the seats. Its origin is the upper left corner of the screen. */
export default prefab(ModuleFishUInfoLayer, ({ Node, Use }) => (
  <Node name="seats">
    <Use prefab={seat} bindAll="seats" />
    <Use prefab={seat} bindAll="seats" />
    <Use prefab={seat} bindAll="seats" />
    <Use prefab={seat} bindAll="seats" />
    <Use prefab={ownSeat} bind="own" active={false} />
  </Node>
));
