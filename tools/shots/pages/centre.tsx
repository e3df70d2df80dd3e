import { prefab } from '../../../src/prefab/kit';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import type { TextName } from '../../../src/prefab/tag';
import { Shown } from './Shown';

const tabs = ['activity_6001', 'side_voyage', 'game_1372', 'activity_3010', 'activity_3063', 'activity_3061'] as const;

/** The activity centre with one of its pages, whose tab may stand before the others. Their origin is the middle of the panel, which is 730×534. */
export const centreWindow = (page: ScriptedPrefab, ...own: TextName[]) =>
  prefab(Shown, ({ Window, Pages, Use }) => (
    <Window theme="festival" title="game_754" width={980}>
      <Pages side tabs={[...own, ...tabs].map((text) => ({ text }))} tabWidth={194} width={730} height={534} x={102} y={-18} />
      <Use prefab={page} x={102} y={-18} />
    </Window>
  ));
