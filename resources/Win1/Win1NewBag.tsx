/*
 * Shows the player's belongings in one window with three tabs, and passes on the sample data of
 * the BagItems page.
 */
import { prefab } from '#prefab/kit/index';
import { Win1NewBag } from '#views/bag/Win1NewBag';

const wear = 'Win1/Bag/BagWear';
/**
 * The last two tabs open the same page and differ only in their point and the isWing flag.
 */
const tabs = [
  { text: 'game_738', page: 'Win1/Bag/BagItems' },
  { text: 'game_849', page: wear, point: 27 },
  { text: 'tip_377', page: wear, point: 28, isWing: true },
] as const;

/** Everything that the player owns. */
export default prefab(Win1NewBag, ({ Window, Pages }) => (
  <Window theme="everyday" title="game_738" width={960}>
    <Pages width={900} height={488} y={-38} tabWidth={190} tabs={tabs} />
  </Window>
));

export { answers, sample } from './Bag/BagItems';
