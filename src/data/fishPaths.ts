import { stage } from '#engine/Stage';
import { type ControlPoint, pathScale } from '#rules/sea/curves';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { chkIsMirror } from './room/viewChairs';

// Copies of the paths in the tables, for shells and pages outside of this repository. Fish find their paths through `Ways`.

/** The path of a fish on the player's screen. */
export function getPathCfg(id: number): ControlPoint[] | null {
  const row = ConfigTables.find('CfgFishPath').find(({ ID }) => ID === id);
  return row ? getPathForSpecialPath(row.path) : null;
}

/** The path of a formation, exactly as it is in the table. */
export function getFishArrayPathCfg(id: number): ControlPoint[] | null {
  const row = ConfigTables.find('CfgFishArrayPath').find(({ ID }) => ID === id);
  return row ? row.path.map((point) => ({ ...point })) : null;
}

/** A path with several parts on the player's screen. */
export function getComposePath(id: number): Tables['CfgComposePath'][number] | null {
  const row = ConfigTables.find('CfgComposePath').find(({ ID }) => ID === id);
  return row ? { ...row, path: row.path.map((leg) => ({ ...leg, path: getPathForSpecialPath(leg.path) })) } : null;
}

/** Converts a path's points to the screen. For players on the other side of the table they are rotated by half a turn. */
export function getPathForSpecialPath(points: readonly ControlPoint[], mirror = false): ControlPoint[] {
  const turned = mirror || chkIsMirror();
  return points.map(({ X, Y }) => {
    const [x, y] = [pathScale * X, pathScale * Y];
    return turned ? { X: stage.width - x, Y: stage.height - y } : { X: x, Y: y };
  });
}
