/*
 * Puts the guard's picture at the left of a ribbon, the player and the number in the upper line,
 * and the deed below, where it may wrap. The deed starts with an empty parameter, which holds the
 * place for the real one.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GuardFallen } from '#views/fishing/bosses/GuardFallen';
import { guards } from '#views/fishing/bosses/worldBossKinds';

/** Announces that a guard of the black tortoise is beaten. */
export default prefab(GuardFallen, ({ Frame, Node, Picture, Text }) => (
  <Node>
    <Frame look="ribbon_violet" width={640} height={118} />
    <Picture bind="picture" src="res/img/xuanWu/bi2" scale={0.68} x={-262} y={10} />
    <Text bind="player" string="" size={26} color={0xffe37a} outline={0x3a1848} align="left" width={260} height={34} x={-194} y={34} />
    <Text bind="number" string="0" font="res/font/fnt_shuzi_beilv" size={32} align="right" width={220} height={42} x={286} y={36} />
    <Text
      bind="deed"
      text="game_1451"
      params={['']}
      size={20}
      outline={0x3a1848}
      align="left"
      width={480}
      height={56}
      wrap
      x={-194}
      y={-12}
    />
  </Node>
));

export const sample = (root: EngineNode) => {
  // Takes the first guard in the order of the collection. If there is none, the value is undefined
  // and the sample shows the bare layout.
  const [guard] = guards.values();
  if (guard) root.getComponent(GuardFallen)?.init(guard, 96_000, 'Captain Coral');
};
