import { prefab } from '#prefab/kit/index';
import { Win2ActivityRecharge } from '#views/activities/draws/Win2ActivityRecharge';

/** Two packs for players who have no tokens left for an activity. */
export default prefab(Win2ActivityRecharge, ({ Window, Packs }) => (
  <Window theme="festival" title="activity_recharge" width={700} height={500}>
    <Packs bind="list" columns={2} width={630} height={392} y={-24} />
  </Window>
));
