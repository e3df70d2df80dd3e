import { prefab } from '../../../src/prefab/kit';
import { Node, Picture, Text } from '../../../src/prefab/kit/basics';
import { SideTab } from '../../../src/prefab/kit/buttons';
import { Tabs } from '../../../src/prefab/kit/controls';
import { RedPoint } from '../../../src/prefab/kit/display';
import type { ScriptedPrefab } from '../../../src/prefab/prefab';
import type { Base, Handler } from '../../../src/prefab/tag';
import { Shown } from './Shown';

export const dark = 0x220a4c;
const tabs = ['game_1004', 'game_1101', 'game_1102'] as const;

/** The window of a new player's first week, and one of its three pages. Their origin is the middle of the panel, which is 892×490. */
export const weekWindow = (page: ScriptedPrefab) =>
  prefab(Shown, ({ Window, Pages, Use }) => (
    <Window theme="vip" title="title_first_week" width={980}>
      <Pages tabs={tabs.map((text) => ({ text }))} tabWidth={200} width={912} height={490} y={-38} />
      <Use prefab={page} y={-38} />
    </Window>
  ));

/** The seven days above such a page; those to come are locked. */
export const Days = ({ today, click, ...base }: Base & { today: number; click: Handler }) => (
  <Tabs {...base}>
    {Array.from({ length: 7 }, (_, i) => (
      <SideTab string="" checked={i + 1 === today} width={120} height={52} x={(i - 3) * 126} click={click}>
        <Node opacity={i < today ? 255 : 150}>
          <Text text="game_1073" params={[i + 1]} size={24} outline={dark} width={106} height={34} y={2} />
        </Node>
        {i >= today && <Picture src="res/ui/page/lock" scale={0.6} x={48} y={16} />}
        {i === today - 2 && <RedPoint x={50} y={18} />}
      </SideTab>
    ))}
  </Tabs>
);
