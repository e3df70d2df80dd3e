/*
 * Builds a window of seven day cards, each with a reward, a condition and a bar, and fills the
 * rewards through `sample`. The cards stand four to a row, which leaves the eighth place, at x =
 * 327 in the lower row, to the hero and the button.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

const dark = 0x4c0812;
/**
 * An index from zero, so the third day is today. Markup and `sample` both read it: days 0 and 1
 * are taken and stamped, the bars of days 0 to 2 are full, and the later ones stand at 0.3.
 */
const now = 2;
/**
 * The name of a day and its condition, in the order of the days.
 */
const days = [
  ['CfgSvnDay1001', 'CfgSvnDay1008'],
  ['CfgSvnDay1002', 'CfgSvnDay1009'],
  ['CfgSvnDay1003', 'CfgSvnDay1010'],
  ['CfgSvnDay1004', 'CfgSvnDay1011'],
  ['CfgSvnDay1005', 'CfgSvnDay1012'],
  ['CfgSvnDay1006', 'CfgSvnDay1013'],
  ['CfgSvnDay1007', 'CfgSvnDay1014'],
] as const;

/** Seven days with a reward for each, once its condition is met. */
export default prefab(Shown, ({ Window, Day, Items, Text, Node, Picture, Button, HeroPlace, Spine, Bar, Glint }) => (
  <Window theme="festival" title="game_758" width={940}>
    {days.map(([name, task], i) => (
      <Node x={((i % 4) - 1.5) * 218} y={i < 4 ? 124 : -130}>
        <Day text={name} state={i < now ? 'taken' : i === now ? 'today' : 'ahead'} width={208} height={242} />
        <Items size={58} gap={5} columns={2} y={15} />
        <Text text={task} size={22} lineHeight={24} outline={dark} width={190} height={48} wrap y={-68} />
        <Bar look="gold" width={184} height={26} value={i <= now ? 1 : 0.3} y={-104} />
        {i < now && <Picture src="res/ui/kit/stamp" scale={1.3} y={8} />}
      </Node>
    ))}
    <HeroPlace rays color={0xffe07a} width={170} height={150} x={327} y={-186} />
    <Spine src="res/ani/heroes/turtle" play="idle" scale={0.5} x={327} y={-182} />
    <Glint x={270} y={-40} />
    <Button text="tip_340" width={214} height={70} size={30} x={327} y={-216} click="tapped" />
  </Window>
));

export const sample = (root: Node) =>
  root.getComponentsInChildren(ItemStrip).forEach((strip, i) => {
    // Four items make two rows of two. The first day gets 100,000, 5 and 5; the seventh gets
    // 400,000, 20 and 20, as the smaller amounts rise only every second day. The sixth day has one
    // 10206 in place of five 10003.
    strip.fill(
      [[0, 100_000 + i * 50_000], [1, 5 + 5 * Math.floor(i / 2)], [10001, 5 + 5 * Math.floor(i / 2)], i === 5 ? [10206, 1] : [10003, 5]],
      i < now,
    );
  });
