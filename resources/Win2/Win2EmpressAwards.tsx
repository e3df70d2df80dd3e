/*
 * Shows a ribbon with a name above a grid of rewards, whose cells come from the shared
 * empressAward row. Four cells of 148, three gaps of 10 and a padding of 12 on both sides make
 * 646, which just fits the width of 648.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win2EmpressAwards } from '#views/fishing/empress/Win2EmpressAwards';
import { empressAward } from '../Prefabs/room/empressAward';

/** All rewards that one stage of the empress's challenge can bring. */
export default prefab(Win2EmpressAwards, ({ Frame, Ribbon, Rows, Window }) => (
  <Window theme="treasure" title="art_138" width={720} height={560}>
    <Ribbon bind="who" text="" size={26} width={330} height={58} y={186} />
    <Frame look="panel" width={656} height={414} y={-52} />
    <Rows bind="awards" row={empressAward(148)} columns={4} gap={10} padding={12} width={648} height={406} y={-52} />
  </Window>
));

export const sample = (root: Node) => root.getComponent(Win2EmpressAwards)?.setWinInfo(3);
