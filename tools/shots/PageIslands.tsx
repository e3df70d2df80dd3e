/*
 * Lays seven tasks out as islands along a path that scrolls sideways, with stones between
 * neighbours. The index of a task sets its place, picture and bobbing speed, and its state adds
 * rays and a red dot or a stamp. The awards come later, when sample matches strips to awards by
 * index.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { drifts, sway } from '../../src/prefab/kit/moves';
import { dark, inviteWindow } from './pages/invite';
import { chooseTab, Shown, startClocks } from './pages/Shown';

type State = 'done' | 'claim' | 'go';
/**
 * In the order of the path. Here satisfies checks each state against State, while the const
 * assertion keeps the text keys as literals.
 */
const tasks = [
  { text: 'CfgNewUserTask1007', state: 'done' },
  { text: 'CfgNewUserTask1008', state: 'claim' },
  { text: 'CfgNewUserTask1009', state: 'go' },
  { text: 'CfgNewUserTask1015', state: 'go' },
  { text: 'CfgNewUserTask1016', state: 'go' },
  { text: 'CfgNewUserTask1020', state: 'go' },
  { text: 'CfgNewUserTask1025', state: 'go' },
] as const satisfies { text: string; state: State }[];

/**
 * Distance between islands across the path; the scroll's width comes from it too, 7 * 212 + 60 =
 * 1544. Even islands lie at y -128 and odd ones at -268. The first stone after island 0 is at x
 * 130 + 212 * 0.32 = 197.84 and y -128 - 140 * 0.32 - 24 = -196.8.
 */
const step = 212;
/** Up and down along the way. */
const at = (i: number) => ({ x: 130 + i * step, y: -196 + (i % 2 ? -72 : 68) });
/** Stones on the way to the next island. */
const stones = (i: number) =>
  [0.32, 0.44, 0.56, 0.68].map((part) => ({ x: at(i).x + step * part, y: at(i).y + (at(i + 1).y - at(i).y) * part - 24 }));

/** What an invited friend does, island after island. */
const page = prefab(Shown, ({ Page, Prize, Scroll, Node, Picture, Items, Text, Frame, Rays, RedPoint, TapArea, Countdown, Button }) => (
  <Page theme="festival">
    <Prize width={892} height={406} y={30} color={0x2a8ae8} rays={0x9adcff} />
    <Scroll horizontal contentWidth={tasks.length * step + 60} width={868} height={386} y={30}>
      {tasks
        .slice(1)
        .flatMap((_, i) =>
          stones(i).map((place) => <Picture src={i < 1 ? 'res/ui/page/bead_on' : 'res/ui/theme/festival/bead'} scale={0.32} {...place} />),
        )}
      {tasks.map(({ text, state }, i) => (
        <Node {...at(i)}>
          <Node parts={[drifts({ y: sway(0, 7, 2.6 + (i % 3) * 0.4) })]}>
            {state === 'claim' && <Rays width={290} y={44} color={0xffe07a} />}
            <Picture src={`res/img/RedPackets/island_${(i % 3) + 1}`} scale={1.06} y={-16} />
            <Items size={84} y={54} />
            {state === 'claim' && <RedPoint x={42} y={92} />}
            {state === 'done' && <Picture src="res/ui/kit/stamp" scale={0.84} y={54} />}
          </Node>
          <Frame look="well" width={178} height={58} y={-88} />
          <Text text={text} size={22} lineHeight={24} outline={dark} width={168} height={54} wrap y={-88} />
          <TapArea width={180} height={200} click="tapped" />
        </Node>
      ))}
    </Scroll>
    <Countdown text="game_1023" shape="days" size={25} outline={dark} fade={0xffec9a} width={520} height={36} x={-170} y={-208} />
    <Button text="invite_enter" look="yellow" width={280} height={62} size={28} x={296} y={-208} click="tapped" />
  </Page>
));

export default inviteWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 2);
  // Six days, two and a half hours, in seconds, so that the 'days' shape has days to show.
  startClocks(root, 6 * 86_400 + 9000);
  // One entry for each task, in the same order; a task added above needs one here as well.
  const awards = [
    [0, 50_000],
    [1, 20],
    [0, 100_000],
    [10001, 10],
    [10313, 1, 86_400],
    [10018, 1],
    [2, 100],
  ];
  // The strips are expected in the order of the islands. Each gets a single flat award such as [0,
  // 50_000], not a list of pairs.
  root.getComponentsInChildren(ItemStrip).forEach((strip, i) => {
    strip.fill(awards[i]);
  });
};
