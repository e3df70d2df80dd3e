/*
 * Defines a card for one good and a store page that repeats it in a list of four columns. A card
 * has three faces, for sale, locked and gone, and the state given with its data names the one to
 * show. Sample turns the goods table into such data, with its labels looked up at the moment of
 * the call.
 */
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '../../proto/ItemId';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { Shown } from './pages/Shown';
import { ShownRow } from './pages/ShownRow';

/**
 * Fits the list exactly: four cards of 154, three gaps of 8 and padding of 8 on both sides make
 * 616 + 24 + 16 = 656, the width of Rows. A wider card needs a wider list or fewer columns.
 */
const [width, height] = [154, 228];

/** Something for points of the season: to be had, above the player's level, or gone. */
const good = prefab(ShownRow, ({ Faces, Frame, Items, Light, Node, Picture, Price, Ribbon, Text }) => (
  <Node width={width} height={height}>
    <Frame look="card" width={width} height={height} />
    <Light width={140} height={130} y={34} color={0xe89aff} opacity={150} />
    <Items name="good" size={92} y={42} />
    <Text name="left" string="" size={22} color={0xead4ff} outline={dark} width={150} height={30} y={-30} />
    <Faces
      name="state"
      shown="sells"
      y={-76}
      ways={{
        sells: <Price name="price" cost="" coin="res/img/item/item_122" width={136} height={50} click={['act', 'buy']} />,
        locked: (
          <Node>
            <Frame look="well" width={140} height={58} />
            <Picture src="res/ui/page/lock" scale={0.66} x={-54} />
            <Text name="level" string="" size={22} color={0xead4ff} outline={dark} lineHeight={24} width={104} height={54} wrap x={14} />
          </Node>
        ),
        gone: <Ribbon text="game_204" look="grey" width={172} />,
      }}
    />
  </Node>
));

/** What the season's points buy. Its window is that of the challenges. */
export default prefab(Shown, ({ Button, Count, Frame, HeroPlace, Rows, Speech, Spine, Tab, Tabs, Window }) => (
  <Window theme="vip" title="game_1322" onHelp="tapped" width={900} height={640}>
    <Tabs y={236}>
      <Tab text="game_1321" width={214} height={68} x={-308} />
      <Tab text="game_1322" width={214} height={68} x={-88} />
      <Tab text="new101" width={118} height={68} x={84} checked />
    </Tabs>
    <Count icon="res/img/item/item_122" iconScale={0.5} string="3,240" width={170} x={324} y={236} />
    <Frame look="panel" width={660} height={492} x={90} y={-42} />
    <Rows row={good} columns={4} width={656} height={484} gap={8} padding={8} x={90} y={-42} buy="tapped" />
    <Speech text="game_1298" width={188} height={92} tail="left" x={-336} y={118} />
    <HeroPlace x={-330} y={-200} color={0xe89aff}>
      <Spine src="res/ani/heroes/shopkeeper" play="idle" scale={[-0.74, 0.74]} />
    </HeroPlace>
    <Button text="game_1291" look="yellow" small size={24} width={190} height={56} x={-336} y={-250} click="tapped" />
  </Window>
));

/**
 * A good has a level here only if it is above the player's; leaving it out means the level is no
 * bar. Prices are ready-made strings, so their commas are typed by hand. Nine goods make three
 * lines, 3 * 228 + 4 * 8 = 716 high with the same gaps and padding, more than the list's 484.
 */
const goods = [
  { good: [ItemId.GoldBullet, 5], price: '3,000', left: 5 },
  { good: [ItemId.SilverBullet, 5], price: '1,500', left: 8 },
  { good: [ItemId.BronzeBullet, 5], price: '300', left: 40 },
  { good: [ItemId.NuclearBomb, 10], price: '100', left: 100 },
  { good: [10212, 1], price: '2,000', left: 1, level: 30 },
  { good: [10214, 1], price: '1,000', left: 0 },
  { good: [10206, 1], price: '1,000', left: 1, level: 50 },
  { good: [ItemId.Diamonds, 100], price: '1,000', left: 10, level: 70 },
  { good: [ItemId.Gold, 8_000_000], price: '1,000', left: 10, level: 80 },
];

/**
 * The level is tested before the stock, so 10212 with level 30 and 1 left is locked. Without a
 * level the stock decides: 10214 has 0 left and is gone, the gold bullets have 5 and sell. The
 * state words must match the keys of ways in the card. The level text is made for unlocked goods
 * too, with 0, though their face has no place for it.
 */
export const sample = (root: Node) =>
  root.getComponentInChildren(Rows)?.fill(
    goods.map(({ good, price, left, level }) => ({
      good,
      cost: price,
      left: `${i18nMgr._getLabel('game_65')}: ${left}`,
      level: i18nMgr._getLabel('game_1301', [level ?? 0]),
      state: level ? 'locked' : left ? 'sells' : 'gone',
    })),
  );
