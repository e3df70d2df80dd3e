/*
 * Shows a pulsing spot and a bobbing pointer with words. The movement is on a node inside the tap
 * area, so the area that takes the tap stays still.
 */
import { SelfSeatTip } from '#GamePrefab/SelfSeatTip';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';

/** Points at the player's own seat, from behind the cannon. */
export default prefab(SelfSeatTip, ({ TapArea, Node, Picture, Text }) => (
  <Node>
    <Picture src="res/ui/overlay/spot" y={-30} parts={[moves({ opacity: pulse(150, 255) })]} />
    <TapArea bindNode="sign" x={67} y={206} width={260} height={120} click="onTipClicked">
      <Node parts={[moves({ y: pulse(0, 14) })]}>
        <Picture bindNode="board" src="res/ui/overlay/pointer" />
        <Text text="ui_seat" size={32} outline={0x6b3208} y={13} width={200} height={50} />
      </Node>
    </TapArea>
  </Node>
));

/**
 * A const declared below its use works because the prefab's function reads it after the module has
 * loaded. It starts and ends at "from", so a repeat has no jump: 0, 14, 0 within 1.2 seconds.
 */
const pulse = (from: number, to: number): [number, number, 'smooth'][] => [
  [0, from, 'smooth'],
  [0.6, to, 'smooth'],
  [1.2, from, 'smooth'],
];
