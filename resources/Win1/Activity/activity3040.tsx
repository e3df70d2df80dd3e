/*
 * Builds the page of the seven-day rewards by handing a layout to prefab together with the view
 * Activity3040. The strings in bind name the parts that the view works with, and claim, open and
 * click name the handlers that taps reach, so a rename has to be made on both sides. Labels with
 * an empty string stay blank until the view sets them. The exported answers are sample replies for
 * testing the page.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3040 } from '#views/activities/steps/Activity3040';

/** Rewards for seven days, the last of which is the best, and boxes that are opened by activity points. */
export default prefab(Activity3040, ({ Page, Claims, Picture, Button, Prize, Ribbon, Text, Glint, Boxes, Frame }) => (
  <Page theme="festival">
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={520} height={28} x={-100} y={246} />
    <Claims greys bind="list" claim="onDay" width={526} height={374} gap={4} x={-98} y={45} />
    <Prize width={184} height={374} x={265} y={45} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/pao/v10254" scale={0.9} y={-6} />
      <Ribbon text="Cfgzqyf1007" width={200} height={54} size={27} y={180} />
      <Glint x={-50} y={70} />
      <Glint x={58} y={-40} after={1.5} />
    </Prize>
    <Frame look="row" width={140} height={118} x={-287} y={-204} />
    <Text text="每日活跃" size={22} outline={dark} width={130} height={28} x={-287} y={-164} />
    <Text bind="active" string="0" size={30} outline={dark} fade={0xffe27a} width={130} height={36} x={-287} y={-194} />
    <Button text="tip_334" look="yellow" small width={118} height={42} size={23} x={-287} y={-236} click="onGoBtnClicked" />
    <Boxes bind="boxes" count={5} open="onBox" width={570} height={118} x={72} y={-204} />
  </Page>
));

export const answers: Answers = {
  // IDs count from 1, so the seven states become days 1 to 7 and the five become boxes 1 to 5, as
  // many as the count given to Boxes.
  NationalDayInfoResp: () => ({
    ActiveValue: 260,
    LoginInfo: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })),
    ActiveInfo: [2, 1, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })),
  }),
};
