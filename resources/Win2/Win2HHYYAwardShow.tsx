/*
 * Shows two strips of items, the claimed ones above and the missed ones below, with an offer to
 * buy. The words, the glint and the button sit together in the node offer, so the view can hide
 * the whole offer at once. That node has no position of its own, so its children are placed as if
 * directly in the window. The moon has depth -1 to lie behind the window.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2HHYYAwardShow } from '#views/moon/Win2HHYYAwardShow';

/** The rewards that the special ceremony has paid, and those that its other track would have paid. */
export default prefab(Win2HHYYAwardShow, ({ Window, Node, Text, Frame, Items, Button, Picture, Glint }) => (
  <Window theme="festival" title="game_1477" width={720} height={560}>
    <Picture src="res/ui/festival/moon" scale={0.6} x={260} y={244} depth={-1} />
    <Frame look="panel" width={652} height={124} y={130} />
    <Items bind="claimed" size={82} gap={8} y={130} />
    <Frame look="panel" width={652} height={124} y={-62} />
    <Items bind="missed" size={82} gap={8} y={-62} />
    <Node bindNode="offer">
      <Text bind="words" text="" size={25} lineHeight={29} outline={dark} fade={0xffe27a} width={620} height={60} wrap y={34} />
      <Glint x={-300} y={-10} />
      <Button string="" look="yellow" width={480} height={76} y={-186} click="onBuy">
        <Text bind="buyText" text="" size={25} outline={0x7a3605} width={450} height={40} y={2} />
      </Button>
    </Node>
  </Window>
));

/**
 * The claimed rewards are passed as a list, but the missed ones are not, so the view has to find
 * them itself. The second argument describes the player's progress on the tracks.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win2HHYYAwardShow)?.setWinInfo(
    [
      { ID: ItemId.Gold, Counts: 205_000 },
      { ID: ItemId.Lock, Counts: 12 },
      { ID: ItemId.BronzeBullet, Counts: 2 },
    ],
    { CurLevel: 12, GotGls: true },
  );
