/*
 * Shows a purchase in two steps: a card on the left, an arrow, and a larger panel whose items are
 * joined by a plus to a timed extra. The markup fixes the places, titles and price button, while
 * tabs, clock and item strips stay empty until `sample` fills them. `sample` finds these by class
 * and by position in the tree, so moving an `Items` tag in the markup also changes which awards it
 * gets.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { Pages } from '#common/forms/Pages';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown, startClocks } from './pages/Shown';

/**
 * One outline colour for the texts that stand on dark frames; the title on the orange panel has a
 * dark red of its own.
 */
const dark = 0x071a38;

/** A pack that pays more when it is bought again, and still more within the hour. */
const page = prefab(Shown, ({ Page, Pages, Frame, Light, Prize, Picture, Text, Items, TimeLeft, Buy, Glint, PictureButton }) => (
  <Page theme="festival">
    <Pages panel={false} change="tapped" tabWidth={126} width={738} height={430} y={-24} />
    <PictureButton src="res/ui/page/help" scale={0.86} x={334} y={218} click="tapped" />
    <Frame look="card" width={206} height={330} x={-254} y={8}>
      <Light width={200} height={200} opacity={120} />
      <Frame look="well" width={190} height={44} y={134} />
      <Text text="game_1278" size={24} outline={dark} width={180} height={36} y={135} />
      <Items size={88} gap={8} columns={1} />
      <Picture src="res/ui/kit/stamp" />
    </Frame>
    <Picture src="res/ui/kit/arrow" scale={[-1, 1]} x={-130} y={8} />
    <Prize width={454} height={350} x={122} y={8} color={0xff6a34} rays={0xffe07a}>
      <Text text="game_1279" size={30} outline={0x6e0a10} fade={0xffe27a} width={180} height={42} x={-116} y={136} />
      <Items size={88} gap={8} columns={1} x={-116} y={-24} />
      <Picture src="res/ui/kit/plus" scale={1.3} x={-22} y={-24} />
      <Frame look="well" width={228} height={290} x={102} y={4} />
      <Text text="game_229" size={22} lineHeight={25} outline={dark} width={212} height={76} wrap x={102} y={104} />
      <TimeLeft width={170} x={102} y={42} />
      <Items size={96} gap={8} columns={2} x={102} y={-66} />
      <Glint x={60} y={-30} />
      <Glint x={150} y={-80} after={1.4} />
    </Prize>
    <Text text="game_186" params={[4]} size={23} align="right" color={0xffe0b4} outline={dark} width={220} height={30} x={-44} y={-216} />
    <Buy goods={7003} width={290} height={78} size={34} x={122} y={-216} />
  </Page>
));

export default centreWindow(page, 'activity_3039');

export const sample = (root: Node) => {
  // The page has a single `Pages` of its own, so index 1 counts on another one standing before it
  // in the tree. With index 0 the price tabs would go to that one instead.
  root.getComponentsInChildren(Pages)[1]?.fill(
    ['$0.99', '$4.99', '$9.99', '$29.99', '$99.99'].map((text) => ({ text })),
    2,
  );
  // Read as seconds, 2,412 is 40 minutes and 12 seconds, which keeps the clock under an hour.
  startClocks(root, 2412);
  // Taken in the order of the markup: the strip in the left card, the single column left of the
  // plus, then the two columns under the clock.
  const [first, again, extra] = root.getComponentsInChildren(ItemStrip);
  first?.fill(
    [
      [0, 980_000],
      [10000, 5],
    ],
    true,
  );
  again?.fill([
    [0, 1_600_000],
    [10018, 2],
  ]);
  // The amounts of item 0 grow with each step, 980,000, then 1,600,000, then 2,400,000, so strips
  // that got swapped would be easy to spot.
  extra?.fill([
    [0, 2_400_000],
    [10512, 1],
  ]);
};
