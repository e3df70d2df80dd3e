import { prefab } from '#prefab/kit/index';
import { Win2JieYuanLiBaoBuy } from '#views/fate/Win2JieYuanLiBaoBuy';

/** A pack with all that the pool of the day takes. */
export default prefab(Win2JieYuanLiBaoBuy, ({ Packs, Window }) => (
  <Window theme="festival" title="fate_pack" width={520} height={520}>
    <Packs look="great" bind="list" width={440} height={430} y={-16} />
  </Window>
));
