/*
 * Shows the Rock Star with a growing pool above a list of winners. The rows come from starWinner,
 * which builds a prefab of its own for a given width and is passed to Rows as the template; the
 * text pools_nobody covers an empty list. Sample data comes from starWinners, which is exported
 * along with starWinner so that other pages can show the same rows.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3045 } from '#views/activities/Activity3045';
import { Win1HumanSkeleonItem } from '#views/fishing/pools/Win1HumanSkeleonItem';

/** A player who has won a share of the Rock Star's pool. */
export const starWinner = (width: number) => {
  // Shared by the row's node and both of its frames, so the background keeps the size of the row
  // whether best or row is shown.
  const size = { width, height: 72 };
  // Half the width, since x is measured from the middle of the row. The head and the words hang on
  // the left edge, the share and the gold on the right: with a width of 706 this is 353, so the
  // head is at -307 and the share at 31. A wider row only widens the gap between them.
  const right = width / 2;
  return prefab(Win1HumanSkeleonItem, ({ Count, Faces, Frame, Head, Node, Picture, Text }) => (
    <Node {...size}>
      <Faces bind="frame" shown="row" ways={{ best: <Frame look="rank_1" {...size} />, row: <Frame look="row" {...size} /> }} />
      <Head bind="head" scale={0.6} x={46 - right} y={2} />
      <Picture bind="badge" scale={0.5} x={46 - right} y={-22} />
      <Text bind="words" string="" size={24} align="left" outline={dark} width={176} height={32} x={88 - right} y={13} />
      <Text bind="ago" string="" size={22} align="left" color={soft} width={174} height={28} x={88 - right} y={-17} />
      <Text bind="share" string="" size={23} outline={dark} width={156} height={32} x={right - 322} />
      <Count bind="gold" icon="res/img/item/item_0" iconScale={0.5} width={210} x={right - 122} />
    </Node>
  ));
};

/** The Rock Star, whose catch pays a share of a pool, and the players who have won the most from him. */
export default prefab(Activity3045, ({ Button, Frame, Glint, Growing, Page, Help, Prize, Rows, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={202} y={157} color={0x5a2ac8} rays={0xff9ad8}>
      <Spine src="res/ani/newfishani/kulou" play="run" scale={0.38} x={-232} y={0} />
      <Frame look="well" width={424} height={104} x={114} y={34} />
      <Text text="game_87" size={24} outline={dark} width={400} height={30} x={114} y={71} />
      <Text text="game_182" size={22} color={soft} outline={dark} width={400} height={26} x={114} y={47} />
      <Growing bind="pool" font="res/font/pool" size={38} step={8} every={0.05} x={114} y={9} />
      <Button text="tip_334" width={220} height={62} x={114} y={-56} click="onGo" />
      <Glint x={-150} y={60} />
      <Glint x={-290} y={10} after={1.5} />
    </Prize>
    <Text text="game_1367" size={22} lineHeight={25} outline={dark} width={640} height={52} wrap x={-30} y={27} />
    <Help scale={0.8} x={334} y={27} click="onRuleBtnClicked" />
    <Text text="game_921" size={24} outline={dark} fade={0xffe27a} width={700} height={32} y={-13} />
    <Rows bind="list" row={starWinner(706)} empty="pools_nobody" width={722} height={236} gap={4} y={-150} />
  </Page>
));

/**
 * Unix time in whole seconds, whereas Date.now counts milliseconds.
 */
const now = () => Math.floor(Date.now() / 1000);

/**
 * A function rather than a constant, so the times are worked out anew on each call and the wins
 * keep their age: 2.5, 5, 12.5 and 25 hours ago. ReturnMul and Score are looked up by position, so
 * a fifth name needs a fifth number in both lists.
 */
export const starWinners = () =>
  ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((NickName, i) => ({
    FaceID: i + 1,
    VipLevel: 9 - i,
    NickName,
    RecordTime: now() - 9000 * (i * i + 1),
    ReturnMul: [60, 40, 20, 5][i],
    Score: [32_880_000, 15_526_000, 10_960_000, 2_740_000][i],
  }));

export const answers: Answers = {
  RankGhostKingWeekInfoResp: () => ({ PoolVal: 48_651_240, Infos: starWinners() }),
};
