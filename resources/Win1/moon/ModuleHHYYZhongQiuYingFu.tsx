/*
 * Shows seven day tabs, a wide list of packs, and below it a bag with its help button, texts and
 * four boxes. The light, the bag and the tap area share one middle, so they read as a single thing
 * to tap; the light starts inactive. The tap area and the boxes both lead to onBag. The tabs take
 * their texts from dayNames, and the offset of 3 centres them for seven names.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { dayNames } from '#rules/dayNames';
import { ModuleHHYYZhongQiuYingFu } from '#views/moon/ModuleHHYYZhongQiuYingFu';

/** The fortune of the full moon: packs for seven days. They also bring energy, for which players get lucky bags. */
export default prefab(ModuleHHYYZhongQiuYingFu, ({ Page, Tabs, Tab, Packs, Light, Picture, TapArea, Help, Text, Boxes }) => (
  <Page theme="festival">
    <Tabs y={238}>
      {dayNames.map((day, i) => (
        <Tab bindAll="days" text={day} size={23} width={98} height={54} x={(i - 3) * 102} checked={i === 0} click={['onDay', `${i + 1}`]} />
      ))}
    </Tabs>
    <Packs bind="packs" look="lines" width={724} height={226} y={92} />
    <Light bindNode="ready" width={190} height={180} color={0xffd86a} x={-286} y={-96} active={false} />
    <Picture bind="bag" src="res/img/zhongqiuyingfu/1" scale={0.62} x={-286} y={-96} />
    <TapArea bindNode="opening" width={130} height={120} x={-286} y={-96} click="onBag" />
    <Help scale={0.74} x={-196} y={-72} click="onHelp" />
    <Text text="game_1267" size={24} lineHeight={27} outline={dark} width={500} height={56} wrap x={92} y={-72} />
    <Text bind="points" text="" size={26} outline={dark} fade={0xffd23e} width={500} height={34} x={92} y={-124} />
    <Boxes bind="bags" count={4} open="onBag" width={714} height={96} y={-216} />
  </Page>
));

export const answers: Answers = {
  CSGetOpenDay: () => ({ Day: 3 }),
  // Day 3 with two packs, one untouched and one bought once out of three times, and enough energy
  // for the points line to show more than zero.
  CSGetZhongQiuYingFu: () => ({
    GiftInfo: [
      { GiftId: 8508, BuyTimes: 0, LimitTimes: 3 },
      { GiftId: 8509, BuyTimes: 1, LimitTimes: 3 },
    ],
    MyEnergy: 420,
  }),
};
