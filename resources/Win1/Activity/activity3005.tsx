/*
 * Lays out a draw page: a cannon in the middle, ten prizes around it, and buttons for one or ten
 * draws paid with raffle tickets. The script gets the pieces through their bind names and is
 * called back through `onDraw` and `onLacks`. The answers at the end are sample replies for
 * showing the page without a server.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3005 } from '#views/activities/draws/Activity3005';

/** The places of the prizes on one half of the circle around the cannon, clockwise from the upper left. */
const half = [
  { x: 186, y: 130 },
  { x: 296, y: 112 },
  { x: 296, y: 0 },
  { x: 296, y: -112 },
  { x: 186, y: -130 },
];
/**
 * Negating both coordinates turns the half by 180 degrees, so the order goes on around the circle:
 * 186,-130 is followed by -186,-130. Mirroring x alone would make the light jump across.
 */
const places = [...half, ...half.map(({ x, y }) => ({ x: -x, y: -y }))];

/** A cannon that can be won, with ten prizes around it. A light runs over them and stops at one. */
export default prefab(Activity3005, ({ Node, Page, Prize, Light, Ribbon, Text, Lights, Item, Frame, Glint, Draws }) => (
  <Page theme="festival">
    <Prize width={714} height={392} y={63} color={0x2a5ae0} rays={0x9adcff}>
      <Light width={460} height={330} color={0xffd86a} opacity={150} />
      <Node bindNode="cannon" y={4} />
      <Ribbon bind="cannonName" text="" width={250} height={54} size={24} y={-148} />
      <Lights
        bind="lights"
        things={places.map((place) => <Item bindAll="prizes" size={96} {...place} />)}
        mark={<Frame look="prize" width={116} height={118} />}
      />
      <Glint x={-70} y={90} />
      <Glint x={84} y={40} after={1.5} />
    </Prize>
    <Text bind="cannonText" text="" size={22} lineHeight={26} color={soft} outline={dark} width={214} height={80} wrap x={-250} y={-182} />
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={700} height={28} y={-252} />
    <Draws
      texts={['centre_draw', 'centre_draw']}
      params={[1, 10]}
      bind="draws"
      item={ItemId.RaffleTicket}
      costs={[1, 10]}
      draw="onDraw"
      lacks="onLacks"
      pales
      width={470}
      x={116}
      y={-184}
    />
  </Page>
));

export const answers: Answers = {
  TeHuiInfo: () => ({ ResCode: 1, Prop: { ID: ItemId.RaffleTicket, Counts: 12 } }),
  // One ticket fewer than the 12 in the reply above, which fits a single draw at a cost of 1.
  TehuiAward: () => ({
    AwardMessage: [{ AwardID: 6, Award: { Info: [{ ID: ItemId.Gold, Counts: 200_000 }] } }],
    FinalAwardMessage: [{ AwardID: 6, Award: { Info: [{ ID: ItemId.Gold, Counts: 200_000 }] } }],
    Item: { ID: ItemId.RaffleTicket, Counts: 11 },
  }),
};
