import { prefab } from '#prefab/kit/index';
import { ShotsLeft } from '#views/fishing/seats/ShotsLeft';
import { digits } from './rows';

/** The number of shots that a player has left, beside the cannon. It is only shown while shots are counted. */
export default prefab(ShotsLeft, ({ Node, Picture, Text }) => (
  <Node>
    <Picture src="res/ui/room/seat_bet" sliced={[22, 19, 22, 19]} width={130} height={42} />
    <Picture src="res/ui/room/seat_shots" scale={0.7} x={-46} />
    <Text bind="count" string="" font={digits} size={26} color={0xffe37a} x={14} />
  </Node>
));

export const sample = (root: { getComponent(type: typeof ShotsLeft): ShotsLeft | null }) => root.getComponent(ShotsLeft)?.show(45);
