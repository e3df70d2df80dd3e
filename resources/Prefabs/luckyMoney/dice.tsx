/*
 * Builds a die and gives its script the frames for two looks, at rest and rolling.
 */
import { prefab } from '#prefab/kit/index';
import { picture } from '#prefab/Spec';
import { LuckyMoneyDiceItem } from '#views/luckyMoney/LuckyMoneyDiceItem';

/**
 * The order counts: in both `sides` and `turning`, index 0 is the free look and 1 the luxury one.
 */
const looks = ['free', 'luxury'];
/**
 * Numbers start at 0, so ('free', 6) gives free_0 to free_5.
 */
const pictures = (name: string, count: number) => Array.from({ length: count }, (_, i) => picture(`res/ui/lucky/${name}_${i}`));

/** The free die, which can turn into the royal one. */
export default prefab(
  LuckyMoneyDiceItem,
  ({ Node, Picture, Spine }) => (
    <Node>
      <Picture bindNode="shadow" src="res/ui/lucky/shadow" y={-92} />
      <Picture bind="picture" src="res/ui/lucky/free_0" />
      <Spine bind="burst" src="res/img/turnTable/zphbao" y={150} />
    </Node>
  ),
  { sides: looks.map((look) => pictures(look, 6)), turning: looks.map((look) => pictures(`${look}_roll`, 8)) },
);
