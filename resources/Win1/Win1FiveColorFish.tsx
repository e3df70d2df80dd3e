/*
 * Sets five tap areas in a ring around the toad, with the clock above and the stakes below. One
 * index ties everything together: it picks the place and the entry of `elements`, and plus one it
 * names the picture and becomes the argument of `onBtnBet`. The replies count `ElementID` from 1
 * as well, so the lists can't be reordered one at a time. The cards and the stakes are prefabs
 * that are built by shared functions and embedded with `Use`.
 */
import { bets } from '#data/room/bets';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { elements, toadBet, toadStakes } from '#rules/room/bets';
import { Win1FiveColorFish } from '#views/fishing/bets/Win1FiveColorFish';
import { laid } from '../Prefabs/bets/card';
import { stakes } from '../Prefabs/bets/stakes';

/** The five elements in a ring around the toad. In this order, each element feeds the next one. */
const places = [
  { x: 0, y: 160 },
  { x: 256, y: 40 },
  { x: 200, y: -114 },
  { x: -200, y: -114 },
  { x: -256, y: 40 },
];
/**
 * Serves both the tap area and the card inside it, so that the two keep the same size.
 */
const size = { width: 236, height: 132 };

/** A bet on the element to which the toad belongs. A tap on an element bets the chosen sum. */
export default prefab(Win1FiveColorFish, ({ Button, Light, Node, Picture, Rays, TapArea, Text, TimeLeft, Use, Window }) => (
  <Window theme="treasure" title="game_871" help="CfgConfig1047">
    <TimeLeft bind="clock" shape="minutes" width={130} x={-302} y={235} />
    <Button text="game_484" look="blue" small width={130} height={46} x={302} y={235} click="onChart" />
    <Rays width={420} color={0xffe07a} y={0} />
    <Light width={340} height={340} color={0xffc85a} />
    {places.map(({ x, y }, i) => (
      <TapArea x={x} y={y} {...size} click={['onBtnBet', `${i + 1}`]}>
        <Use prefab={laid(212, { ...size, y: 40 })} bindAll="cards" y={-40} />
        <Picture src={`res/img/bets/element_${i + 1}`} scale={0.74} x={-66} y={18} />
        <Text text={elements[i]?.name ?? ''} size={25} outline={dark} width={116} height={34} x={48} y={36} />
        <Text text={elements[i]?.pays ?? ''} size={22} color={0xffe9a8} outline={dark} width={116} height={30} x={48} y={6} />
      </TapArea>
    ))}
    <Node y={-6} parts={[breathes(0.03, 2.4)]}>
      <Picture src="Game/fishuv/fishgroup4/colourtoad_0" scale={0.64} />
    </Node>
    <Text bind="words" string="" size={22} color={soft} outline={dark} width={780} height={28} y={-197} />
    <Node bindNode="others" x={-420} y={120} />
    <Use prefab={stakes(toadStakes)} bind="stakes" y={-247} />
  </Window>
));

export const answers: Answers = {
  // The totals are written in millions: 12.4 becomes 12,400,000. `i % 2` picks the second and
  // fourth elements, which get a `BetScore` of 1,000,000 and 3,000,000, each below its total. The
  // others get 0.
  FiveColourBetInfoResp: () => ({
    Info: [12.4, 3.2, 0.86, 21, 1.4].map((all, i) => ({ ElementID: i + 1, BetTotal: all * 1e6, BetScore: i % 2 ? i * 1e6 : 0 })),
  }),
};

/**
 * Changes the shared `bets` object in place, so every module that imports it sees the round. The
 * end is reckoned from the server's time, not from the device's clock.
 */
export const sample = () => Object.assign(bets, { kind: toadBet, until: GlobalTimer.getServerTimeM() + 24 });
