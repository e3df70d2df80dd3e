import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { BetCard } from '#views/fishing/bets/BetCard';

/** On cards that are narrower than this, the player's own gold is shown below the whole sum instead of beside it. */
const roomForBoth = 200;

/**
 * Shows how much gold was bet on a card, and how much of it is the player's own. If a `card` is given, it is highlighted when the player
 * has bet on it.
 */
export const laid = (width = 212, card?: { width: number; height: number; y: number }) => {
  const row = width < roomForBoth ? 14 : 0;
  const space = width - 48;
  // Beside each other, both sums shrink before they touch.
  const [all, own] = row ? [space, space + 10] : [0.4 * space, 0.57 * space];
  return prefab(BetCard, ({ Faces, Frame, Node, Picture, Text }) => (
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
      <Frame look="well" width={width} height={36 + 2 * row} />
      <Picture src="res/img/item/item_0" scale={0.3} x={18 - width / 2} y={row} />
      <Text bind="allcoinText" string="0" size={23} align="left" outline={dark} x={36 - width / 2} y={row} width={all} height={32} />
      <Text
        bind="mycoinText"
        string=""
        size={23}
        align="right"
        color={0xffe37a}
        outline={dark}
        x={width / 2 - 12}
        y={-row}
        width={own}
        height={32}
      />
    </Node>
  ));
};

export default laid();
