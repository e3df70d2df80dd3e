/*
 * Places four copies of one card in a row, bound in order as the list bags. They stand 228 apart,
 * with centres at -342, -114, 114 and 342, and fill 898 of the window's 980.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { LuckyBagCard } from '#views/offers/LuckyBagCard';
import { Win1LuckyBag } from '#views/offers/Win1LuckyBag';

/**
 * One bag. The cannonNode is an empty holder here, and the tap area over it calls onCannon. That
 * area ends at y -20, well above the purchase button, so the two do not compete for a tap. The
 * ribbon is 228 wide, just the distance between cards, so a wider one would overlap its neighbour.
 */
const bag = prefab(LuckyBagCard, ({ Buy, Frame, Glint, Items, Light, Node, Picture, Ribbon, TapArea, Text }) => (
  <Node width={214} height={470}>
    <Frame look="card" width={214} height={470} />
    <Light width={260} height={300} y={72} color={0xffc85a} opacity={170} />
    <Node bindNode="cannonNode" scale={0.92} y={76} />
    <TapArea width={200} height={220} y={90} click="onCannon" />
    <Ribbon bind="title" text="" width={228} height={52} size={24} y={216} />
    <Text bind="name" text="" size={24} lineHeight={26} outline={dark} fade={0xffe27a} width={196} height={32} y={-34} />
    <Text bind="desc" text="" size={22} lineHeight={24} color={soft} outline={dark} width={196} height={48} wrap y={-80} />
    <Items bind="awards" size={72} gap={8} y={-138} />
    <Buy bind="buy" width={190} height={54} size={27} y={-204} />
    <Picture bind="quality" x={74} y={160} />
    <Glint x={-70} y={140} />
  </Node>
));

/** Four lucky bags, side by side. */
export default prefab(Win1LuckyBag, ({ Node, Use, Window }) => (
  <Window theme="festival" title="lucky_bags" width={980}>
    <Node y={-14}>
      {[0, 1, 2, 3].map((i) => (
        <Use prefab={bag} bindAll="bags" x={i * 228 - 342} />
      ))}
    </Node>
  </Window>
));
