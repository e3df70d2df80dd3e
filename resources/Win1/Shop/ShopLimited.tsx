/*
 * Puts two offers side by side, one for the day and one for the week, each with a ribbon over its
 * upper edge. Both come from `offerPager`, which builds a framed pack for a given size and colour.
 * They share a layout but are separate prefabs under separate names, so each turns its packs by
 * itself.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { OfferPager } from '#views/shop/OfferPager';
import { ShopLimited } from '#views/shop/ShopLimited';

/** A pack in a golden frame, with arrows that lead to the other packs. */
export const offerPager = (width: number, height: number, color: number) =>
  prefab(OfferPager, ({ Node, Prize, Text, Picture, Items, Buy, Arrow, Glint }) => {
    // Nearly everything is measured down from the upper edge; only the buy button is measured up
    // from the lower one. At a height of 424, `top` is 212, the title is at 170, the note at -138
    // and the button at -162. A lower frame brings the button closer to the note.
    const top = height / 2;
    // The arrows share the picture's height and keep 32 from the sides, at -128 and 128 for a
    // width of 320. They send '-1' and '1' as steps, not as the index of a pack.
    return (
      <Node>
        <Prize width={width} height={height} color={color} rays={0xffe89a} />
        <Text
          bind="title"
          text=""
          size={25}
          lineHeight={27}
          outline={dark}
          fade={0xffe07a}
          width={width - 36}
          height={58}
          wrap
          y={top - 42}
        />
        <Node y={top - 134} parts={[breathes(0.03, 2)]}>
          <Picture bind="picture" scale={1.1} />
        </Node>
        <Text bind="amount" string="" size={34} outline={dark} fade={0xffd23e} width={width - 30} height={46} y={top - 214} />
        <Items bind="awards" size={74} gap={6} columns={3} y={top - 270} />
        <Text bind="note" text="" size={22} lineHeight={24} outline={dark} width={width - 30} height={76} wrap y={top - 350} />
        <Buy bind="buy" look="green" size={30} width={width - 70} height={66} y={50 - top} ordered="onOrdered" />
        <Node bindNode="arrows" y={top - 134}>
          <Arrow x={32 - width / 2} click={['onTurn', '-1']} />
          <Arrow right x={width / 2 - 32} click={['onTurn', '1']} />
        </Node>
        <Glint x={-60} y={top - 100} />
        <Glint x={64} y={top - 160} after={1.6} />
      </Node>
    );
  });

/** The best offers of the day and of the week. */
export default prefab(ShopLimited, ({ Node, Use, Ribbon }) => (
  <Node>
    <Use prefab={offerPager(320, 424, 0x2a9ad8)} bind="day" x={-172} y={-18} />
    <Use prefab={offerPager(320, 424, 0xa84af2)} bind="week" x={172} y={-18} />
    <Ribbon text="ui_shop_today" width={290} height={54} size={25} x={-172} y={208} />
    <Ribbon text="ui_shop_this_week" look="violet" width={290} height={54} size={25} x={172} y={208} />
  </Node>
));
