import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { OfferCard } from '#views/offers/OfferCard';

/** One of a room's offers. Its right stands in a line of its own: it is what the player looks for. */
export default prefab(OfferCard, ({ Node, Frame, Light, Picture, Text, Items, Buy }) => (
  <Node width={376} height={330}>
    <Frame look="card" width={376} height={330} />
    <Light width={360} height={250} y={60} color={0xffc85a} opacity={120} />
    <Text bind="title" text="" size={28} outline={dark} fade={0xffd23e} width={340} height={38} y={136} />
    <Picture src="res/ui/award/heap" scale={0.34} x={-66} y={66} />
    <Items bind="items" size={84} x={112} y={66} />
    <Text bind="gold" string="2,400,000" size={32} outline={0x7a3605} fade={0xffd23e} width={220} height={44} x={-66} y={10} />
    <Frame look="well" width={348} height={64} y={-50} />
    <Picture bind="right" scale={0.56} x={-140} y={-50} />
    <Text bind="rightName" text="" size={22} color={0xffe9a8} align="left" width={264} wrap height={56} x={-108} y={-50} />
    <Buy bind="buy" look="green" width={230} height={62} size={28} y={-120} />
  </Node>
));
