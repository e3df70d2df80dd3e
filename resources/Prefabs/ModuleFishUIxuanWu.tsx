import { wholePanelFits } from '#common/forms/TopPanel';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { NeedsWidth } from '#prefab/kit/NeedsWidth';
import { part } from '#prefab/Spec';
import { stands } from '#rules/sea/stages';
import { iconSize, iconX, ModuleFishUIxuanWu } from '#views/fishing/bosses/ModuleFishUIxuanWu';
import { guards } from '#views/fishing/bosses/worldBossKinds';
import { bossPanel } from './room/bossPanel';

const panel = bossPanel('tortoise');
const kinds = [...guards.keys()];
const places = kinds.map((kind) => stands[kind] ?? [0, 0]);

/** The black tortoise's panel, and the constellation on which its guards stand. */
export default prefab(ModuleFishUIxuanWu, ({ Edge, Fill, Node, Picture, Use }) => (
  <Node>
    <Node bindNode="starNode" active={false}>
      {places.slice(1).map(([x, y], i) => {
        const [fromX, fromY] = places[i] ?? [0, 0];
        const angle = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI;
        const length = Math.hypot(x - fromX, y - fromY);
        return (
          <Node bindNodes="lines" x={(x + fromX) / 2} y={(y + fromY) / 2} angle={angle}>
            <Fill width={length} height={9} color={0x5ab8ff} opacity={90} />
            <Fill width={length} height={3} color={0xd8f4ff} opacity={230} />
          </Node>
        );
      })}
      {places.map(([x, y]) => (
        <Node bindNodes="stars" x={x} y={y}>
          <Picture src="res/ui/page/light" blend="add" color={0x8ad0ff} scale={0.9} parts={[breathes(0.12, 2.2)]} />
        </Node>
      ))}
    </Node>
    <Edge top={0} centerX={0}>
      <Use prefab={panel} bind="panel" />
      {/* Narrow screens have no room for these icons. On such screens, players see the same from the stars in the sea. */}
      <Node parts={[part(NeedsWidth, { width: wholePanelFits })]}>
        <Node x={45} y={-61}>
          <Node bindNode="iconsNode" active={false}>
            {kinds.map((kind, i) => (
              <Picture bindAll="icons" src={`res/img/xuanWu/${guards.get(kind)?.picture}`} scale={iconSize} x={iconX(i)} />
            ))}
          </Node>
        </Node>
      </Node>
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIxuanWu);
  // In its first frame, the panel finds no boss in the sea and hides itself, so this example shows it one frame later.
  layer?.scheduleOnce(() => {
    layer.panel.showNode();
    layer.panel.countTo('game_1354');
    layer.starNode.active = layer.iconsNode.active = true;
  });
};
