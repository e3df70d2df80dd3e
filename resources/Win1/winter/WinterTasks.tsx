/*
 * Draws a prize banner with an animated figure, a title and the period, and below it a list of
 * steps whose claims go to onClaim on the view. The reply in answers fills that list with eight
 * tasks.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { WinterTasks } from '#views/winter/WinterTasks';

/** The festival's tasks in the rooms. */
export default prefab(WinterTasks, ({ Page, Prize, Spine, Text, Claims, Period, Glint }) => (
  <Page theme="ice">
    <Prize width={714} height={150} y={182} color={0x2f7cc4} rays={0xdff4ff}>
      <Spine src="res/ani/captain" play="idle" scale={0.5} x={-264} y={-68} />
      <Text text="game_8" size={38} outline={dark} fade={0xdff4ff} width={420} height={52} x={70} y={26} />
      <Period bind="period" string="" width={420} x={70} y={-30} />
      <Glint x={300} y={30} />
    </Prize>
    <Claims bind="steps" claim="onClaim" width={724} height={364} y={-82} />
  </Page>
));

/**
 * The eight values differ widely in size, from 1 to 1,200,000, which also tries the room that the
 * rows leave for numbers.
 */
export const answers: Answers = {
  // State follows from the index: odd ones get 0, index 2 gets 1 and the other even ones get 2.
  // The eight tasks therefore have the states 2, 0, 1, 0, 2, 0, 2, 0.
  DoubleDanInfoReq: ({ InfoType }) => ({
    InfoType,
    CatchFishInfo: [2000, 1_200_000, 5, 1, 430, 6, 44, 1].map((UserValue, i) => ({
      ListID: i + 1,
      State: i % 2 ? 0 : i === 2 ? 1 : 2,
      UserValue,
    })),
  }),
};
