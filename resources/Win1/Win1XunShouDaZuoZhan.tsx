/*
 * Builds the battle of two camps, with a mirrored card for each side and one window that switches
 * between three views. The views are the running battle, the decided result and a plain notice
 * that it is over; the buttons on top and the period below stay outside the switch and so remain
 * in place. Pairs run from left to right, red before blue, in the cards, the totals and the
 * results, and the script receives them in that order. The test answers describe a running battle,
 * its log and its ranking.
 */
import { Clip } from '#engine/draw/Clip';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { CampCard } from '#views/camps/CampCard';
import { SnowBattle } from '#views/camps/SnowBattle';

/**
 * The size of a camp card, which also places the cards in the window. At -462 / 2 and 462 / 2 the
 * two cards meet at x 0 and together are 924 wide. The bar that shows the split has 924 written
 * out, so it must be changed by hand along with this width.
 */
const [width, height] = [462, 262];

/** The card of a camp with its beast, on the left or on the right. */
export const campCard = (side: -1 | 1) =>
  prefab(
    CampCard,
    ({ Node, Frame, Rays, Light, Ribbon, Text, Head, Picture }) => (
      <Node>
        <Frame look="prize_pane" width={width} height={height - 8} color={side < 0 ? 0xd8342a : 0x2a6ae0} />
        <Node width={width} height={height - 16} parts={[part(Clip)]}>
          <Rays width={620} color={0xffe0a0} opacity={150} />
          <Light width={320} height={300} color={0xffe0a0} opacity={150} />
          <Node bindNode="place" scale={0.58} x={side * -10} y={-112} />
        </Node>
        <Ribbon bind="title" text="CfgConfig1119" look={side < 0 ? 'red' : 'blue'} width={250} height={50} x={side * -10} y={102} />
        <Frame look="well" width={254} height={32} x={side * -10} y={66} />
        <Text bind="stage" text="" size={22} outline={dark} width={246} height={28} x={side * -10} y={67} />
        <Text bind="gained" string="" size={52} outline={dark} fade={0xffe27a} x={side * -10} opacity={0} />
        {[0, 1, 2].map((i) => (
          <Node bindNodes="places" x={side * (width / 2 - 54)} y={90 - i * 82}>
            <Head bindAll="heads" scale={0.62} />
            <Text bindAll="names" string="" size={17} outline={dark} width={84} height={22} y={-38} />
            <Picture src={`res/ui/page/medal_${i + 1}`} scale={0.5} x={side * -34} y={-7} />
          </Node>
        ))}
      </Node>
    ),
    { isMirrored: side > 0 },
  );

/**
 * Shared by the quiet lines of small print; each adds its own width and position.
 */
const note = { size: 22, color: soft, outline: dark } as const;
/**
 * Made once, when the module loads, with the left card first. The side also multiplies the offsets
 * within a card: the three heads stand at side * (462 / 2 - 54), so at -177 on the left card and
 * 177 on the right, near the outer edges, with the medals towards the middle. The card clips its
 * backdrop because the rays, 620 wide, would otherwise reach over its neighbour.
 */
const cards = [campCard(-1), campCard(1)];

/** Two camps with their beasts, and what the player can do for one of them. */
export default prefab(SnowBattle, (kit) => {
  const { Window, Node, Use, Frame, Picture, Text, Countdown, Button, PictureBar, Boxes, Box, TapArea, Faces, Ranks, Items, Row, Head } =
    kit;
  const { Light, Rays, Ribbon } = kit;
  // The view while the battle runs. The bar of the split is in two layers of one size: a full blue
  // picture, and over it a red bar that starts at half. The buttons for helpers pass '1' for the
  // left camp and '2' for the right. The tap area has the size and place of the daily box's frame
  // and comes after its contents, so the whole tile answers a tap. The preview and the light start
  // hidden and have a depth to lift them over the rest.
  const battle = (
    <Node>
      <Countdown bind="time" text="game_340" size={21} lineHeight={23} outline={dark} width={226} height={50} wrap y={232} />
      {cards.map((card, i) => (
        <Use prefab={card} bindAll="cards" x={((i * 2 - 1) * width) / 2} y={72} />
      ))}
      <Frame look="prize" width={2 * width + 8} height={height + 10} y={71} />
      <Picture src="res/img/xxdzz/versus" scale={0.86} y={78} />
      <Button bindNode="aidButton" text="game_1338" width={170} height={62} x={-236} y={-42} click="onBtnZhuli" />
      <Button bindNode="stealButton" string="" look="red" small width={124} height={54} x={236} y={-40} click="onSteal">
        <Picture src="res/img/item/item_10807" scale={0.66} x={-26} y={4} />
        <Text bind="swords" string="" size={27} outline={0x6b0d10} x={24} y={2} />
      </Button>
      {[-1, 1].map((side, i) => (
        <Button
          text="camps_helpers"
          look="blue"
          small
          width={144}
          height={52}
          size={25}
          x={side * 75}
          y={-41}
          click={['onList', `${i + 1}`]}
        />
      ))}
      <Picture src="res/ui/festival/blue" sliced={[22, 18, 22, 18]} width={924} height={38} y={-92} />
      <PictureBar bind="split" src="res/ui/festival/red" ends={22} value={0.5} width={924} height={38} y={-92} />
      {[-1, 1].map((side) => (
        <Row gap={16} fit height={30} x={side * 284} y={-91}>
          <Text bindAll="titles" text="camps_own" size={22} outline={dark} />
          <Text bindAll="totals" string="" size={24} outline={dark} />
          <Text bindAll="ratios" string="" size={22} outline={dark} fade={0xffd23e} />
        </Row>
      ))}
      <Frame look="row" width={196} height={108} x={-366} y={-171} />
      <Head bind="head" scale={0.72} x={-426} y={-171} />
      <Text bind="name" string="" size={20} outline={dark} width={112} height={26} x={-332} y={-138} />
      <Text text="game_1275" size={20} outline={dark} width={112} height={26} x={-332} y={-164} />
      <Text bind="points" string="" size={30} outline={dark} fade={0xffe27a} width={112} height={38} x={-332} y={-194} />
      <Boxes bind="boxes" open="onTask" width={544} height={108} x={12} y={-171} />
      <Frame look="row" width={168} height={108} x={380} y={-171} />
      <Box bind="dailyBox" string="" x={338} y={-152} />
      <Text text="tip_268" size={22} outline={dark} width={84} height={28} x={418} y={-152} />
      <Text bind="today" string="" size={23} outline={dark} width={84} height={30} x={418} y={-186} />
      <TapArea width={168} height={108} x={380} y={-171} click="onBtnOneBox" />
      <Node bindNode="preview" x={380} y={-78} depth={5} active={false}>
        <Frame look="tip" width={150} height={96} />
        <Items bind="dailyAward" size={70} />
      </Node>
      <Text text="game_342" {...note} width={800} height={28} y={-244} />
      <Node bindNode="light" depth={6} active={false}>
        <Light width={190} height={190} color={0xffe27a} />
        <Picture src="res/ui/kit/glint" scale={2} />
      </Node>
    </Node>
  );
  // The view once the battle is decided: result and award on the left, best players on the right.
  // The colours of the two results follow the order of the camps, red first. The award starts as
  // taken, so the button to claim it appears only when the script switches the face.
  const end = (
    <Node>
      <Rays width={420} color={0xffe07a} x={-290} y={60} />
      <Ribbon text="game_1330" look="red" width={300} height={60} size={28} x={-290} y={150} />
      <Text bind="winner" text="" size={44} outline={dark} fade={0xffd23e} width={320} height={60} x={-290} y={78} />
      {[0xff9a8a, 0x9ad0ff].map((color, i) => (
        <Text bindAll="results" string="" size={24} color={color} outline={dark} width={330} height={30} x={-290} y={34 - i * 32} />
      ))}
      <Items bind="award" look="cell_gold" size={78} gap={8} x={-290} y={-72} />
      <Faces
        bind="claiming"
        shown="taken"
        x={-290}
        y={-170}
        ways={{
          claim: <Button text="tip_295" look="green" width={260} height={74} click="onBtnLingResult" />,
          taken: (
            <Frame look="price_off" width={250} height={68}>
              <Text text="tip_140" size={28} outline={0x2a2f3a} width={220} height={42} y={2} />
            </Frame>
          ),
        }}
      />
      <Text bind="ends" string="" {...note} width={330} height={28} x={-290} y={-226} />
      <Frame look="panel" width={560} height={440} x={180} y={-20} />
      <Ranks bind="best" width={548} height={428} x={180} y={-20} />
    </Node>
  );
  // The keys of ways are the names by which the script picks a view, so renaming one means
  // changing the script too. The window starts with the running battle.
  return (
    <Window theme="treasure" title="game_1328" help="camps_help" width={980}>
      <Button text="tip_786" look="blue" small width={164} height={46} x={-372} y={232} click="onBtnRecord" />
      <Button text="tip_775" look="blue" small width={164} height={46} x={-200} y={232} click="onBtnAward" />
      <Button text="game_1417" look="blue" small width={164} height={46} x={200} y={232} click="onBtnBox" />
      <Button
        bindNode="giftButton"
        text="festival_gifts"
        look="yellow"
        small
        width={164}
        height={46}
        x={372}
        y={232}
        click="onAddBtnClicked"
      />
      <Faces
        bind="view"
        shown="running"
        ways={{
          running: battle,
          decided: end,
          over: <Text text="tip_60" size={40} outline={dark} fade={0xffd23e} width={700} height={60} />,
        }}
      />
      <Text bind="period" string="" {...note} width={800} height={28} y={-271} />
    </Window>
  );
});

/**
 * Takes its arguments in the order that map passes them, so names.map(rank) works directly. The
 * shift halves the gold with each place: 3,000,000, then 1,500,000, then 750,000. The score falls
 * by 400 a place, and would reach 0 at index 6.
 */
const rank = (NickName: string, i: number) => ({
  RankID: i + 1,
  FaceID: i + 3,
  NickName,
  VipLevel: 9 - i,
  InputCampScore: 2400 - i * 400,
  Award: { Info: [{ ID: ItemId.Gold, Counts: 3_000_000 >> i }] },
});
/**
 * Three names, as many as the places on a camp card.
 */
const names = ['Captain Coral', 'Neptune', 'Mermaid'];
/**
 * One object serves as the award of both the winning and the losing camp, so a change here shows
 * in both.
 */
const award = {
  Info: [
    { ID: ItemId.Gold, Counts: 1_500_000 },
    { ID: ItemId.GoldBullet, Counts: 1 },
  ],
};

export const answers: Answers = {
  // The end lies 600,000 after the start, which is just under seven days in seconds.
  DoubleDanTimeListResp: () => ({ Info: [{ ID: 105, StartTime: 1_780_000_000, EndTime: 1_780_600_000 }] }),
  // Sends the InfoType of the request back with the reply. The player's 340 points lie past the
  // goals of 50 and 200 but short of 500, and the states follow from that: 2 for the first box, 1
  // for the second and 0 for the rest. The daily goal also has state 0, with 60 of 100 reached.
  DoubleDanInfoReq: ({ InfoType }) => ({
    InfoType,
    ActivityState: 1,
    CampState: 1,
    RoundLeftTime: 4210,
    UserScore: 260,
    ShovelCounts: 3,
    InputUserScore: 340,
    InputUserScoreInfo: [50, 200, 500, 1000, 2000].map((Condition, i) => ({
      ListID: i + 1,
      Condition,
      State: i === 0 ? 2 : i === 1 ? 1 : 0,
      Award: { Info: [{ ID: ItemId.Gold, Counts: 100_000 }] },
    })),
    DailyInputInfo: { ListID: 1, Condition: 100, UserValue: 60, State: 0, Award: { Info: [{ ID: ItemId.Diamonds, Counts: 10 }] } },
    RedCampTotalScore: 58_400,
    BlueCampTotalScore: 46_250,
    RedCampInputRatio: 12,
    BlueCampInputRatio: 15,
    RedCampRankThree: names.map(rank),
    BlueCampRankThree: names.map(rank),
    RedSnowmanState: 2,
    BlueSnowmanState: 4,
    RedShenShouID: 1,
    BlueShenShouID: 3,
    AwardCampID: 2,
    DropPropScore: 50,
    WinCampAward: award,
    FailCampAward: award,
  }),
  // One request serves two lists. Types below 3, and a request without a type, get the log, whose
  // entries alternate between camps 1 and 2 and lie 600 apart in time. Other types get the
  // ranking, where the player's own entry has index 3 and so comes fourth, after the three names,
  // with 1200 points and 375,000 gold.
  DDSnowmanRankInfoReq: ({ InfoType = 0 }) =>
    InfoType < 3
      ? {
          InputLog: names.map((NickName, i) => ({
            NickName,
            InputCamp: 1 + (i % 2),
            OptType: 1 + (i % 2),
            InputTime: 1_780_000_000 + i * 600,
            InputCampScore: 50 + i * 30,
          })),
        }
      : { RankData: names.map(rank), RankOver: 1, CampState: 1, UserRankInfo: rank('Bo', 3) },
};
