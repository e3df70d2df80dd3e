/*
 * Draws a wheel of ten prizes with a growing pool, a hero and two priced buttons beside it.
 * Pictures and amounts are written straight into the wheel from `prizes`, so `sample` has no cells
 * to fill; it just starts the clock and sets the pool on the built tree.
 */
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown, startClocks } from './pages/Shown';

/**
 * Each pair is a picture name and the text under it, in wheel order. The name also decides the
 * colour: item_20000 makes its slot red, wherever it stands.
 */
const prizes = [
  ['item_0', '50K'],
  ['item_1', '20'],
  ['item_10000', '3'],
  ['item_0', '200K'],
  ['item_2', '5'],
  ['item_10018', '1'],
  ['item_0', '80K'],
  ['item_1', '100'],
  ['item_10003', '5'],
  ['item_20000', '1'],
] as const;

/**
 * Apart from the red slot, even slots are green and odd ones cream. With ten slots the pattern
 * also holds where the last meets the first; an odd number could put two greens together.
 */
const [green, cream, red] = [0x1fae74, 0xfff0c8, 0xf0402e];

/** A wheel of fortune and the pool that it fills. */
export default prefab(Shown, ({ Window, TimeLeft, Wheel, Picture, Text, Frame, Growing, HeroPlace, Spine, Glint, Price, Node }) => (
  <Window theme="treasure" title="art_182" onHelp="tapped" ornament="left">
    <TimeLeft width={150} x={-291} y={235} />
    <Wheel
      x={-152}
      y={-28}
      colors={prizes.map(([item], i) => (item === 'item_20000' ? red : i % 2 ? cream : green))}
      prizes={prizes.map(([item, count]) => (
        <Node>
          <Picture src={`res/img/item/${item}`} scale={0.68} y={14} />
          <Text string={count} size={22} outline={0x3a1a08} y={-30} />
        </Node>
      ))}
    >
      <Text text="game_478" size={27} outline={0x6b0d10} width={84} height={40} />
    </Wheel>
    <HeroPlace rays color={0xffd86a} height={220} x={232} y={-126}>
      <Spine src="res/ani/newfishani/kulou" play="run" scale={0.52} y={88} />
    </HeroPlace>
    <Glint x={136} y={-28} />
    <Frame look="own" width={284} height={112} x={234} y={206} />
    <Text text="art_90" size={24} outline={0x071a38} width={256} height={32} x={234} y={232} />
    <Growing font="res/font/pool" size={34} x={234} y={188} />
    <Price
      text="tip_394"
      look="green"
      cost="60"
      coin="res/img/item/item_1"
      small={false}
      width={284}
      height={60}
      x={234}
      y={-190}
      click="tapped"
    />
    <Price text="tip_395" cost="540" coin="res/img/item/item_1" small={false} width={284} height={60} x={234} y={-253} click="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  // 23 hours, 59 minutes and 10 seconds, 50 seconds short of a full day.
  startClocks(root, 86350);
  root.getComponentInChildren(NumericScrolling)?.setData(12_345_678);
};
