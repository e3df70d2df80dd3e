/*
 * Shows a season's tasks with tabs above, a column of weeks at the left, the reward for a whole
 * week on top of the list, and two buttons below. `now` decides how the week buttons look, while
 * level, bars and the whole-week progress are fixed texts. `sample` then fills the two parts that
 * take data, the reward strip and the rows of tasks. The rows carry their state with them rather
 * than leaving it to be worked out.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { ItemStrip } from '#common/forms/ItemStrip';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { ItemId } from '../../proto/ItemId';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import type { TextName } from '../../src/prefab/tag';
import { Shown } from './pages/Shown';

/**
 * Weeks count from 1 here. Week 3 is checked and stands at y = 166 - 2 × 67 = 32, while weeks 4 to
 * 6 get a lock. The titles are built as `game_1315` to `game_1320`, and the cast to `TextName`
 * switches off the check of these names, so a week past the sixth would need its text to exist.
 */
const now = 3;

/** The season's tasks by weeks. Above them stands what all of a week's together bring. */
export default prefab(Shown, ({ Bar, Button, Claims, Frame, Items, Picture, Price, RedPoint, SideTab, Tab, Tabs, Text, Window }) => (
  <Window theme="vip" title="game_1322" onHelp="tapped" width={900} height={640}>
    <Tabs y={236}>
      <Tab text="game_1321" width={214} height={68} x={-308} checked />
      <Tab text="game_1322" width={214} height={68} x={-88} />
      <Tab text="new101" width={118} height={68} x={84} />
    </Tabs>
    <Picture src="res/ui/theme/everyday/dial" scale={0.72} x={190} y={236}>
      <Text string="12" size={42} outline={dark} />
    </Picture>
    <Bar look="blue" width={178} height={32} value={0.64} x={322} y={236}>
      <Text string="64/100" size={23} outline={dark} y={1} />
    </Bar>
    <Frame look="panel" width={840} height={416} y={-4} />
    <Tabs x={-322}>
      {[1, 2, 3, 4, 5, 6].map((week) => (
        <SideTab text={`game_${1314 + week}` as TextName} width={176} height={62} y={166 - (week - 1) * 67} checked={week === now}>
          {week > now && <Picture src="res/ui/page/lock" scale={0.7} x={74} depth={2} />}
          {week === 2 && <RedPoint x={80} y={24} />}
        </SideTab>
      ))}
    </Tabs>
    <Frame look="own" width={628} height={98} x={98} y={148} />
    <Items size={78} x={-164} y={148} />
    <Text text="CfgWarChallenge1011" size={25} align="left" outline={dark} width={330} height={34} x={-112} y={167} />
    <Bar look="gold" width={330} height={28} value={1} x={54} y={131}>
      <Text string="10/10" size={23} outline={dark} y={1} />
    </Bar>
    <Button text="art_13" small width={140} height={56} size={26} x={328} y={148} click="tapped" />
    <Claims width={632} height={300} awards={1} gap={4} padding={4} x={98} y={-58} claim="tapped" go="tapped" />
    <Button text="game_481" width={250} height={62} size={28} x={-150} y={-252} click="tapped" />
    <Price text="game_1291" cost="$9.99" look="yellow" small={false} size={28} width={360} height={62} x={186} y={-252} click="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  // A single award may be given as a flat pair, without a list around it. Only the first strip
  // found is filled, so the reward strip has to stay ahead of the task list in the markup.
  root.getComponentInChildren(ItemStrip)?.fill([121, 200]);
  // One row to claim, two still under way and one done. The states cannot be told from the counts
  // alone: the first row has 2 of 2 and the last 1 of 1, yet one is to be claimed and the other is
  // finished. Two rows share a text and differ only in their numbers, 18 of 50 and 12 of 30.
  const tasks: Claim[] = [
    { text: 'CfgWarChallenge1001', have: 2, need: 2, awards: [ItemId.SeasonExperience, 40], state: 'claim' },
    { text: 'Cfgfish_task1001', have: 18, need: 50, awards: [ItemId.SeasonExperience, 40], state: 'wait' },
    { text: 'Cfgfish_task1001', have: 12, need: 30, awards: [ItemId.SeasonExperience, 80], state: 'wait' },
    { text: 'art_120', have: 1, need: 1, awards: [ItemId.SeasonExperience, 80], state: 'done' },
  ];
  root.getComponentInChildren(Rows)?.fill(tasks);
};
