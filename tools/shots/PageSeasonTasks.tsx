/*
 * Builds a page with a season's head, five tabs and a list of tasks, and exports it wrapped by
 * `centreWindow`. `sample` turns the `tasks` table into claims and hands them to the list.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';
import { SeasonHead } from './pages/season';

/**
 * Five tabs of 137 take 685 of the 738 that Pages has.
 */
const tabs = ['game_243', 'game_244', 'game_245', 'game_246', 'game_247'] as const;

/** A season's tasks on five pages, under its head. */
const page = prefab(Shown, ({ Page, Pages, Claims }) => (
  <Page theme="festival">
    <SeasonHead season={1} y={194} />
    <Pages panel={false} change="tapped" tabs={tabs.map((text) => ({ text }))} tabWidth={137} width={738} height={330} y={-96} />
    <Claims claim="tapped" go="tapped" awards={1} width={718} height={328} y={-97} />
  </Page>
));

export default centreWindow(page, 'activity_3034');

/**
 * Text, have, need and state. The state is written out because the numbers can't tell it: 3 of 3
 * is still to claim, while 98 of 98 is done.
 */
const tasks = [
  ['Cfgzqsy1001', 3, 3, 'claim'],
  ['Cfgzqsy1003', 460, 1000, 'go'],
  ['Cfgzqsy1004', 12, 50, 'go'],
  ['Cfgzqsy1006', 98, 98, 'done'],
] as const;

/**
 * `params` repeats have and need for the text. The award grows with the index: 20, 40, 60, then 80
 * of item 5.
 */
export const sample = (root: Node) => {
  root
    .getComponentInChildren(Rows)
    ?.fill(
      tasks.map(([text, have, need, state], i): Claim => ({ text, params: [have, need], have, need, state, awards: [5, 20 * (i + 1)] })),
    );
};
