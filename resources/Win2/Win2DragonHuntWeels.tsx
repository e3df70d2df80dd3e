/*
 * Shows a wheel with six sectors, numbered 1 to 6 and painted in two colours. The window is set to
 * have no close button, so the player cannot leave that way before the wheel has decided. The view
 * reaches the wheel by the name given in bind.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win2DragonHuntWeels } from '#views/fishing/dragonGirl/Win2DragonHuntWeels';

/** A wheel that decides how far the player goes on the treasure path. */
export default prefab(Win2DragonHuntWeels, ({ Light, Text, Wheel, Window }) => (
  <Window theme="treasure" title="game_1462" close={false} width={600} height={600}>
    <Light width={620} height={600} color={0xffc85a} opacity={140} y={-14} />
    <Wheel
      bind="wheel"
      y={-14}
      colors={[0x1f8a5a, 0xffe08a]}
      prizes={[1, 2, 3, 4, 5, 6].map((value) => <Text string={`${value}`} size={54} outline={0x3a1a08} width={90} height={70} y={16} />)}
    />
  </Window>
));

export const sample = (root: Node) => root.getComponent(Win2DragonHuntWeels)?.setWinInfo(2, 7);
