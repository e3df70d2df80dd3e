/*
 * Builds the lucky bag's window: the prize and the progress on the left, and on the right three
 * tabs above one shared panel. A tab sends its list name to onTab, and the bound part "lists" has
 * a face under each of these names. The holders' face uses one row prefab both for its list and
 * for the player's own line, and the draws' face has rows with three winners each. The buttons at
 * the bottom send a type to onShop.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { PastDraw } from '#views/luckyBag/PastDraw';
import { Win2YuQuanFuDai } from '#views/luckyBag/Win2YuQuanFuDai';
import { Win2YuQuanFuDaiRightItem } from '#views/luckyBag/Win2YuQuanFuDaiRightItem';

/**
 * Shared by both kinds of row. It is 10 less than the width of the lists, so a row fits inside
 * with a little room at the sides.
 */
const rowWidth = 610;

/**
 * Serves for the list of holders and, through Use, for the player's own line below it, which is
 * why it has an "own" frame besides those for the ranks. A change here shows in both places.
 */
const holder = prefab(Win2YuQuanFuDaiRightItem, ({ Faces, Frame, Medal, Node, Text }) => {
  // Gives the five frames one size, so that only the look changes with the face and the words
  // above it stay in place.
  const frame = (look: 'rank_1' | 'rank_2' | 'rank_3' | 'row' | 'own') => <Frame look={look} width={rowWidth} height={56} />;
  // The medal at x = -268 and "wsbImg" at x = -252 take the same end of the row. The latter starts
  // inactive, as the two would overlap if both were shown.
  return (
    <Node width={rowWidth} height={56}>
      <Faces
        bind="frame"
        shown="row"
        ways={{ rank_1: frame('rank_1'), rank_2: frame('rank_2'), rank_3: frame('rank_3'), row: frame('row'), own: frame('own') }}
      />
      <Medal bind="medal" place={4} scale={0.78} x={-268} y={1} />
      <Text
        bindNode="wsbImg"
        text="tip_291"
        size={22}
        lineHeight={21}
        color={soft}
        outline={dark}
        wrap
        width={84}
        height={48}
        x={-252}
        active={false}
      />
      <Text bind="words" string="" size={24} align="left" outline={dark} width={210} height={34} x={-204} />
      <Text bind="count" string="" size={24} outline={dark} fade={0xffe27a} width={110} height={34} x={84} />
      <Text bind="chance" string="" size={24} align="right" outline={dark} width={130} height={34} x={288} />
    </Node>
  );
});

/**
 * The keys are the same numbers as the faces of the ribbon below, so a new grade needs an entry
 * here and a face there.
 */
const grades = { 0: 'game_1546', 1: 'game_1547', 2: 'game_1548', 3: 'game_1549' } as const;

/**
 * A past draw with room for three winners. The parts of a winner are bound in separate lists, and
 * the same index in "winners", "grades", "names" and "coupons" means the same person.
 */
const draw = prefab(PastDraw, ({ Faces, Frame, Node, Picture, Ribbon, Text }) => (
  <Node width={rowWidth} height={128}>
    <Frame look="row" width={rowWidth} height={128} />
    <Text bind="title" text="" size={23} color={soft} outline={dark} width={560} height={30} y={44} />
    {[0, 1, 2].map((i) => {
      // One size and height for the four ribbons, so that a change of grade doesn't move the
      // label.
      const label = { size: 22, width: 150, height: 40, y: 8 } as const;
      // The columns stand at x = -200, 0 and 200. Each is one node, so a place without a winner
      // can be hidden as a whole.
      return (
        <Node bindNodes="winners" x={(i - 1) * 200} y={-14}>
          <Faces
            bindAll="grades"
            ways={{
              0: <Ribbon text={grades[0]} {...label} />,
              1: <Ribbon text={grades[1]} look="violet" {...label} />,
              2: <Ribbon text={grades[2]} look="blue" {...label} />,
              3: <Ribbon text={grades[3]} look="grey" {...label} />,
            }}
          />
          <Text bindAll="names" string="" size={22} align="right" outline={dark} width={116} height={30} x={14} y={-32} />
          <Picture src="res/img/item/item_2" scale={0.34} x={36} y={-31} />
          <Text bindAll="coupons" string="" size={23} align="left" outline={dark} fade={0xffe27a} width={46} height={30} x={54} y={-32} />
        </Node>
      );
    })}
  </Node>
));

/**
 * Each list name has to be a key of the faces in "lists", since it is what onTab receives. The
 * first tab starts checked, so the holders are the list that belongs to the opening state.
 */
const tabs = [
  { list: 'holders', text: 'game_1057' },
  { list: 'draws', text: 'bag_winners' },
  { list: 'rules', text: 'game_1172' },
] as const;
/**
 * Here x counts from the middle of the panel at 134. With these widths the three buttons run from
 * -320 to 320, with gaps of 6, and so end level with the panel, which is 640 wide. A wider button
 * needs new places for its neighbours.
 */
const shops = [
  { type: '5', text: 'game_1500', width: 182, x: -229 },
  { type: '6', text: 'game_1501', width: 264, x: 0 },
  { type: '1', text: 'game_1502', width: 182, x: 229 },
] as const;
/**
 * Shared by the two headings over the holders. A height of 46 has room for two lines of 22, so a
 * long translation can wrap. The first heading stands at x = 84, the same as the count in each
 * row, and the two must move together.
 */
const column = { size: 22, lineHeight: 22, color: soft, outline: dark, height: 46, y: 162, wrap: true } as const;

/** An open lucky bag, with a prize that is drawn among all players and the codes that take part in the draw. */
export default prefab(
  Win2YuQuanFuDai,
  ({ Bar, Button, Faces, Frame, Glint, Node, Picture, Prize, Row, Rows, Spine, Tab, Tabs, Text, Use, Window }) => (
    <Window theme="festival" title="bag_title" help="CfgConfig1162" width={980} height={640}>
      <Prize width={272} height={430} x={-332} y={44} color={0xc8301e} rays={0xffe07a}>
        <Spine src="res/ani/luckybag/draw" play="shining" scale={0.74} y={8} />
        <Frame look="well" width={250} height={38} y={188} />
        <Text bind="timeLab" text="" size={22} outline={dark} width={236} height={30} y={188} />
        <Glint x={-90} y={120} />
        <Glint x={86} y={60} after={1.3} />
        <Frame look="well" width={244} height={58} y={-92} />
        <Picture src="res/img/item/item_2" scale={0.56} x={-92} y={-91} />
        <Text bind="prize" string="000000" font="res/font/pool" size={34} width={176} height={44} x={26} y={-91} />
        <Text text="game_1542" size={22} lineHeight={25} outline={dark} wrap width={244} height={76} y={-164} />
      </Prize>
      <Text text="game_1504" size={22} outline={dark} width={272} height={30} x={-332} y={-190} />
      <Bar bind="bar" look="gold" width={264} height={32} x={-332} y={-222}>
        <Text bind="progress" string="" size={23} outline={dark} width={240} height={30} y={1} />
      </Bar>
      <Button text="game_1503" small width={272} height={56} size={24} x={-332} y={-268} click="onCodes" />
      <Tabs x={-184} y={230}>
        <Row anchor={[0, 0.5]} height={54} gap={4} fit>
          {tabs.map(({ list, text }, i) => (
            <Tab text={text} checked={i === 0} width={206} height={54} click={['onTab', list]} />
          ))}
        </Row>
      </Tabs>
      <Frame look="panel" width={640} height={374} x={134} y={18} />
      <Faces
        bind="lists"
        x={134}
        y={18}
        ways={{
          holders: (
            <Node>
              <Text text="game_1539" {...column} width={110} x={84} />
              <Text text="game_1505" {...column} width={170} x={222} />
              <Rows bind="holders" row={holder} empty="bag_empty" width={620} height={256} gap={4} y={8} />
              <Use prefab={holder} bind="selfInfo" y={-150} />
            </Node>
          ),
          draws: (
            <Node>
              <Rows bind="draws" row={draw} empty="bag_empty" width={620} height={358} gap={6} />
            </Node>
          ),
          rules: (
            <Node>
              <Text bind="tipLab" text="" size={25} lineHeight={36} outline={dark} wrap width={590} height={220} y={58} />
              <Text text="game_1506" size={24} lineHeight={30} outline={dark} fade={0xffe27a} wrap width={590} height={90} y={-116} />
            </Node>
          ),
        }}
      />
      <Text text="game_1543" size={22} outline={dark} width={640} height={30} x={134} y={-190} />
      {shops.map(({ type, text, width, x }) => (
        <Button text={text} look="yellow" small width={width} height={58} size={22} x={134 + x} y={-244} click={['onShop', type]} />
      ))}
    </Window>
  ),
);

/**
 * The winners below are picked with a remainder of 6, which is the length of this list. If a name
 * is removed, that number must change as well, or some winners get no name.
 */
const people = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina', 'Jonah'];

export const answers: Answers = {
  // Collected 310 of 500, so the bar is at 62 percent. The holders fall from 240 codes to 80, and
  // the player has 10 and MyRank 0, which fits a player outside the list. Winners are shifted by
  // the number of the draw to vary the names: 37 % 6 = 1, so draw 37 starts with Neptune, then
  // Mermaid and Old Salt. AwardLevel 0 is the highest grade here but falsy, so it takes the second
  // branch and gets 30, while level 1 gets 15.
  CSGetLotteryInfo: () => ({
    Date: '2027-02-14',
    Number: 38,
    CurCollectLottery: 310,
    TotalLottery: 500,
    CurCollectCoupon: 152,
    LotteryRank: people.map((NickName, i) => ({ NickName, LotteryNum: 240 - i * 32, AwardRate: 1240 - i * 160 })),
    WinnerRank: [37, 36, 35].map((draw) => ({
      Date: '2027-02-14',
      Number: draw,
      Infos: [0, 1, 1].map((AwardLevel, i) => ({ NickName: people[(i + draw) % 6], AwardNumber: AwardLevel ? 15 : 30, AwardLevel })),
    })),
    MyRank: 0,
    MyLotteryNum: 10,
    MyAwardRate: 52,
  }),
};
