/*
 * Lays out a duel on which players bet. Taps on the two sides and on the draw between them call
 * onBtnBet with '1', '2' and '3', and each of these areas holds one bet card in "cards", in the
 * same order. Things declared later are drawn over earlier ones, so the fighters, the effects and
 * the result texts follow the cards. The script drives the inactive animations, the clock and the
 * texts, and the stakes at the bottom offer the sums.
 */
import { bets } from '#data/room/bets';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { popsUp } from '#prefab/kit/moves';
import { duelBet, duelStakes } from '#rules/room/bets';
import { DuelFighter } from '#views/fishing/bets/DuelFighter';
import { Win1BossFighting } from '#views/fishing/bets/Win1BossFighting';
import { laid } from '../Prefabs/bets/card';
import { stakes } from '../Prefabs/bets/stakes';

/**
 * The order matters: the index gives the bet number, the number in the descent animation's name,
 * and the mirroring of the second fighter. The two x values are opposite, so the sides lie evenly
 * around the clock and the draw. Each side draws three frames over each other, 288, 282 and 274
 * wide, which leaves a dark border of 3 and a coloured edge of 4 around the main colour.
 */
const sides = [
  { x: -236, colour: 0x3fa0ff, edge: 0xb8e0ff, name: 'CfgConfig101001', odds: 'CfgConfig101002' },
  { x: 236, colour: 0xff5a4a, edge: 0xffc8b0, name: 'CfgConfig101003', odds: 'CfgConfig101004' },
] as const;

/**
 * Neither the skeleton nor the picture has a source here, so the script has to supply what it
 * shows. Both stand at the same point. The window uses this prefab twice and turns the second one
 * round with a scale of -1, so that the bosses face each other.
 */
const fighter = prefab(DuelFighter, ({ Node, Picture, Spine }) => (
  <Node>
    <Spine bind="skeleton" />
    <Picture bind="picture" />
  </Node>
));

/** A duel of two bosses. A tap on one of them, or on the draw, bets the chosen sum. */
export default prefab(Win1BossFighting, ({ Button, Count, Countdown, Frame, Light, Node, Picture, Spine, TapArea, Text, Use, Window }) => (
  <Window theme="treasure" title="game_872" help="BossDZZ">
    {sides.map(({ x, colour, edge, name, odds }, i) => (
      <TapArea x={x} y={10} width={282} height={380} click={['onBtnBet', `${i + 1}`]}>
        <Frame look="prize_pane" width={288} height={386} color={0x2a1408} />
        <Frame look="prize_pane" width={282} height={380} color={edge} />
        <Frame look="prize_pane" width={274} height={372} color={colour} />
        <Light width={330} height={330} y={40} opacity={150} />
        <Picture src="res/ui/page/shadow" width={220} height={40} y={-70} />
        <Text text={name} size={32} outline={dark} align="left" width={130} height={42} x={-122} y={-110} />
        <Text text={odds} size={34} color={0xffe37a} outline={dark} align="right" width={110} height={42} x={122} y={-110} />
        <Use prefab={laid(252)} bindAll="cards" y={-156} />
      </TapArea>
    ))}
    <Count bind="txt_Score" icon="res/img/item/item_0" iconScale={0.5} string="0" width={214} x={-266} y={235} />
    <Node bindNode="purse" x={-350} y={235} />
    <Count bind="txt_diamond" icon="res/img/item/item_1" iconScale={0.5} string="0" width={170} x={-48} y={235} />
    <Button text="game_875" look="blue" small width={130} height={46} x={302} y={235} click="onChart" />
    <Picture src="res/ui/theme/everyday/dial" scale={1.16} y={112}>
      <Countdown bind="clock" shape="seconds" size={46} outline={dark} />
    </Picture>
    <TapArea y={-88} width={164} height={176} click={['onBtnBet', '3']}>
      <Frame look="card" width={164} height={176} />
      <Text text="CfgConfig101005" size={28} outline={dark} width={146} height={40} y={62} />
      <Text text="CfgConfig101006" size={36} color={0xffe37a} outline={dark} width={146} height={46} y={20} />
      <Use prefab={laid(144)} bindAll="cards" y={-44} />
    </TapArea>
    {/* The bosses come last, because they jump at each other over all cards. */}
    {sides.map(({ x }, i) => (
      <Use prefab={fighter} bindAll="fighters" x={x} y={52} scale={[i ? -1 : 1, 1]} />
    ))}
    {sides.map(({ x }, i) => (
      <Spine bindAll="descents" src={`res/ani/bossFighting/xialuo${i + 1}`} scale={0.8} x={x} y={10} active={false} />
    ))}
    {sides.map(({ x, name }) => (
      <Spine bindAll="victories" src="res/ani/bossFighting/shengli" x={x} y={40} active={false}>
        <Text text={name} size={34} outline={dark} width={260} height={46} y={-143} parts={[popsUp(0.6)]} />
      </Spine>
    ))}
    <Spine bind="clash" src="res/ani/bossFighting/pengzhuang" active={false} />
    <Spine bind="duizhanAni" src="res/ani/bossFighting/duizhan" active={false} />
    <Text bind="slogan" string="" size={28} outline={dark} width={274} height={40} />
    <Text bind="winnings" string="" size={56} outline={dark} fade={0xffd23e} width={700} height={70} y={-40} />
    <Text bind="words" string="" size={22} color={soft} outline={dark} width={780} height={28} y={-197} />
    <Node bindNode="others" x={-420} y={120} />
    <Use prefab={stakes(duelStakes)} bind="stakes" y={-247} />
  </Window>
));

export const answers: Answers = {
  // One entry for each bet, in the order 1, 2 and draw. The totals are written in millions: 12.4
  // becomes 12,400,000. The player's own bets are 5 million, nothing and 20 million, which covers
  // a card without a bet. The draw has no boss, so its BossID is undefined, because the list of
  // bosses has only two entries.
  FiveColourBetInfoResp: () => ({
    Info: [12.4, 9.8, 124].map((all, i) => ({ ElementID: i + 1, BetTotal: all * 1e6, BetScore: [5e6, 0, 20e6][i], BossID: [1, 2][i] })),
  }),
};

/**
 * Writes into the shared bets object instead of making a new one, so the state stays set after the
 * sample has run. The end is set 24 past the server's time at the moment of the call, which gives
 * the clock something to count down.
 */
export const sample = () => Object.assign(bets, { kind: duelBet, until: GlobalTimer.getServerTimeM() + 24 });
