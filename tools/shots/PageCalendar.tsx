/*
 * Shows a week of daily gifts as six small day cards and one large panel for the seventh, with a
 * bar of monthly boxes below. Each card picks its text, opacity, stamp, ribbon or button from its
 * state in `days`, so one list drives all the variants. The gifts themselves are not in the
 * markup: `sample` starts the clock and hands the cells their items in one flat list.
 */
import type { Node } from '#engine/Node';
import { ItemId } from '../../proto/ItemId';
import { prefab } from '../../src/prefab/kit';
import type { TextName } from '../../src/prefab/tag';
import { fillCells, Shown, startClocks } from './pages/Shown';

/**
 * Cards run in rows of three: index 4 stands at x = -290 + 162 = -128 and y = 105 - 196 = -91. The
 * titles are `Cfgzqyf1001` to `Cfgzqyf1006` by index, except that today's card shows `tip_268`
 * instead. The seventh day is written out by itself in the `Prize` panel.
 */
const days = ['taken', 'missed', 'taken', 'today', 'ahead', 'ahead'] as const;
/**
 * Read by the same index as `days`, so both lists need the same length and order.
 */
const looks = ['cell', 'cell', 'cell_purple', 'cell', 'cell_green', 'cell_purple'] as const;
/**
 * The bar is 506 wide around x 99, so it starts at -154, and 7/30 of its width is about 118, the
 * step between boxes. Day 7 thus stands at -36 and day 14 at 82. The value 0.52 ends near x 109,
 * past day 14 but short of day 21, which agrees with the second box being ready and the later ones
 * shut.
 */
const boxes = [7, 14, 21, 28];

/** A week of gifts, the last of them the best, and boxes for the days of a month. */
export default prefab(
  Shown,
  ({ Window, TimeLeft, Count, Frame, Day, Item, Picture, Text, Ribbon, Price, Button, Prize, Glint, Bar, Box, Node }) => (
    <Window theme="festival" title="game_243" onHelp="tapped" ornament="left">
      <TimeLeft width={176} x={-278} y={235} />
      <Count icon="res/img/item/item_1" iconScale={0.56} string="8,800" width={160} x={290} y={235} />
      <Frame look="panel" width={752} height={402} y={7} />
      {days.map((state, i) => (
        <Day
          text={state === 'today' ? 'tip_268' : (`Cfgzqyf100${i + 1}` as TextName)}
          state={state}
          x={-290 + (i % 3) * 162}
          y={105 - Math.floor(i / 3) * 196}
        >
          <Node opacity={state === 'taken' || state === 'missed' ? 130 : 255}>
            <Item look={looks[i]} size={state === 'ahead' ? 114 : 87} y={state === 'ahead' ? -20 : 0} />
          </Node>
          {state === 'taken' && <Picture src="res/ui/kit/stamp" scale={0.94} />}
          {state === 'taken' && <Text text="tip_140" color={0xbfdcff} width={136} height={30} y={-68} />}
          {state === 'missed' && <Ribbon text="tip_308" look="grey" width={170} size={22} angle={8} y={4} />}
          {state === 'missed' && <Price look="blue" cost="10" coin="res/img/item/item_1" width={132} height={46} y={-66} click="tapped" />}
          {state === 'today' && <Button text="art_13" small width={136} height={48} size={25} y={-65} click="tapped" />}
        </Day>
      ))}
      <Prize width={244} height={382} x={244} y={7} color={0xff6a34} rays={0xffe07a}>
        <Picture src="res/img/pao/v8" scale={1.26} y={26} />
        <Item look="cell_gold" size={92} x={-56} y={-133} />
        <Item look="cell_gold" size={92} x={56} y={-133} />
        <Glint x={-62} y={100} />
        <Glint x={68} y={56} after={1.5} />
        <Ribbon text="Cfgzqyf1007" width={250} height={58} size={29} y={178} />
      </Prize>
      <Frame look="row" width={650} height={80} x={51} y={-242} />
      <Text text="game_315" size={24} align="left" color={0xbfdcff} width={84} height={34} x={-254} y={-242} />
      <Bar look="gold" width={506} height={24} value={0.52} x={99} y={-260} />
      {boxes.map((day, i) => (
        <Box string={`${day}`} state={i === 0 ? 'taken' : i === 1 ? 'ready' : 'shut'} scale={0.8} x={-154 + (i + 1) * 118} y={-220} />
      ))}
    </Window>
  ),
);

export const sample = (root: Node) => {
  // Read as seconds: 10 hours, 22 minutes and 41 seconds.
  startClocks(root, 37361);
  // The first six entries go to the day cards in order, the last two to the gold cells of the
  // large panel. Adding or removing a day shifts all that follow.
  fillCells(root, [
    [ItemId.Gold, 10000],
    [ItemId.Rage, 2],
    [ItemId.Diamonds, 20],
    [ItemId.Gold, 50000],
    [ItemId.Freeze, 5],
    [ItemId.Tickets, 3],
    [ItemId.Diamonds, 200],
    [ItemId.GoldBullet, 3],
  ]);
};
