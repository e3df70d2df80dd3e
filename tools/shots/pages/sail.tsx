import { prefab } from '../../../src/prefab/kit';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import { Shown } from './Shown';

export const dark = 0x4c0812;
const tabs = ['game_1065', 'game_1066', 'game_1067', 'game_1068'] as const;

/** The window of the great voyage with its four tabs, and one of its pages. Their origin is the middle of the panel, which is 730×534. */
export const sailWindow = (page: ScriptedPrefab) =>
  prefab(Shown, ({ Window, Pages, Spine, Use, HeroPlace }) => (
    <Window theme="festival" title="side_voyage" width={980}>
      <Pages side tabs={tabs.map((text) => ({ text }))} tabWidth={194} width={730} height={534} x={102} y={-18} />
      <HeroPlace color={0xffc85a} width={190} height={200} x={-368} y={-262} />
      <Spine src="res/ani/activity/3062/ship" skin="3" play="3-2" scale={0.74} x={-368} y={-262} />
      <Use prefab={page} x={102} y={-18} />
    </Window>
  ));
