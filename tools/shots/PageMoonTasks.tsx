/*
 * Puts a list of tasks beside a festival card and wraps the page with moonWindow. The list is
 * empty until sample chooses the first tab and turns the tasks table into rows, in the order of
 * the table.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { MoonCard, moonWindow } from './pages/moon';
import { chooseTab, Shown } from './pages/Shown';

/** A festival's tasks beside its hero. */
const page = prefab(Shown, ({ Page, Picture, Spine, Text, Glint, Claims }) => (
  <Page theme="festival">
    <MoonCard>
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.58} y={-40} />
      <Picture src="res/ui/festival/clouds" scale={0.78} y={-54} />
      <Text text="activity_day_note" size={23} lineHeight={28} outline={0x1a1450} width={164} wrap y={-166} />
      <Glint x={-56} y={216} />
      <Glint x={62} y={150} after={1.6} />
    </MoonCard>
    <Claims claim="tapped" go="tapped" width={524} height={526} x={98} />
  </Page>
));

export default moonWindow(page);

/**
 * Text, progress, goal and state. The state is written by hand and not worked out from the
 * numbers, so 'claim' and 'done' must be kept in step with a full count. Without as const the
 * states would widen and no longer fit Claim.
 */
const tasks = [
  ['Cfgzqsy1001', 3, 3, 'claim'],
  ['Cfgzqsy1003', 460, 1000, 'go'],
  ['Cfgzqsy1004', 12, 50, 'go'],
  ['Cfgzqsy1005', 2500, 9000, 'go'],
  ['Cfgzqsy1002', 0, 30, 'go'],
  ['Cfgzqsy1006', 98, 98, 'done'],
] as const;

export const sample = (root: Node) => {
  chooseTab(root, 0);
  root.getComponentInChildren(Rows)?.fill(
    tasks.map(
      ([text, have, need, state], i): Claim => ({
        text,
        params: [have, need],
        have,
        need,
        state,
        awards: [
          [0, 50_000 * (i + 1)],
          [10774, 10 * (i + 1)],
        ],
      }),
    ),
  );
};
