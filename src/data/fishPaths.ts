import { stage } from '#engine/Stage';
import { type ControlPoint, pathScale } from '#rules/sea/curves';
import type { Tables } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { chkIsMirror } from './room/viewChairs';

// Rows of the tables of paths as copies, for callers outside. Fish find their ways by `Ways`.

/** The way of a fish on the player's screen. */
export function getPathCfg(id: number): ControlPoint[] | null {
  const row = ConfigTables.find('CfgFishPath').find(({ ID }) => ID === id);
  return row ? getPathForSpecialPath(row.path) : null;
}

/** A formation's way, as it stands in the table. */
export function getFishArrayPathCfg(id: number): ControlPoint[] | null {
  const row = ConfigTables.find('CfgFishArrayPath').find(({ ID }) => ID === id);
  return row ? structuredClone(row.path) : null;
}

/** A way of several legs on the player's screen. */
export function getComposePath(id: number): Tables['CfgComposePath'][number] | null {
  const row = ConfigTables.find('CfgComposePath').find(({ ID }) => ID === id);
  return row ? { ...row, path: row.path.map((leg) => ({ ...leg, path: getPathForSpecialPath(leg.path) })) } : null;
}

/** From a path's space to the screen, which players across the table see turned. */
export function getPathForSpecialPath(points: readonly ControlPoint[], mirror = false): ControlPoint[] {
  const turned = mirror || chkIsMirror();
  return points.map(({ X, Y }) => {
    const [x, y] = [pathScale * X, pathScale * Y];
    return turned ? { X: stage.width - x, Y: stage.height - y } : { X: x, Y: y };
  });
}
