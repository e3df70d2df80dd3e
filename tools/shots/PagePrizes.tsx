/*
 * Shows a captioned panel of prizes and fills it through the Rows found under the root: three
 * entries marked great, then eleven plain ones built from a list of ids.
 */
import type { Winnable } from '#common/forms/PrizeCell';
import { Rows } from '#common/forms/Rows';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

/** What can be won, the best first. */
export default prefab(Shown, ({ Window, Frame, Text, Prizes }) => (
  <Window theme="festival" title="game_1417">
    <Text text="game_1061" size={23} outline={0x071a38} width={740} height={32} y={226} />
    <Frame look="panel" width={756} height={488} y={-42} />
    <Prizes texts width={748} height={480} y={-42} />
  </Window>
));

/**
 * Seven days in seconds, 604,800, passed as the third number of an award.
 */
const week = 7 * 86_400;

/**
 * Id 0 comes with 50,000 and each other id in the list with 5. An id without item data leaves its
 * text undefined.
 */
export const sample = (root: Node) =>
  root
    .getComponentInChildren(Rows)
    ?.fill([
      { award: [10228, 1], text: 'CfgConfig101606', great: true },
      { award: [10315, 1], text: 'CfgConfig101606', great: true },
      { award: [10315, 1, week], text: 'CfgConfig101601', great: true },
      ...[20000, 10018, 10017, 10016, 1, 0, 10000, 10001, 10003, 10022, 10041].map(
        (id): Winnable => ({ award: [id, id === 0 ? 50_000 : 5], text: FuncCfg.getItemDataByID(id)?.Name }),
      ),
    ] satisfies Winnable[]);
