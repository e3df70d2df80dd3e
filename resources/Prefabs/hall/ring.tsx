/*
 * Lays out four room gates for ModuleRingMenu and pairs each with a tap area. Rooms are built from
 * levels 1 to 4, but a tap reports the index as a string, so the gate of level 3 sends '2'.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ModuleRingMenu } from '#views/lobby/ModuleRingMenu';
import { sample as players, room } from './preItemInfoHallRoom';

/** The gates of the four usual rooms, on a ring that players can turn. */
export default prefab(ModuleRingMenu, ({ Node, Use, TapArea, Text }) => (
  <Node width={820} height={420}>
    <Node bindNode="menu">
      {[1, 2, 3, 4].map((level, i) => (
        <Node bindNodes="places">
          <Node scale={1.4}>
            <Use prefab={room(level)} bindAll="rooms" />
          </Node>
          <TapArea bindNodes="shields" width={264} height={440} click={['onSideTapped', `${i}`]} />
        </Node>
      ))}
    </Node>
    <Text bind="contest" string="" size={22} outline={dark} x={-290} y={176} width={204} wrap height={56} />
  </Node>
));

/**
 * The ring has no sample data of its own and hands its root to the gates' sample.
 */
export const sample = (root: EngineNode) => players(root);
