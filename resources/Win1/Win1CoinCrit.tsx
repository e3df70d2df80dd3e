/*
 * Draws a shop of packs with a tab for each, a chest with a badge and an amount of gold, and a row
 * of awards above the buy button. The markup gives the tabs no pages of their own: choosing one
 * calls onBtnChangeType, and a single set of nodes serves all packs. Messages about other players
 * run in a separate prefab placed above the rest by its depth, and the switch at the lower left
 * calls onBtnDm.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { Barrage } from '#views/coinCrit/Barrage';
import { Win1CoinCrit } from '#views/coinCrit/Win1CoinCrit';

/**
 * The one text is a hidden template for the messages. Its anchor at the left edge makes a line
 * grow to the right, whatever its length.
 */
const barrage = prefab(Barrage, ({ Node, Rich }) => (
  <Node>
    <Rich bindNode="template" string="" size={26} anchor={[0, 0.5]} active={false} />
  </Node>
));

/** Packs whose gold may be multiplied by a crit. The crits of other players run past. */
export default prefab(Win1CoinCrit, ({ Buy, Frame, Glint, Items, Node, Pages, Prize, Rich, Seal, Spine, Switch, Text, Use, Window }) => (
  <Window theme="festival" title="side_crit" width={920}>
    <Pages bind="pages" side panel={false} tabWidth={178} tabHeight={92} width={660} height={470} x={94} y={-14} change="onBtnChangeType" />
    <Prize width={664} height={318} x={94} y={62} color={0xff8a2a} rays={0xfff0a0} />
    <Text text="game_1635" size={34} outline={0x7a2a06} fade={0xffe07a} align="left" width={260} height={44} x={-216} y={184} />
    <Node x={94} y={-62} parts={[breathes(0.02)]}>
      <Spine bind="chest" src="res/ani/coincrit/chest" scale={1.05} />
    </Node>
    <Glint x={196} y={40} />
    <Glint x={-10} y={70} after={1.7} />
    <Seal bind="badge" string="" scale={1.5} x={334} y={140} />
    <Text bind="gold" string="" size={34} outline={0x7a2a06} fade={0xffe07a} align="right" width={150} height={44} x={264} y={176} />
    <Frame look="row" width={664} height={104} x={94} y={-152} />
    <Items bind="awards" size={78} gap={12} x={268} y={-152} />
    <Rich bind="words" string="" size={25} lineHeight={31} maxWidth={350} anchor={[0, 0.5]} x={-216} y={-152} />
    <Buy bind="buy" look="green" width={250} height={68} size={30} x={94} y={-246} />
    <Text bind="limit" string="" size={23} color={soft} outline={dark} align="left" width={170} height={32} x={236} y={-246} />
    <Text text="game_1639" size={22} color={soft} outline={dark} align="left" width={270} height={30} x={-324} y={-246} />
    <Switch checked x={-380} y={-246} click="onBtnDm" />
    <Use prefab={barrage} bind="barrage" depth={5} />
  </Window>
));

export const answers: Answers = {
  // The index doubles as the number of purchases, so pack 8111 has none of its 3 used and pack
  // 8114 has all 3. This shows the limit in each stage.
  CriticalGiftTimesResp: () => ({ Info: [8111, 8112, 8113, 8114].map((GoodsId, i) => ({ GoodsId, BuyTimes: i, TotalTimes: 3 })) }),
  // An entry is one string with a name, a pack's id and two numbers, joined by commas. A sample
  // name must therefore contain no comma itself.
  CriticalGiftLogResp: () => ({ Log: ['Captain,8112,4,5600000', 'Pearl2008,8111,2,1200000', 'Otter,8114,7,84000000'] }),
};
