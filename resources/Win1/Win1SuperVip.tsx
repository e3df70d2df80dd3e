import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { VipCard } from '#views/vip/VipCard';
import { Win1SuperVip } from '#views/vip/Win1SuperVip';

/** One of the cards. `point` is the tracking point of its button. */
const card = (name: TextName, daily: TextName, goods: number, point: number, look: 'silver' | 'gold') =>
  prefab(
    VipCard,
    ({ Node, Frame, Light, Picture, Text, Items, Ribbon, Buy }) => (
      <Node>
        <Frame look="card" width={352} height={456} />
        <Light width={360} height={300} y={90} color={look === 'gold' ? 0xffc85a : 0xc8dcff} opacity={130} />
        <Text text={name} size={32} outline={dark} fade={look === 'gold' ? 0xffd23e : 0xbfd6ff} width={320} height={44} y={196} />
        <Picture src="res/ui/award/heap" scale={0.44} y={112} />
        <Text bind="gold" string="220,000" size={38} outline={0x7a3605} fade={0xffd23e} width={310} height={50} y={44} />
        <Items bind="awards" size={72} gap={6} y={-26} />
        <Text text={daily} size={23} color={soft} width={316} wrap height={58} y={-102} />
        <Buy bind="buy" goods={goods} look="green" width={230} height={66} size={29} y={-178} ordered="onOrdered" />
        <Ribbon bind="days" look="violet" string="" width={250} y={242} active={false} />
      </Node>
    ),
    { point },
  );
const silver = card('CfgPreferential1114', 'game_911', 7060, 12, 'silver');
const gold = card('CfgPreferential1115', 'game_910', 7061, 11, 'gold');

/** Two cards that pay every day. As long as a player has one, the cannon can fire automatically. */
export default prefab(Win1SuperVip, ({ Window, Use }) => (
  <Window theme="vip" title="ui_vip_cards" width={820} height={610}>
    <Use prefab={silver} bind="silver" x={-188} y={-26} />
    <Use prefab={gold} bind="golden" x={188} y={-26} />
  </Window>
));

export const answers: Answers = {
  GetWeekCardInfo: () => ({ LeftDays: 0 }),
  GetGoldCardInfo: () => ({ LeftDays: 3 }),
};
