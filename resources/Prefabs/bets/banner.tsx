/*
 * Lays out a ribbon with a title above, rich words in the middle and the sum won below, all bound
 * for the component to fill.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { BetBanner } from '#views/fishing/bets/BetBanner';

/**
 * The duel's announcement writes this same colour out itself, so a change here does not reach it.
 */
const outline = 0x3a1848;

/** A banner with the result of the bets, or with the fate of the year beast. */
export default prefab(BetBanner, ({ Frame, Node, Rich, Ribbon, Text }) => (
  <Node>
    <Frame look="ribbon_violet" width={720} height={124} />
    <Ribbon bind="title" text="game_871" width={330} height={54} size={28} y={70} />
    <Rich bind="words" string="" size={23} align="center" lineHeight={29} maxWidth={600} anchor={[0.5, 0.5]} y={2} />
    <Text bind="won" string="" size={40} outline={outline} fade={0xffd23e} width={500} height={52} y={-74} />
  </Node>
));

export const sample = (root: EngineNode) =>
  root.getComponent(BetBanner)?.duel({ ElementID: 1, BetAward: 4_000_000, ExtraAward: 0, NickName: '' });
