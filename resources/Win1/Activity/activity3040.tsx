import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { dayNames } from '#rules/dayNames';
import { Activity3040 } from '#views/activities/steps/Activity3040';

const [width, height] = [164, 176];
const days = dayNames.slice(0, -1);
const last = days.length;

/** Seven days of awards, the last of them the best, and boxes that the days' activeness opens. */
export default prefab(Activity3040, ({ Page, Node, Day, Faces, Items, Picture, Button, Prize, Ribbon, Text, Glint, Boxes, Frame }) => (
  <Page theme="festival">
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={520} height={28} x={-100} y={246} />
    {days.map((day, i) => (
      <Node x={-273 + (i % 3) * (width + 8)} y={140 - Math.floor(i / 3) * (height + 10)}>
        <Day bindAll="days" text={day} width={width} height={height} />
        <Items bindAll="awards" size={70} gap={4} y={2} />
        <Faces
          bindAll="marks"
          shown="ahead"
          ways={{
            ahead: <Node />,
            taken: <Picture src="res/ui/kit/stamp" scale={0.94} />,
            today: <Button text="art_13" small width={140} height={46} size={25} y={-58} click={['onDay', `${i}`]} />,
          }}
        />
      </Node>
    ))}
    <Prize width={184} height={386} x={263} y={61} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/pao/v10254" scale={0.9} y={56} />
      <Items bindAll="awards" size={76} gap={6} y={-90} />
      <Ribbon text="Cfgzqyf1007" width={200} height={54} size={27} y={186} />
      <Glint x={-50} y={110} />
      <Glint x={58} y={30} after={1.5} />
      <Faces
        bindAll="marks"
        shown="ahead"
        y={-156}
        ways={{
          ahead: <Node />,
          taken: <Picture src="res/ui/kit/stamp" y={66} />,
          today: <Button text="art_13" small width={150} height={52} size={26} click={['onDay', `${last}`]} />,
        }}
      />
    </Prize>
    <Frame look="row" width={140} height={118} x={-287} y={-204} />
    <Text text="每日活跃" size={22} outline={dark} width={130} height={28} x={-287} y={-164} />
    <Text bind="active" string="0" size={30} outline={dark} fade={0xffe27a} width={130} height={36} x={-287} y={-194} />
    <Button text="tip_334" look="yellow" small width={118} height={42} size={23} x={-287} y={-236} click="onGoBtnClicked" />
    <Boxes bind="boxes" count={5} open="onBox" width={570} height={118} x={72} y={-204} />
  </Page>
));

export const answers: Answers = {
  NationalDayInfoResp: () => ({
    ActiveValue: 260,
    LoginInfo: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })),
    ActiveInfo: [2, 1, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })),
  }),
};
