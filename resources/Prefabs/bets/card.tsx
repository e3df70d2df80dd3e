import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { BetCard } from '#views/fishing/bets/BetCard';

/** How much gold lies on a card, and at the right the player's own. The card itself stands out with some of that. */
export const laid = (width = 212, card?: { width: number; height: number; y: number }) =>
  prefab(BetCard, ({ Faces, Frame, Node, Picture, Text }) => (
    <Node>
      {card && (
        <Faces
          bind="look"
          shown="card"
          y={card.y}
          ways={{
            own: <Frame look="own" width={card.width} height={card.height} />,
            card: <Frame look="card" width={card.width} height={card.height} />,
          }}
        />
      )}
      <Frame look="well" width={width} height={36} />
      <Picture src="res/img/item/item_0" scale={0.3} x={18 - width / 2} />
      <Text bind="allcoinText" string="0" size={23} align="left" outline={dark} x={36 - width / 2} width={84} height={32} />
      <Text bind="mycoinText" string="" size={23} align="right" color={0xffe37a} outline={dark} x={width / 2 - 12} width={84} height={32} />
    </Node>
  ));

export default laid();
