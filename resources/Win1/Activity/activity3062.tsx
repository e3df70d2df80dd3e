/*
 * Lays out a page where three ships stand side by side, with the choice of hours and the button to
 * send a ship below them. Each ship is the same small prefab, and repeated parts are collected
 * with `bindAll`, so their order in the page is what tells them apart. Taps pass the index from
 * '0' to '2' as a string, while the sample reply numbers its ships from 1. The faces of `state`
 * and `go` are keyed 1 to 3, the same values that `State` takes in the reply.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3062 } from '#views/idleVoyage/Activity3062';
import { Activity3062Item } from '#views/idleVoyage/Activity3062Item';

const note = { size: 22, color: soft, outline: dark } as const;
/**
 * Has no size, unlike `note`, so each text sets its own. A `size` in here would replace the one
 * written before the spread, such as the 24 of `numLab`.
 */
const gold = { outline: dark, fade: 0xffd23e } as const;

/**
 * The frame of the chosen ship and the chest start hidden, and the script has to switch them on.
 * Face 1 is a fixed text, face 2 a countdown and face 3 a number, all in the same place on the
 * well, so one of them shows at a time.
 */
const ship = prefab(Activity3062Item, ({ Countdown, Faces, Frame, Glint, Node, PictureButton, Spine, Text }) => (
  <Node>
    <Frame bindNode="choosed" look="prize" width={232} height={262} active={false} />
    <Spine bind="ani" src="res/ani/activity/3062/ship" skin="1" play="1-1" scale={0.72} y={-78} />
    <Node bindNode="baoxiang" x={78} y={-62} active={false}>
      <PictureButton src="res/img/activity/3062/baoxiang0" scale={0.6} click="onBaoXiangClicked" />
      <Glint x={-20} y={24} />
    </Node>
    <Frame look="well" width={190} height={36} y={-108} />
    <Faces
      bind="state"
      shown="1"
      y={-107}
      ways={{
        1: <Text text="空闲中" size={23} outline={dark} width={170} height={30} />,
        2: <Countdown bind="timeLab" size={24} outline={dark} width={170} height={32} />,
        3: <Text bind="numLab" string="" size={24} {...gold} width={176} height={32} />,
      }}
    />
  </Node>
));

/** Three ships that players can send out. They also choose how long the ship sails. */
export default prefab(
  Activity3062,
  ({ Button, Count, Faces, Help, ItemTip, Node, Page, Picture, Prize, Ribbon, Row, SideTab, Tabs, TapArea, Text, Use }) => (
    <Page theme="festival">
      <Text bind="timeLabel" string="" {...note} width={620} height={28} x={-24} y={246} />
      <Text bind="deadline" string="" {...note} width={620} height={28} x={-24} y={218} />
      <Help rules="voyage_rules" scale={0.86} x={332} y={232} />
      <Prize width={714} height={272} y={60} color={0x2a8ae8} rays={0x9adcff} />
      {[0, 1, 2].map((i) => (
        <Node x={(i - 1) * 236} y={60}>
          <TapArea width={230} height={260} click={['onShipChoosed', `${i}`]} />
          <Use prefab={ship} bindAll="ships" />
          <Count
            bindAll="counts"
            icon={`res/img/item/item_${ItemId.SailingPass + i}`}
            iconScale={0.62}
            string="0"
            plus="onAddBtnClicked"
            width={150}
            x={4}
            y={104}
          />
          <ItemTip item={ItemId.SailingPass + i} width={60} height={56} x={-65} y={104} />
        </Node>
      ))}
      <Text text="请选择派遣时长：" size={23} align="left" outline={dark} width={440} height={30} x={-350} y={-98} />
      <Tabs x={-128} y={-148}>
        {[0, 1, 2].map((i) => (
          <SideTab bindAll="choices" string="" width={144} height={60} x={(i - 1) * 150} click={['onTimeChoosed', `${i}`]}>
            <Row y={2} height={40} gap={4} fit>
              <Text bindAll="hours" string="" size={25} outline={dark} />
              <Node width={44}>
                <Picture bindAll="kinds" scale={0.46} />
              </Node>
              <Text bindAll="costs" string="" size={25} outline={dark} />
            </Row>
          </SideTab>
        ))}
      </Tabs>
      <Row anchor={[0, 0.5]} x={-350} y={-206} height={40} gap={8} fit>
        <Text text="tip_1038" {...note} />
        <Text bind="aimNumLab" string="" size={24} {...gold} />
        <Node width={48}>
          <Picture bind="aimBaoXiang" scale={0.42} />
          <TapArea width={90} height={50} x={16} click="onBaoXiangClicked" />
        </Node>
        <Text bind="aimBaoXiangNumLab" string="" size={24} outline={dark} />
      </Row>
      <Faces
        bind="go"
        shown="1"
        x={232}
        y={-166}
        ways={{
          1: <Button text="game_1065" width={244} height={84} size={36} click="onGoBtnClicked" />,
          2: <Ribbon text="voyage_at_sea" look="grey" width={244} height={64} size={28} />,
          3: <Button text="art_13" width={244} height={84} size={36} click="onGoBtnClicked" />,
        }}
      />
      <Text text="探险道具会在活动结束后清空，请及时使用" {...note} width={700} height={28} y={-248} />
    </Page>
  ),
);

/**
 * Makes the three choices of one ship. The ship's number goes into `SelectID`, which keeps the ids
 * of different ships apart: choice 2 of ship 2 is 20002, with 6 hours, a cost of 2, a score from
 * 72 to 96 million and 5 boxes. `i` starts at 1, so the hours are read at `i - 1`. Inside this
 * function `ship` is that number and not the prefab above.
 */
const options = (ship: number) =>
  [1, 2, 3].map((i) => ({
    SelectID: ship * 10_000 + i,
    Hours: [2, 6, 12][i - 1],
    CostVoucher: i,
    ExpectScore: [36_000_000 * i, 48_000_000 * i],
    BoxCount: 3 * i - 1,
  }));

export const answers: Answers = {
  // Ships 1, 2 and 3 get the states 3, 2 and 1, so one reply shows every face. `UserSelectID` ends
  // in 2 for a ship in state 2 or 3 and so names the 6-hour choice that `options` makes; it has to
  // stay one of those ids. In state 1 it is 0, as are the boxes and the score. `Voucher2` is 1,
  // less than the cost of the second and third choices.
  GuaJiInfoResp: () => ({
    Voucher1: 4,
    Voucher2: 1,
    Voucher3: 6,
    ShipInfo: [3, 2, 1].map((State, i) => ({
      ShipID: i + 1,
      State,
      Countdown: State === 2 ? 5025 : 0,
      FinishScore: State === 3 ? 2_360_000 : 0,
      BoxCount: State === 1 ? 0 : 3,
      UserSelectID: State === 1 ? 0 : (i + 1) * 10_000 + 2,
      SelectInfo: options(i + 1),
    })),
  }),
};
