import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Activity3044 } from '#views/activities/draws/Activity3044';

const [red, cream, gold] = [0xe8382a, 0xfff0c8, 0xffb52e];
const fields = 10;
const great = [4, 9];

/** A wheel, the two prizes that it is turned for, and what many turns bring. */
export default prefab(
  Activity3044,
  ({ Page, Node, Frame, Marquee, Wheel, Item, Text, Picture, Prize, Ribbon, Glint, Draws, Boxes, CheckBox }) => (
    <Page theme="festival">
      <Frame look="well" width={714} height={38} y={239} />
      <Marquee bind="news" width={690} height={36} seconds={12} repeats size={22} y={239} />
      <Wheel
        bind="wheel"
        x={-184}
        y={30}
        scale={0.78}
        colors={Array.from({ length: fields }, (_, i) => (great.includes(i) ? gold : i % 2 ? cream : red))}
        prizes={Array.from({ length: fields }, () => (
          <Node>
            <Item bindAll="prizes" look={null} size={80} y={-16} />
            <Text bindAll="counts" string="" size={28} outline={0x4a1204} y={36} />
          </Node>
        ))}
      >
        <Picture src="res/img/item/item_10140" scale={0.8} />
      </Wheel>
      <Prize width={354} height={180} x={180} y={125} color={0xff6a34} rays={0xffe07a}>
        <Picture src="res/img/wing/fish_wing_10347" scale={0.9} y={30} />
        <Picture src="res/img/pao/v10263" scale={0.7} y={26} />
        <Ribbon text="特等奖" width={280} height={52} size={25} y={-64} />
        <Glint x={-96} y={60} />
        <Glint x={100} y={20} after={1.5} />
      </Prize>
      <Draws
        bind="draws"
        texts={['tip_394', 'tip_395']}
        item={10140}
        costs={[10, 90]}
        draw="onDraw"
        lacks="onGoBtnClicked"
        width={354}
        x={180}
        y={-32}
      />
      <CheckBox bind="skips" text="game_1132" scale={0.92} x={84} y={-117} />
      <Boxes bind="boxes" prizes count={6} open="onBox" width={714} y={-204} />
    </Page>
  ),
);

export const answers: Answers = {
  LuckyTurntableInfoResp: () => ({
    TicketCnt: 146,
    TurnTimes: 26,
    GotState: [2, 1, 0, 0, 0, 0].map((State, ID) => ({ ID, State })),
    RecordMsg: [{ VipLevel: 8, NickName: 'Captain Coral', AwardName: 'CfgItem1974' }],
  }),
  LuckyTurntableTrunReq: () => ({ ResCode: 0, IDs: [7], CfgAward: { Info: [{ ID: 10018, Counts: 1 }] } }),
};
