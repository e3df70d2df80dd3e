/*
 * Shows seven day tabs above a card with a picture and a list of packs, then a line for points and
 * four boxes at the bottom. A tab passes its day to onDay as a string from 1 to 7, and the first
 * tab starts checked. The tabs are centred on the fourth: (i - 3) * 102 runs from -306 to 306, so
 * another number of days needs another offset.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ModuleHHYYZhongQiuYingFu } from '#views/moon/ModuleHHYYZhongQiuYingFu';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/** Seven days of packs, and lucky bags for the energy that comes with them. */
export default prefab(ModuleHHYYZhongQiuYingFu, ({ Page, Tabs, Tab, Packs, Picture, Text, Boxes, Glint }) => (
  <Page theme="festival">
    <Tabs y={238}>
      {Array.from({ length: 7 }, (_, i) => (
        <Tab
          bindAll="days"
          text={`Cfgzqyf100${i + 1}` as 'Cfgzqyf1001'}
          width={98}
          height={54}
          x={(i - 3) * 102}
          checked={i === 0}
          click={['onDay', `${i + 1}`]}
        />
      ))}
    </Tabs>
    <MoonCard width={196} height={300} x={-258} y={52}>
      <Picture src="res/img/zhongqiuyingfu/4" scale={0.72} y={54} />
      <Text text="game_1267" size={22} lineHeight={25} outline={0x1a1450} width={176} height={124} wrap y={-80} />
      <Glint x={-50} y={110} />
      <Glint x={60} y={40} after={1.4} />
    </MoonCard>
    <Packs bind="packs" look="lines" width={524} height={304} x={98} y={50} />
    <Text bind="points" text="" size={25} outline={dark} fade={0xffd23e} width={700} height={34} y={-122} />
    <Boxes bind="bags" count={4} open="onBag" width={714} height={96} y={-216} />
  </Page>
));

export const answers: Answers = {
  CSGetOpenDay: () => ({ Day: 3 }),
  // One pack without purchases and one with a single purchase out of three, so that both cases
  // appear in the list.
  CSGetZhongQiuYingFu: () => ({
    GiftInfo: [
      { GiftId: 8508, BuyTimes: 0, LimitTimes: 3 },
      { GiftId: 8509, BuyTimes: 1, LimitTimes: 3 },
    ],
    MyEnergy: 420,
  }),
};
