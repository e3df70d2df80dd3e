/*
 * Shows the wings and the festival's period in a banner, with the days as a list of claims below.
 * WinterDays fills days and period, and a claim comes back to it through onDay.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { WinterDays } from '#views/winter/WinterDays';

/** A reward for each day on which the player logs in. The last one is a pair of wings. */
export default prefab(WinterDays, ({ Page, Prize, Picture, Text, Claims, Period, Glint }) => (
  <Page theme="ice">
    <Prize width={714} height={150} y={182} color={0x2f7cc4} rays={0xdff4ff}>
      <Picture src="res/img/wing/fish_wing_10324" scale={0.7} x={-250} />
      <Text text="game_5" size={38} outline={dark} fade={0xdff4ff} width={420} height={52} x={70} y={26} />
      <Period bind="period" string="" width={420} x={70} y={-30} />
      <Glint x={-196} y={30} />
      <Glint x={300} y={30} after={1.4} />
    </Prize>
    <Claims bind="days" claim="onDay" width={724} height={364} y={-82} />
  </Page>
));

export const answers: Answers = {
  // WinterCharges answers the same request with RechargeGiftInfo, while this page needs LoginInfo.
  // Days 1 and 2 have state 2, day 3 has 1 and the last four have 0.
  DoubleDanInfoReq: ({ InfoType }) => ({ InfoType, LoginInfo: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ListID: i + 1, State })) }),
};
