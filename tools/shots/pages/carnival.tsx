import { prefab } from '../../../src/prefab/kit';
import { Prize } from '../../../src/prefab/kit/pages';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import type { Base } from '../../../src/prefab/tag';
import { Shown } from './Shown';

const tabs = ['game_1005', 'game_1006', 'game_1007', 'game_1008', 'game_1009'] as const;

/** The carnival's window with its five tabs, and one of its pages. Their origin is the middle of the panel, which is 730×534. */
export const carnivalWindow = (page: ScriptedPrefab) =>
  prefab(Shown, ({ Window, Pages, Picture, Use, Period }) => (
    <Window theme="festival" title="side_carnival" onHelp="tapped" width={980}>
      <Pages side tabs={tabs.map((text) => ({ text }))} tabWidth={194} width={730} height={534} x={102} y={-18} />
      <Period string="2026.08.19" x={-368} y={-118} />
      <Picture src="res/ui/festival/roses" x={-394} y={-256} />
      <Use prefab={page} x={102} y={-18} />
    </Window>
  ));

/** An evening in a golden frame, at the left of the pages: what the eye meets first stands in it. */
export const LoveCard = (props: Base) => <Prize width={196} height={516} x={-258} {...props} color={0x9a40c0} rays={0xd070b8} />;
