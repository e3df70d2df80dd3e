/*
 * Draws a card at the top middle of the screen, with the quest's aim and progress in the left half
 * and its reward in the right. The card starts inactive, and its pictures and numbers are empty
 * until data arrives. A tap anywhere on it calls onTaskBtnClicked.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { soft } from '#prefab/kit/letters';
import { ModuleFishUITaskNewbieLayer } from '#views/fishing/newcomers/ModuleFishUITaskNewbieLayer';
import type { Room } from '#views/fishing/room/parts';
import { outline } from './room/rows';

/**
 * Shared by the captions of both halves, which differ in text and x alone, so they stay on one
 * line.
 */
const caption = { size: 22, color: soft, outline, y: -47, width: 86, height: 28 } as const;

/** The next quest for new players. It is narrow enough to fit between the upper cannons on narrow screens. */
export default prefab(ModuleFishUITaskNewbieLayer, ({ Node, Edge, Picture, TapArea, Text }) => (
  <Node name="tasknewbie">
    <Edge centerX={0} top={0}>
      <TapArea bindNode="card" width={176} height={136} y={-72} active={false} click="onTaskBtnClicked">
        <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={176} height={136} />
        <Text text="game_804" size={22} color={0xffe37a} outline={outline} y={48} width={160} height={28} />
        <Picture bind="aimImg" scale={0.66} x={-42} y={12} />
        <Text bind="proLabel" string="" size={22} outline={outline} x={-42} y={-22} width={86} height={26} />
        <Text text="tip_709" {...caption} x={-42} />
        <Picture bind="newbieTaskRewardIcon" scale={0.56} x={42} y={12} />
        <Text bind="newbieTaskRewardText" string="" size={22} outline={outline} color={0xffe37a} x={42} y={-22} width={86} height={26} />
        <Text text="game_40" {...caption} x={42} />
        <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={80} y={60} active={false} />
      </TapArea>
    </Edge>
  </Node>
));

/**
 * Joins a room first and then hands over data, so the room is already known when the data is
 * handled.
 */
export const sample = (root: EngineNode) => {
  const card = root.getComponent(ModuleFishUITaskNewbieLayer);
  // The room offered here has nothing but a ui whose point does nothing.
  card?.join({ ui: { point() {} } } as unknown as Room);
  card?.onReceiveData({
    Info: [
      { ID: 1, Cnum: 50 },
      { ID: 2, Cnum: 62 },
    ],
  });
};
