import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { SpringTurn } from '#views/spring/SpringTurn';

const [red, cream, gold] = [0xe8382a, 0xfff0c8, 0xffb52e];
const fields = 10;
const great = [4, 9];

/** A wheel for warrior tokens, and what many turns bring. */
export default prefab(SpringTurn, ({ Page, Frame, Marquee, Wheel, Node, Item, Text, Picture, Draws, CheckBox, Boxes, Period }) => (
  <Page theme="festival">
    <Frame look="well" width={714} height={38} y={240} />
    <Marquee bind="news" width={690} height={36} seconds={12} repeats size={22} y={240} />
    <Wheel
      bind="wheel"
      x={-178}
      y={28}
      scale={0.8}
      colors={Array.from({ length: fields }, (_, i) => (great.includes(i) ? gold : i % 2 ? cream : red))}
      prizes={Array.from({ length: fields }, () => (
        <Node>
          <Item bindAll="prizes" look={null} size={80} y={-16} />
          <Text bindAll="counts" string="" size={28} outline={0x4a1204} y={36} />
        </Node>
      ))}
    >
      <Picture src="res/img/item/item_10595" scale={0.72} />
    </Wheel>
    <Draws
      bind="draws"
      texts={['tip_394', 'tip_395']}
      item={10595}
      costs={[1, 9]}
      draw="onDraw"
      lacks="onGoBtnClicked"
      width={354}
      x={184}
      y={96}
    />
    <Text
      text="勇士令牌通过打麒麟或购买勇士礼包获得"
      size={22}
      lineHeight={25}
      color={soft}
      outline={dark}
      width={350}
      height={54}
      wrap
      x={184}
      y={-10}
    />
    <CheckBox bind="skips" text="game_1132" scale={0.92} x={84} y={-74} />
    <Boxes bind="boxes" prizes count={6} open="onBox" width={714} y={-166} />
    <Period bind="period" string="" width={400} y={-248} />
  </Page>
));

export const answers: Answers = {
  NianShouTurnTableInfoResp: () => ({
    MedalCnts: 14,
    UserTurnTimes: 26,
    TurnTimesAward: [2, 1, 0, 0, 0, 0].map((GotState, i) => ({ ID: i + 1, GotState })),
    Log: [{ VipLevel: 8, NickName: 'Captain Coral', AwardName: 'CfgItem1515' }],
  }),
  NianShouTurnTableTurnReq: () => ({ ResCode: 0, ResID: [7], CfgAward: { Info: [{ ID: 10018, Counts: 1 }] } }),
};
