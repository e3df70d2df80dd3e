/*
 * Lays out the bag as a grid of items with a card for the chosen one, and offers sample contents.
 * A tap goes from the cell's `act` to the list, which names `onBagItemChecked` as its handler.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { BagItemScr } from '#views/bag/BagItemScr';
import { BagScript } from '#views/bag/BagScript';
import itemCard from '../../Prefabs/bag/itemCard';

const cell = prefab(BagItemScr, ({ Node, Item, Frame, TapArea }) => (
  <Node width={96} height={96}>
    <Frame bindNode="choosedTip" look="own" width={100} height={100} />
    <Item bind="cell" size={92} />
    <TapArea width={96} height={96} click={['act', 'tap']} />
  </Node>
));

/** The items in the player's bag, with the chosen one beside them. */
export default prefab(BagScript, ({ Node, Rows, Frame, Use }) => (
  <Node>
    <Rows bind="mList" row={cell} tap="onBagItemChecked" columns={6} gap={5} padding={10} width={620} height={476} x={-136} />
    <Frame look="row" width={268} height={468} x={312} />
    <Use prefab={itemCard} bind="card" x={312} />
  </Node>
));

/** For pictures of the bag: puts items into it. */
export const sample = () => {
  // The counts grow with the square of the place, from 3 and 263 up to 9363, so cells show numbers
  // of one to four digits.
  const things = [ItemId.Rage, ItemId.Lock, ItemId.Freeze, ItemId.Scatter, ItemId.BronzeBullet, ItemId.Lamp, ItemId.Stone].map((ID, i) => ({
    ID,
    Counts: 3 + i * i * 260,
  }));
  const worn = [ItemId.TreasureChest, 10207, 10305].map((ID) => ({ ID, Counts: 1, Expire: 0 }));
  // `CannonID` is 10207 and 10305 written one after the other, the same two ids as in `worn`, so
  // they have to change together.
  BagData.onReceiveData({ Info: { Info: [...things, ...worn] }, CannonID: 1020710305 });
};

export const answers: Answers = {
  // The reply is empty, as the items come from `sample`.
  BackPackResp: () => ({}),
};
