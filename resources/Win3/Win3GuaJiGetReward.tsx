/*
 * Shows a ship on the left, and on the right the gold with eight cells for the other gains. Coins,
 * chest and burst start inactive and are bound, so the view can play them in turn. The chest and
 * the burst have depth 3 to lie above the cells, and the tap area has depth 4 to get taps above
 * everything else.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win3GuaJiGetReward } from '#views/idleVoyage/Win3GuaJiGetReward';

/** A ship of the idle voyage unloads its gold, and then its chests. A tap anywhere closes the window. */
export default prefab(Win3GuaJiGetReward, ({ Blocker, Fill, Glint, Items, Light, Node, Picture, Rays, Rolling, Spine, TapArea, Text }) => (
  <Node>
    <Blocker />
    <Fill width={3000} height={2000} color={0x04122a} opacity={170} />
    <Rays width={820} x={-250} y={30} color={0xffe07a} />
    <Light width={560} height={460} x={-250} y={30} color={0xffc85a} opacity={150} />
    <Spine bind="shipAni" src="res/ani/activity/3062/ship" skin="3" play="3-3" scale={1.7} x={-250} y={-90} />
    <Glint x={-380} y={130} scale={1.4} />
    <Glint x={-130} y={80} after={1} scale={1.4} />
    <Glint x={-240} y={200} after={2} scale={1.4} />
    <Spine bind="coins" src="res/ani/award/coins" play="fountain" loop={false} active={false} />
    <Text text="game_1477" size={40} outline={0x6e0a10} fade={0xffe27a} x={220} y={286} width={520} height={56} />
    <Picture src="res/img/item/item_0" scale={0.9} x={60} y={176} />
    <Rolling bind="numLabel" size={52} outline={0x6e0a10} fade={0xffd23e} width={360} height={64} x={270} y={176} />
    <Node bindNode="gains" scale={0.58} x={220} y={190} />
    {Array.from({ length: 8 }, (_, i) => (
      <Items bindAll="cells" size={104} x={52 + (i % 4) * 118} y={70 - Math.floor(i / 4) * 124} />
    ))}
    <Picture bind="baoxiang" active={false} depth={3} />
    <Spine bind="burst" src="res/ani/glow" scale={0.7} active={false} depth={3} />
    <Text text="点击界面任意位置关闭" size={24} color={soft} outline={dark} width={600} height={34} y={-290} />
    <TapArea width={3000} height={2000} depth={4} click="close" />
  </Node>
));

/**
 * Order matters: the rewards are set first, and then the entrance is reported as complete.
 */
export const sample = (root: EngineNode) => {
  const script = root.getComponent(Win3GuaJiGetReward);
  // Gold occurs twice, as the first and the last entry, so the sample also covers a repeated item.
  script?.setRewardInfo(3, [
    { ID: ItemId.Gold, Counts: 42_300_000 },
    { ID: ItemId.Rage, Counts: 20 },
    { ID: 10303, Counts: 1, ShowExpire: 86_400 },
    { ID: ItemId.Gold, Counts: 1_500_000 },
  ]);
  // Called by hand here. The result is dropped on purpose with void, so sample returns without
  // waiting for the unloading.
  void script?.onEnterComplete();
};
