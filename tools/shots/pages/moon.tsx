import { prefab } from '../../../src/prefab/kit';
import { Prize } from '../../../src/prefab/kit/pages';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import type { Base } from '../../../src/prefab/tag';
import { Shown } from './Shown';

const tabs = ['game_1194', 'game_1195', 'game_1193', 'game_1196', 'game_1197', 'game_1198', 'game_1199', 'game_1200', 'game_1201'] as const;

/** The window of the full moon with its nine tabs, and one of its pages. Their origin is the middle of the panel, which is 730×534. */
export const moonWindow = (page: ScriptedPrefab) =>
  prefab(Shown, ({ Window, Pages, Picture, Use, Period }) => (
    <Window theme="festival" title="side_moon" onHelp="tapped" width={980}>
      <Picture src="res/ui/festival/moon" scale={0.86} x={336} y={306} depth={-1} />
      <Pages side tabs={tabs.map((text) => ({ text }))} tabWidth={194} tabHeight={54} width={730} height={534} x={102} y={-18} />
      <Period string="2026.10.08" x={-368} y={-264} />
      <Use prefab={page} x={102} y={-18} />
    </Window>
  ));

/** The night in a golden frame, at the left of the pages: what the eye meets first stands in it. */
export const MoonCard = (props: Base) => <Prize width={196} height={516} x={-258} {...props} color={0x5a54d8} rays={0xfff0c0} />;
