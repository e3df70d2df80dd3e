/*
 * Sets a cannon and wings on show at the left and a list of exchanges at the right. The two sides
 * are joined only by item ids: 10229 and 10316 are worn in the picture and are also what the first
 * four offers give. The list is empty until sample finds it and fills it.
 */
import type { Offer } from '#common/forms/BarterOffer';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark, Worn } from './pages/boss';
import { Shown } from './pages/Shown';

/** What a world boss has dropped is exchanged for its cannon and wings, and more. */
export default prefab(Shown, ({ Window, Prize, Text, Frame, Barter, Glint, Ribbon }) => (
  <Window theme="treasure" title="game_147" width={980}>
    <Prize width={300} height={530} x={-302} y={-12} color={0x1b7ac8} rays={0x9ae0ff}>
      <Worn cannon={10229} wing={10316} scale={1.06} y={96} />
      <Glint x={-100} y={200} />
      <Glint x={104} y={60} after={1.4} />
      <Ribbon text="CfgCannonAndWing1049" width={314} height={58} size={26} y={-50} />
      <Text text="CfgCannonAndWing1149" size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-108} />
      <Frame look="well" width={268} height={40} y={-160} />
      <Text text="CfgCannonAndWing1073" size={24} outline={dark} fade={0xffd23e} width={250} height={32} y={-159} />
      <Text text="CfgCannonAndWing1173" size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-210} />
    </Prize>
    <Frame look="panel" width={596} height={530} x={156} y={-12} />
    <Barter buy="tapped" width={588} height={522} x={156} y={-12} />
  </Window>
));

export const sample = (root: Node) => {
  // Each offer is compared with the full stock of 168 by itself: both costs of 150 are covered,
  // though the stock would pay for just one of them. The offer for 200 is the one that falls
  // short. Terms are in seconds, so 30 * 86_400 is 2,592,000, or thirty days.
  const offers: Offer[] = [
    { cost: [11001, 150], have: 168, awards: [10229, 1, 30 * 86_400] },
    { cost: [11001, 150], have: 168, awards: [10316, 1, 30 * 86_400] },
    { cost: [11001, 60], have: 168, awards: [10229, 1, 7 * 86_400] },
    { cost: [11001, 60], have: 168, awards: [10316, 1, 7 * 86_400] },
    { cost: [11001, 200], have: 168, awards: [0, 10_000_000] },
    { cost: [11001, 20], have: 168, awards: [20000, 1] },
  ];
  // Barter is the only list form in this window, so the first Rows found is the right one.
  root.getComponentInChildren(Rows)?.fill(offers);
};
