/*
 * Makes two card prefabs from one factory and sets them side by side in a window. The factory
 * takes the looks and the goods of a card together with the values for its VipCard script, so both
 * cards share one layout. The window binds the finished cards as silver and golden.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import type { VipCardName } from '#rules/vipCards';
import { VipCard } from '#views/vip/VipCard';
import { Win1SuperVip } from '#views/vip/Win1SuperVip';

/**
 * What differs between the cards in looks and price; the values for the script are passed
 * separately.
 */
interface Card {
  name: TextName;
  /** Says for how many days the card pays. */
  days: TextName;
  /**
   * Handed to the card's Buy button, so each card needs its own number.
   */
  goods: number;
  color: number;
  /** The colours of the card's name and of the light behind its coins. */
  light: number;
}

/**
 * The second argument goes to prefab unchanged as the values for the VipCard script. The ribbon
 * for the days starts hidden and without text.
 */
const cardOf = ({ name, days, goods, color, light }: Card, script: { card: VipCardName; point: number }) =>
  prefab(
    VipCard,
    ({ Node, Frame, Light, Picture, Text, Items, Ribbon, Buy }) => (
      <Node>
        <Frame look="card" width={352} height={456} />
        <Light width={360} height={300} y={100} color={light} opacity={130} />
        <Text text={name} size={32} outline={dark} fade={color} width={320} height={44} y={196} />
        <Picture src="res/ui/award/heap" scale={0.4} y={122} />
        <Text bind="gold" string="220,000" size={38} outline={0x7a3605} fade={0xffd23e} width={310} height={50} y={62} />
        <Items bind="awards" size={66} gap={8} y={2} />
        <Text text={days} size={23} color={soft} width={326} height={32} y={-55} />
        <Items bind="daily" size={66} gap={8} y={-104} />
        <Buy bind="buy" goods={goods} look="green" width={230} height={64} size={29} y={-180} ordered="onOrdered" />
        <Ribbon bind="days" look="violet" string="" width={250} y={242} active={false} />
      </Node>
    ),
    script,
  );
/**
 * The card name given here ties this look to the week card, so goods 7060 and 'WeekCard' belong
 * together.
 */
const silver = cardOf(
  { name: 'CfgPreferential1114', days: 'game_911', goods: 7060, color: 0xbfd6ff, light: 0xc8dcff },
  { card: 'WeekCard', point: 12 },
);
const gold = cardOf(
  { name: 'CfgPreferential1115', days: 'game_910', goods: 7061, color: 0xffd23e, light: 0xffc85a },
  { card: 'GoldCard', point: 11 },
);

/** Two cards that pay every day. As long as a player has one, the cannon can fire automatically. */
export default prefab(Win1SuperVip, ({ Window, Use }) => (
  <Window theme="vip" title="ui_vip_cards" width={820} height={610}>
    <Use prefab={silver} bind="silver" x={-188} y={-26} />
    <Use prefab={gold} bind="golden" x={188} y={-26} />
  </Window>
));

/**
 * One card has no days left and the other has three, so a single picture shows both cases.
 */
export const answers: Answers = {
  GetWeekCardInfo: () => ({ LeftDays: 0 }),
  GetGoldCardInfo: () => ({ LeftDays: 3 }),
};
