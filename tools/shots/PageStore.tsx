/*
 * Builds a window of six goods in a grid, with a larger prize beside them. Prices, amounts and
 * pictures are fixed in the markup and in `goods`, so `sample` has only the clock to set. The
 * seals are laid in a second pass, after all the cards, so that a later card isn't drawn over the
 * seal of an earlier one. They repeat the grid's steps of 170 and 234 with an offset of 62 and 94
 * from the card's centre, so both passes must change together.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown, startClocks } from './pages/Shown';

/**
 * The fields present decide how a card looks. `free` gives a green button and a red point, and
 * `price` gives a price button. With neither, as for 980K, the card is dimmed to 120 and gets a
 * grey ribbon and a clock. Entries without a `bonus` add no seal. The order matters too, as the
 * index picks the place and the picture, gold_1 to gold_6; a seventh entry would open a third row
 * below the panel.
 */
const goods = [
  { amount: '30K', free: true },
  { amount: '150K', price: '$1.99', bonus: '+20%' },
  { amount: '300K', price: '$4.99', bonus: '+30%' },
  { amount: '640K', price: '$9.99', bonus: '+40%' },
  { amount: '980K' },
  { amount: '1,620K', price: '$19.99', bonus: '+60%' },
];

/** A page of things to buy: cards, and a golden one for the best of them. */
export default prefab(
  Shown,
  ({ Window, Tabs, Tab, Count, Frame, Light, Picture, Price, Prize, Seal, Ribbon, RedPoint, Spine, Glint, Text, TimeLeft, Node }) => (
    <Window theme="everyday" title="new101" onHelp="tapped">
      <Tabs y={229}>
        <Tab text="game_372" width={148} height={54} x={-290} checked />
        <Tab text="tip_374" width={148} height={54} x={-134} />
        <Tab text="game_1200" width={148} height={54} x={22} />
      </Tabs>
      <Count icon="res/img/item/item_1" iconScale={0.56} string="8,800" plus="tapped" x={267} y={234} />
      <Frame look="panel" width={752} height={482} y={-37} />
      {goods.map(({ amount, price, free }, i) => (
        <Node x={-54 + (i % 3) * 170} y={80 - Math.floor(i / 3) * 234} width={160} height={224}>
          <Node opacity={price || free ? 255 : 120}>
            <Frame look="card" width={160} height={226} />
            <Light width={150} height={130} y={30} color={0x6fd0ff} opacity={190} />
            <Picture src={`res/ui/goods/gold_${i + 1}`} y={36} />
            <Frame look="well" width={142} height={34} y={-38} />
            <Text string={amount} size={26} outline={0x071a38} fade={0xffe27a} y={-37} />
          </Node>
          {free && <Price text="game_417" look="green" y={-83} click="tapped" />}
          {free && <RedPoint x={72} y={104} />}
          {price !== undefined && <Price string={price} y={-83} click="tapped" />}
          {!price && !free && <Ribbon text="game_204" look="grey" width={182} angle={10} y={28} />}
          {!price && !free && <TimeLeft width={142} y={-83} />}
        </Node>
      ))}
      {goods.flatMap(({ bonus }, i) => (bonus ? [<Seal string={bonus} x={8 + (i % 3) * 170} y={174 - Math.floor(i / 3) * 234} />] : []))}
      <Prize width={220} height={458} x={-256} y={-37} color={0xa070ff} rays={0xffc0f4}>
        <Text text="tip_250" size={26} outline={0x241a78} width={196} height={36} y={168} />
        <Spine src="res/ani/award/clam" play="idle" skin="ware" scale={0.54} x={-6} y={-30} />
        <Frame look="well" width={184} height={76} y={-110} />
        <Text string="3,240K" size={34} outline={0x4a2205} fade={0xffe04a} y={-94} />
        <Picture src="res/img/item/item_1" scale={0.34} x={-34} y={-126} />
        <Text string="+200" size={24} align="left" color={0xc8f4ff} x={-12} y={-126} />
        <Price string="$29.99" look="green" small={false} size={32} width={192} height={66} y={-184} click="tapped" />
        <Ribbon text="game_1281" width={236} size={25} y={214} />
        <Seal string="+100%" scale={1.16} x={-112} y={100} />
        <Glint x={84} y={10} />
        <Glint x={-80} y={-22} after={1.6} scale={0.8} />
      </Prize>
    </Window>
  ),
);

/**
 * 12,008 seconds are 3 hours, 20 minutes and 8 seconds. They show on the one card that has neither
 * a price nor `free`.
 */
export const sample = (root: Node) => startClocks(root, 12008);
