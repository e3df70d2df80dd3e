/*
 * Explains rewards in three areas: two kinds of drop on the left, a row of prizes at the top
 * right, and a list of winners below it. The drops are 240 apart, at y 122 and -118. The row
 * prefabs for prizes and winners come from activity3061, so a change there also changes this
 * window. The list shows game_1182 when it is empty.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1BossDragonReward } from '#views/fishing/bosses/Win1BossDragonReward';
import { answers, prize, winner } from './Activity/activity3061';

/** The rewards for hits, and for the last hit. */
const drops = [
  { picture: 1, text: 'game_1180' },
  { picture: 2, text: 'game_1181' },
] as const;

/** Explains the thunder dragon's rewards. The dragon's panel in the room opens this window. */
export default prefab(Win1BossDragonReward, ({ Frame, Glint, Light, Node, Picture, Prize, Rows, Text, Window }) => (
  <Window theme="treasure" title="game_87" help="CfgConfig1155" width={980}>
    <Prize width={210} height={500} x={-364} y={-16} color={0x0f7a60} rays={0x9affd8}>
      {drops.map(({ picture, text }, i) => (
        <Node y={122 - i * 240}>
          <Light width={220} height={190} color={0xffe07a} opacity={120} y={24} />
          <Picture src={`res/img/bossDragon/award${picture}`} scale={1.04} y={34} />
          <Text text={text} size={23} lineHeight={26} outline={dark} wrap width={186} height={58} y={-72} />
        </Node>
      ))}
      <Glint x={-70} y={190} />
      <Glint x={66} y={-60} after={1.4} />
    </Prize>
    <Rows bind="prizes" row={prize('card')} columns={4} gap={6} padding={4} width={716} height={156} x={110} y={156} />
    <Frame look="panel" width={716} height={334} x={110} y={-100} />
    <Text text="game_921" size={25} outline={dark} fade={0xffe27a} width={680} height={34} x={110} y={44} />
    <Rows bind="list" row={winner(686)} empty="game_1182" width={700} height={280} columns={1} gap={6} x={110} y={-118} />
  </Window>
));

/**
 * Passed on unchanged, so this window and the activity page are shown with the same sample data.
 */
export { answers };
