/*
 * Offers two lists in the same area of one window: prizes, and chests in rows of four. The chests
 * start inactive, because the lists would overlap if both were shown. The tip is bound as a node,
 * so the view can hide it too.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { soft } from '#prefab/kit/letters';
import { ChestCell } from '#views/idleVoyage/ChestCell';
import { Win3GuaJiAwards } from '#views/idleVoyage/Win3GuaJiAwards';

/**
 * Four cells of 134 take 536 of the list's 570. The picture has no source here, so the cell's
 * script must set it.
 */
const chest = prefab(ChestCell, ({ Frame, Node, Picture }) => (
  <Node width={134} height={120}>
    <Frame look="card" width={134} height={120} />
    <Picture bind="chest" scale={0.8} />
  </Node>
));

/** The prizes that the chests of the idle voyage's ships may contain. */
export default prefab(Win3GuaJiAwards, ({ Prizes, Rows, Text, Window }) => (
  <Window theme="festival" title="voyage_chest" width={640} height={440}>
    <Text bindNode="tipLabel" text="每次开启宝藏随机获得以下奖励：" size={23} color={soft} width={560} height={32} y={132} />
    <Prizes bind="prizes" columns={4} width={570} height={260} y={-22} />
    <Rows bind="chests" row={chest} columns={4} width={570} height={280} active={false} />
  </Window>
));

export const sample = (root: EngineNode) => root.getComponent(Win3GuaJiAwards)?.setWinInfo(0, 30_001);
