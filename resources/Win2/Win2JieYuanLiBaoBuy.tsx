import { prefab } from '#prefab/kit/index';
import { Win2JieYuanLiBaoBuy } from '#views/fate/Win2JieYuanLiBaoBuy';

/** A pack with everything that players need to take part in the day's pool. */
export default prefab(Win2JieYuanLiBaoBuy, ({ Packs, Window }) => (
  <Window theme="festival" title="fate_pack" width={520} height={520}>
    <Packs look="great" bind="list" width={440} height={430} y={-16} />
  </Window>
));
