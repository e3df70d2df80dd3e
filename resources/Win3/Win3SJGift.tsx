/*
 * Shows two rows of ten boxes, each under its caption, and a button to buy. The upper row is
 * items1 and the lower one items2, although items2 comes first in the code. Both rows report a tap
 * to the same method, onOpen, and only items2 is marked as prizes.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win3SJGift } from '#views/season/Win3SJGift';

/**
 * Without "as const", align would widen from 'left' to string.
 */
const caption = { size: 24, align: 'left', outline: dark, width: 620, height: 32 } as const;

/** Chests and bullets that are unlocked by buying the season's packs. */
export default prefab(Win3SJGift, ({ Window, Picture, Boxes, Text, Button }) => (
  <Window theme="vip" title="season_pool" help="sjdjlbhelp" width={980} height={600}>
    <Text bind="titleLab" text="" size={30} outline={dark} fade={0xffec9a} width={560} height={42} x={0} y={208} />
    <Text text="CfgPreferential1565" {...caption} x={-440} y={-22} />
    <Boxes bind="items2" prizes count={10} open="onOpen" width={900} height={128} y={-106} />
    <Text text="CfgItem1690" {...caption} x={-440} y={154} />
    <Boxes bind="items1" count={10} open="onOpen" width={900} height={128} y={70} />
    <Picture src="res/img/saiji/benefit_0" x={-260} y={-224} />
    <Picture src="res/img/saiji/benefit_1" x={260} y={-224} />
    <Button bind="buyBtn" text="game_1293" look="yellow" width={360} height={72} size={30} y={-224} click="onBuyBtnClicked" />
  </Window>
));

export const answers: Answers = {
  // Each list has ten states, one for each box of a row. In both, the first four differ from 0 and
  // the other six are 0, so opened and untouched ends of a row can be compared.
  ZhanLingExpGiftBagInfo: () => ({
    IntegralRate: 4000,
    BuyCount: 4,
    IntegralAwardState: [1, 1, 2, 2, 0, 0, 0, 0, 0, 0],
    CntAwardState: [1, 1, 1, 2, 0, 0, 0, 0, 0, 0],
  }),
};
