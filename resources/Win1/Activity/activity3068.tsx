/*
 * Lays out a page with a hero and the number of players on the left, and the pool, its button and
 * three days on the right. The two tabs send '0' or '1' to `onTogChecked`, and one list,
 * `bind="list"`, serves both. Paying in happens in the panel `jyNode`, which starts hidden and
 * lies at depth 5 over the page. The order in that panel counts: first the huge area that calls
 * `onHideBtnClicked`, then a node with `InputBlocker` the size of the panel, and last the stakes
 * and buttons that players tap. Days and stakes pass their index as a string.
 */
import { InputBlocker } from '#engine/touch/InputBlocker';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { Activity3068 } from '#views/fate/Activity3068';
import { FateCell } from '#views/fate/FateCell';

/**
 * One prize of the pool, with its amount on the well below the icon. The ribbon `jiangTip` starts
 * hidden, so a card looks plain until the script switches it on. Four cards of 110 with three gaps
 * of 6 are 458 wide and fit the list of 474, so the four prizes of the sample pools stand in one
 * row.
 */
const inPool = prefab(FateCell, ({ Frame, Item, Node, Ribbon, Text }) => (
  <Node width={110} height={148}>
    <Frame look="card" width={110} height={146} />
    <Item bind="item" look={null} size={86} y={20} />
    <Frame look="well" width={100} height={34} y={-48} />
    <Text bind="amount" string="" size={23} outline={dark} fade={0xffe27a} width={94} height={30} y={-47} />
    <Ribbon bindNode="jiangTip" text="fate_own" size={22} width={112} height={36} y={60} active={false} />
  </Node>
));

/** A pool that lasts for two days: how much is in it, who takes part, and how players pay into it. */
export default prefab(
  Activity3068,
  ({ Blocker, Button, Day, Faces, Frame, Glint, Item, Node, Page, Picture, Help, Prize, Rows, SideTab, Spine, Tabs, TapArea, Text }) => (
    <Page theme="festival">
      <Prize width={236} height={516} x={-238} color={0xc83a8a} rays={0xffd0f0}>
        <Spine src="res/ani/heroes/lovebird" play="idle" scale={0.62} y={10} />
        <Text text="fate_crowd" size={22} lineHeight={24} outline={dark} width={210} height={50} wrap y={-38} />
        <Text bind="numLab" string="" size={34} outline={dark} fade={0xffe27a} width={210} height={44} y={-82} />
        <Text bind="dayLab" text="" size={22} outline={dark} width={214} height={30} y={-122} />
        <Button text="去结缘，瓜分奖励" width={214} height={84} size={26} y={-190} click="onGoBtnClicked" />
        <Glint x={-80} y={190} />
        <Glint x={84} y={110} after={1.5} />
      </Prize>
      <Text bind="timeLab" text="" size={23} outline={dark} width={400} height={32} x={96} y={242} />
      <Help rules="CfgConfig1170" scale={0.8} x={334} y={240} />
      <Tabs x={122} y={192}>
        <SideTab text="昨日奖励" checked width={228} height={54} x={-118} click={['onTogChecked', '0']} />
        <SideTab text="明日奖励" width={228} height={54} x={118} click={['onTogChecked', '1']} />
      </Tabs>
      <Rows bind="list" row={inPool} columns={4} gap={6} width={474} height={166} x={122} y={78} />
      <Node bindNode="guafenBtn" x={122} y={-42}>
        <Button text="瓜分奖励" look="yellow" width={300} height={66} size={30} click="onGuaFenBtnClicked" />
      </Node>
      {[0, 1, 2].map((i) => (
        <Node x={122 + (i - 1) * 158} y={-168}>
          <Day bindAll="days" width={148} height={166} string="" />
          <Text bindAll="dayTexts" text="" size={24} outline={dark} width={130} height={32} y={56} />
          <Item bindAll="dayItems" size={88} y={-18} />
          <Picture bindNodes="got" src="res/ui/kit/stamp" scale={0.9} y={-18} active={false} />
          <TapArea bindNodes="claims" width={148} height={166} active={false} click={['onDay', `${i}`]} />
        </Node>
      ))}
      <Node bindNode="jyNode" active={false} depth={5}>
        <Blocker />
        <TapArea width={3000} height={2000} click="onHideBtnClicked" />
        <Prize width={620} height={400} color={0xc83a8a} rays={0xffd0f0} />
        <Node width={620} height={400} parts={[part(InputBlocker)]} />
        <Text text="投入道具，明日可瓜分对应奖励" size={26} lineHeight={30} outline={dark} width={580} height={64} wrap y={146} />
        {[0, 1, 2, 3].map((i) => (
          <Node x={i * 142 - 213} y={18}>
            <Faces
              bindAll="stakes"
              shown="off"
              ways={{
                off: <Frame look="card" width={132} height={164} />,
                on: <Frame look="today" width={140} height={172} />,
                in: <Frame look="row" width={132} height={164} />,
              }}
            />
            <Item bindAll="stakeItems" size={96} y={20} />
            <Picture bindNodes="yu" src="res/ui/kit/stamp" y={20} active={false} />
            <Text bindAll="stakeTexts" string="" size={26} outline={dark} fade={0xffe27a} width={120} height={34} y={-54} />
            <TapArea width={132} height={164} click={['onStake', `${i}`]} />
          </Node>
        ))}
        <Button text="投入" width={250} height={72} size={32} x={-70} y={-130} click="onJoinBtnClicked" />
        <Button text="fate_pack" look="yellow" small width={150} height={56} size={24} x={150} y={-130} click="onFuDaiBtnClicked" />
        <Spine bind="well" src="res/ani/activity/3068/touru" scale={1} y={-120} active={false} />
      </Node>
    </Page>
  ),
);

/**
 * Makes a sample pool that grows with the number of players. Each amount is multiplied by the
 * crowd divided by the prize's place and rounded down: for 5200 players, Rage is third and gets 10
 * × 1733 = 17330, and Scatter gets 10 × 1300 = 13000. Gold comes to 5.2 billion, more than 32 bits
 * hold, so the page is also tried with a very long number. The defaults of 0 have no effect here,
 * because each pair has both values.
 */
const pool = (crowd: number) =>
  [
    [ItemId.Gold, 1_000_000],
    [ItemId.Diamonds, 100],
    [ItemId.Rage, 10],
    [ItemId.Scatter, 10],
  ].map(([PropId = 0, count = 0], i) => ({ Id: i + 1, PropId, Value: count * Math.floor(crowd / (i + 1)) }));

export const answers: Answers = {
  // `ShowNum` and the crowd of tomorrow's pool are both 3461 and should change together, while
  // yesterday's pool uses 5200 so that the two tabs differ. `PersonalPool` has the value 1 for Id
  // 2 and 0 for the others; in `pool`, Id 2 is Diamonds. `SignRewardStatus` has one entry for each
  // of the three days, each with a different value.
  CSYuanJieJinShengInfo: () => ({
    TotalSignDays: 7,
    ShowNum: 3461,
    EndTs: 36_000,
    SignRewardStatus: [2, 0, 1],
    PersonalPool: [1, 2, 3, 4].map((Id) => ({ Id, Value: Number(Id === 2) })),
    YesterdayPool: pool(5200),
    TomorrowPool: pool(3461),
    GuaFenBtnState: 1,
  }),
};
