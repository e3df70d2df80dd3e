/*
 * Lays out two bubbles, one for plain text and one for an item with its cell, name, type and
 * description, above a shared arrow. Both start inactive and have their anchor at the bottom edge,
 * so a taller bubble grows upwards and stays clear of the arrow. The tap area has zero margins and
 * is tied to the scene, so it is not limited to the size of the bubble.
 */
import { Widget } from '#engine/controls/Widget';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { Win3Tips } from '#views/dialogs/Win3Tips';

/** A bubble over the thing that it explains. A tap anywhere closes it. */
export default prefab(Win3Tips, ({ Node, TapArea, Picture, Frame, Rich, Text }) => (
  <Node>
    <TapArea name="closeNode" parts={[part(Widget, { left: 0, right: 0, top: 0, bottom: 0, toScene: true })]} click="close" />
    <Frame bindNode="destipNode" look="tip" y={20} anchor={[0.5, 0]} active={false}>
      <Rich bind="desRichText" size={25} maxWidth={400} />
    </Frame>
    <Frame bindNode="itemNode" look="tip" y={20} width={430} height={170} anchor={[0.5, 0]} active={false}>
      <Node y={0} parts={[part(Widget, { top: 22 })]}>
        <Picture src="res/ui/kit/cell" x={-145} y={-52} />
        <Node bindNode="parentNode" x={-145} y={-50} />
        <Text
          bind="nameLabel"
          string=""
          size={27}
          color={0xffe48a}
          outline={0x3a1a05}
          align="left"
          width={270}
          height={36}
          x={-78}
          y={-18}
        />
        <Rich bind="typeLab" size={22} color={0xa8d4ff} anchor={[0, 0.5]} x={-78} y={-48} />
        <Text bind="desTxt" string="" size={22} align="left" width={270} anchor={[0, 1]} x={-78} y={-64} />
      </Node>
    </Frame>
    <Picture bindNode="arrow" src="res/ui/kit/tip_arrow" anchor={[0.5, 0]} y={-5} />
  </Node>
));

/**
 * Both bubbles are inactive until the view has been told what to show, here one item at the point
 * (420, 330).
 */
export const sample = (root: EngineNode) => root.getComponent(Win3Tips)?.onShowTips({ itemid: ItemId.SoulStone }, { x: 420, y: 330 });
