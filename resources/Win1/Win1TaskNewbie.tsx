/*
 * Lays out three tabs over one panel with a list of claims, a hint and a button that acts on the
 * whole list. The tabs do not switch pages; they send '1', '2' or '3' to onToggleChecked, and the
 * first starts checked.
 */
import { NewbieTasks } from '#data/NewbieTasks';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1TaskNewbie } from '#views/tasks/Win1TaskNewbie';

/**
 * Tabs stand at (i - 1) * 188, that is at -188, 0 and 188, so this width leaves gaps of 6.
 */
const tab = { width: 182, height: 54 } as const;

/** The fish that new players should catch. */
export default prefab(Win1TaskNewbie, ({ Window, HeroPlace, Spine, Frame, Tabs, Tab, RedPoint, Claims, Text, Button }) => (
  <Window theme="everyday" title="game_804">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/captain" play="idle" scale={0.84} />
    </HeroPlace>
    <Tabs x={89} y={229}>
      {(['game_958', 'game_959', 'game_960'] as const).map((text, i) => (
        <Tab text={text} {...tab} x={(i - 1) * 188} checked={i === 0} click={['onToggleChecked', `${i + 1}`]}>
          <RedPoint bindNodes="reds" x={82} y={22} active={false} />
        </Tab>
      ))}
    </Tabs>
    <Frame look="panel" width={574} height={482} x={89} y={-37} />
    <Claims bind="list" claim="onClaim" pictures={0.74} width={562} height={388} x={89} y={6} />
    <Text text="game_803" size={22} color={0xffe9a8} width={330} wrap height={56} align="left" x={-176} y={-238} />
    <Button text="game_557" small width={196} height={56} size={25} x={266} y={-238} click="onDoAllBtnClicked" />
  </Window>
));

/** For pictures of the window: shows one quest in each state. */
export const sample = (root: Node) => {
  const tasks = new NewbieTasks();
  const Info = [
    { ID: 1, Cnum: 50, IsGot: 1 },
    { ID: 2, Cnum: 100 },
    { ID: 3, Cnum: 124 },
  ];
  // The tasks have to be read before they are handed over, and nothing is handed over if the root
  // lacks the component.
  tasks.read({ Info });
  root.getComponent(Win1TaskNewbie)?.setTaskInfo(tasks);
};
