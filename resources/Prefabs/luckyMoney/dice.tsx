import { prefab } from '#prefab/kit/index';
import { picture } from '#prefab/Spec';
import { LuckyMoneyDiceItem } from '#views/luckyMoney/LuckyMoneyDiceItem';

const pictures = (name: string, count: number) => Array.from({ length: count }, (_, i) => picture(`res/ui/lucky/${name}_${i}`));

const die = (look: 'free' | 'luxury') =>
  prefab(
    LuckyMoneyDiceItem,
    ({ Node, Picture }) => (
      <Node>
        <Picture bindNode="shadow" src="res/ui/lucky/shadow" y={-92} />
        <Picture bind="picture" src={`res/ui/lucky/${look}_0`} />
      </Node>
    ),
    { sides: pictures(look, 6), turning: pictures(`${look}_roll`, 8) },
  );

export default die('free');
export const royalDie = die('luxury');
