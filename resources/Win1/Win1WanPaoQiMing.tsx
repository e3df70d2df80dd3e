/*
 * Shows the sea king with the player's points on the left, and the rankings above a log on the
 * right. The two tabs send '0' or '1' to onToggleChecked, and the first starts checked, so the
 * script opens on that ranking. The player's own rank and points are bound apart from the list.
 * The test answers make both the rankings and the log from one list of names.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1WanPaoQiMing } from '#views/wrath/Win1WanPaoQiMing';

/** The sea king with the player's points, the rankings of the day and of the week, and the players who have called him lately. */
export default prefab(Win1WanPaoQiMing, ({ Count, Frame, Light, Lines, Prize, Ranks, Row, Spine, Tab, Tabs, Text, Window }) => (
  <Window theme="vip" title="wrath_title" help="CfgConfig1161" width={980} height={640}>
    <Prize width={272} height={464} x={-332} y={26} color={0x3a1a90} rays={0xc8a0ff}>
      <Light width={300} height={300} color={0xc8a0ff} opacity={140} y={80} />
      <Spine src="res/ani/haiwangzhinu/haiwangzhinu" play="idle" scale={0.38} y={106} />
      <Text bind="my_socre" string="" font="res/font/jin25" size={26} width={150} height={34} y={65} />
      <Text text="game_876" size={23} outline={dark} width={220} height={32} y={16} />
      <Text bindNode="sameDay" text="game_972" size={22} lineHeight={24} outline={dark} wrap width={250} height={48} y={-22} />
      <Count bind="my_item" icon="res/img/item/item_10743" iconScale={0.54} string="" width={180} x={8} y={-84} />
      <Text text="game_1479" size={22} lineHeight={24} outline={dark} wrap width={240} height={50} y={-146} />
    </Prize>
    <Frame look="own" width={272} height={62} x={-332} y={-252} />
    <Text text="game_295" size={23} align="left" outline={dark} width={124} height={32} x={-456} y={-252} />
    <Text bind="my_rank" string="" size={25} align="right" outline={dark} fade={0xffe27a} width={122} height={34} x={-206} y={-252} />
    <Tabs x={-184} y={230}>
      <Row anchor={[0, 0.5]} height={54} gap={4} fit>
        {(['game_973', 'game_974'] as const).map((text, i) => (
          <Tab text={text} checked={i === 0} width={206} height={54} click={['onToggleChecked', `${i}`]} />
        ))}
      </Row>
    </Tabs>
    <Frame look="panel" width={640} height={342} x={134} y={34} />
    <Ranks bind="ranks" awards={2} width={628} height={414} x={134} y={-8} />
    <Frame look="inset" width={640} height={140} x={134} y={-216} />
    <Lines bind="log" lines={2} empty="wrath_none" width={628} height={132} x={134} y={-216} />
  </Window>
));

/**
 * The order matters, as the answers give earlier names the higher values.
 */
const people = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina', 'Jonah'];

export const answers: Answers = {
  // Values fall by 98,400 from 642,000, so the sixth name has 642,000 - 5 * 98,400 = 150,000. An
  // eighth name would fall below zero. The player has a rank of 0 and 32,400 points, fewer than
  // the last name listed.
  RoomGetRankListReq: () => ({
    UserRank: 0,
    UserValue: 32_400,
    Info: people.map((NickName, i) => ({ UserID: 100 + i, FaceID: i + 1, NickName, Value: 642_000 - i * 98_400 })),
  }),
  // Integral is 1.1 times Score in each entry: 92,400 for 84,000 at first, and 42,900 for 39,000
  // at the end.
  QueryHaiWangLogsResp: () => ({
    Logs: people.map((NickName, i) => ({ NickName, Score: 84_000 - i * 9000, Integral: 92_400 - i * 9900 })),
  }),
};
