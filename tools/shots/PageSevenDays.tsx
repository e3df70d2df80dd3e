/*
 * Builds a page of six day cards in a grid, a tall prize for the seventh day and a track of boxes
 * below, and exports it wrapped by `centreWindow`. The states in `days` decide how the cards look,
 * while the items and the boxes come from `sample`. That function matches gifts to strips by their
 * order in the markup, so the two have to stay in step.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import type { TextName } from '../../src/prefab/tag';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * Six states, as the seventh day is the Prize. A state also picks the extras: `taken` adds a
 * stamp, and `today` adds a button and lifts the items from y = -16 to 6 to make room for it.
 */
const days = ['taken', 'taken', 'today', 'ahead', 'ahead', 'ahead'] as const;
/**
 * Cards and their spacing share these: columns stand 172 apart (x = -273, -101, 71) and rows 198
 * apart (y = 160, -38). The Prize repeats the result as plain numbers, 2 * 188 + 10 = 386 high and
 * centred at y = 61, so it must be changed along with them.
 */
const [width, height] = [164, 188];

/** Seven days of steps, the last of them the best, and boxes that the days' activeness opens. */
const page = prefab(Shown, ({ Page, Day, Items, Picture, Button, Prize, Ribbon, Text, Glint, Boxes, Frame }) => (
  <Page theme="festival">
    {days.map((state, i) => (
      <Day
        text={`Cfgzqyf100${i + 1}` as TextName}
        state={state}
        width={width}
        height={height}
        x={-273 + (i % 3) * (width + 8)}
        y={160 - Math.floor(i / 3) * (height + 10)}
      >
        <Items size={70} gap={4} y={state === 'today' ? 6 : -16} />
        {state === 'taken' && <Picture src="res/ui/kit/stamp" scale={0.94} y={-16} />}
        {state === 'today' && <Button text="art_13" small width={140} height={50} size={25} y={-62} click="tapped" />}
      </Day>
    ))}
    <Prize width={184} height={386} x={263} y={61} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/pao/v10254" scale={0.9} y={36} />
      <Items size={76} gap={6} y={-122} />
      <Ribbon text="Cfgzqyf1007" width={200} height={54} size={27} y={186} />
      <Glint x={-50} y={110} />
      <Glint x={58} y={30} after={1.5} />
    </Prize>
    <Frame look="row" width={120} height={118} x={-297} y={-204} />
    <Text text="每日活跃" size={22} lineHeight={25} outline={dark} width={112} height={54} wrap x={-297} y={-184} />
    <Text string="260" size={32} outline={dark} fade={0xffe27a} x={-297} y={-230} />
    <Boxes count={5} open="tapped" width={588} height={118} x={63} y={-204} />
  </Page>
));

export default centreWindow(page, 'activity_3040');

export const sample = (root: Node) => {
  const gifts = [
    [
      [0, 100_000],
      [1, 20],
    ],
    [
      [0, 150_000],
      [10003, 3],
    ],
    [
      [0, 300_000],
      [10017, 1],
    ],
    [
      [0, 300_000],
      [10000, 5],
    ],
    [
      [0, 500_000],
      [10018, 1],
    ],
    [
      [0, 800_000],
      [10041, 1],
    ],
    [
      [10254, 1, 7 * 86_400],
      [0, 5_000_000],
    ],
  ];
  // The six day cards come first and the Prize last, so gifts[6] lands on the Prize, whose picture
  // shows the same 10254. `i < 2` has to agree with the two `taken` entries in `days`.
  root.getComponentsInChildren(ItemStrip).forEach((strip, i) => {
    strip.fill(gifts[i], i < 2);
  });
  // 260 repeats the number in the markup's text. It passes 100 and 200, but only the first box is
  // taken, so the second is reached and still unopened. Awards follow the threshold: 100 gives
  // 200,000 and 1000 gives 2,000,000.
  root.getComponentInChildren(BoxTrack)?.fill(
    260,
    [100, 200, 500, 800, 1000].map((at, i) => ({ at, awards: [0, at * 2000], taken: i < 1 })),
  );
};
