/*
 * Stacks the wings, two glowing pictures and a plate with a number. The second glow and the plus
 * row start hidden, and the view has nodes bound for switching them.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1PhoenixEffect } from '#views/fishing/wins/Win1PhoenixEffect';

/** Wings of fire around a prize. */
export default prefab(Win1PhoenixEffect, ({ Node, Picture, Text }) => (
  <Node y={20}>
    <Picture src="res/ui/award/wings" />
    <Picture bindNode="aniNode" src="res/ui/award/tips1" blend="add" />
    <Picture bindNode="aniNode1" src="res/ui/award/tips2" blend="add" active={false} />
    <Picture src="res/ui/award/plate" y={-112} scale={1.1} />
    <Text bind="label" string="0" font="res/font/dff" size={70} y={-114} />
    <Node bindNode="plusNode" y={-186} active={false}>
      <Picture src="res/ani/mineaward/rune_award" x={-60} scale={0.8} />
      <Text bind="plus" font="res/font/fushi" size={40} align="left" x={-20} />
    </Node>
  </Node>
));

/**
 * Without this call the plate would show its initial 0, so the sample starts the effect with real
 * amounts.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1PhoenixEffect)?.init(1_288_000, 8000);
