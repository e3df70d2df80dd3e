/*
 * Sets an animated figure with a rules button beside a growing pool number and a list of winners.
 * Both the row of that list and the made-up winners come from activity3045, so a change of either
 * there shows up here too. The pool and the list are bound separately, though one answer carries
 * the numbers for both.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1HumanSkeleon } from '#views/fishing/pools/Win1HumanSkeleon';
import { starWinner, starWinners } from './Activity/activity3045';

/** The Rock Star on his stage, his pool, and the players who have won the most from it. */
export default prefab(Win1HumanSkeleon, ({ Button, Frame, Glint, Growing, Light, Prize, Rows, Spine, Text, Window }) => (
  <Window theme="vip" title="CfgFish1061" width={980}>
    <Prize width={250} height={506} x={-344} y={-18} color={0x5a2ac8} rays={0xff9ad8}>
      <Light width={260} height={300} color={0xff9ad8} opacity={140} y={40} />
      <Spine src="res/ani/newfishani/kulou" play="tanzou2" scale={0.42} y={-10} />
      <Glint x={-80} y={170} />
      <Glint x={80} y={70} after={1.4} />
      <Button text="game_1172" look="yellow" small width={214} height={56} size={24} y={-208} click="onRuleBtnClicked" />
    </Prize>
    <Frame look="well" width={680} height={106} x={130} y={180} />
    <Text text="game_182" size={25} outline={dark} width={600} height={34} x={130} y={212} />
    <Growing bind="pool" font="res/font/pool" size={52} step={8} every={0.05} x={130} y={166} />
    <Text text="game_921" size={25} outline={dark} fade={0xffe27a} width={660} height={34} x={130} y={104} />
    <Rows bind="list" row={starWinner(666)} empty="pools_nobody" width={680} height={350} gap={4} x={130} y={-92} />
  </Window>
));

/**
 * Stands in for the server when the window is tried out.
 */
export const answers: Answers = {
  // A function, so starWinners runs anew for each request and no two answers share the object
  // built here.
  GhostKingBossRankGameResp: () => ({ NowPoolScore: 8_651_240, RankInfo: starWinners() }),
};
