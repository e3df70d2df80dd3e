import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2HHYYAwardShow } from '#views/moon/Win2HHYYAwardShow';

/** What the other track of the special ceremony would have brought. */
export default prefab(Win2HHYYAwardShow, ({ Window, Text, Frame, Items, Button, Picture, Glint }) => (
  <Window theme="festival" title="game_1195" width={700} height={500}>
    <Picture src="res/ui/festival/moon" scale={0.6} x={250} y={214} depth={-1} />
    <Text bind="words" text="" size={25} lineHeight={29} outline={dark} fade={0xffe27a} width={600} height={64} wrap y={136} />
    <Frame look="panel" width={632} height={210} y={0} />
    <Items bind="missed" columns={4} size={84} gap={14} />
    <Glint x={-270} y={70} />
    <Button string="" look="yellow" width={480} height={76} y={-164} click="onBuy">
      <Text bind="buyText" text="" size={25} outline={0x7a3605} width={450} height={40} y={2} />
    </Button>
  </Window>
));

export const sample = (root: Node) =>
  root.getComponent(Win2HHYYAwardShow)?.setWinInfo({ GotGls: true, GotSuper: false, GotCommonLevel: 12, GotSuperLevel: 0 } as never);
