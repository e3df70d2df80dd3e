/*
 * Draws a day's quests under a row of days and a track of point boxes. The layout holds neither
 * the quests nor the awards: `sample` starts the clock and fills the track and the list after the
 * build.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import type { Claim } from '#common/forms/ClaimRow';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown, startClocks } from './pages/Shown';
import { Days, dark, weekWindow } from './pages/week';

/** The day's quests: each brings points, too, and these open boxes. */
const page = prefab(Shown, ({ Page, Frame, Text, TimeLeft, Boxes, Claims, Picture }) => (
  <Page theme="vip">
    <Days today={3} click="tapped" y={208} />
    <Frame look="own" width={246} height={122} x={-324} y={114} />
    <Picture src="res/ui/page/new" scale={1.7} x={-398} y={132} />
    <Text text="game_1103" size={22} outline={dark} width={148} height={28} x={-284} y={152} />
    <Text string="360" size={36} outline={dark} fade={0xffd23e} width={148} height={44} x={-284} y={122} />
    <TimeLeft width={220} x={-324} y={78} />
    <Boxes prizes open="tapped" width={640} height={122} x={126} y={114} />
    <Claims points awards={1} claim="tapped" go="tapped" width={900} height={280} y={-96} />
  </Page>
));

export default weekWindow(page);

export const sample = (root: Node) => {
  // 4 days, 15 minutes and 30 seconds, given in seconds.
  startClocks(root, 4 * 86_400 + 930);
  // 360 repeats the points written on the page. The boxes at 100 and 300 are reached, the first
  // taken and the second not yet; the other three lie ahead.
  root.getComponentInChildren(BoxTrack)?.fill(360, [
    { at: 100, awards: [0, 300_000], taken: true },
    { at: 300, awards: [1, 100], taken: false },
    { at: 600, awards: [10041, 10], taken: false },
    { at: 1000, awards: [10041, 20], taken: false },
    { at: 2000, awards: [2, 5000], taken: false },
  ]);
  // `state` is given, not derived from the counts, so they must be kept in step: 3 of 3 is
  // `claim`, 500 of 500 is `done`, and the two that fall short are `go`. `satisfies` checks the
  // rows against `Claim` without changing their inferred type.
  root.getComponentInChildren(Rows)?.fill([
    { text: 'CfgNewUserTask1016', have: 3, need: 3, awards: [0, 30_000], points: 20, state: 'claim' },
    { text: 'CfgNewUserTask1017', have: 18, need: 30, awards: [10006, 10], points: 30, state: 'go' },
    { text: 'CfgNewUserTask1018', have: 4, need: 10, awards: [1, 30], points: 50, state: 'go' },
    { text: 'CfgNewUserTask1019', have: 500, need: 500, awards: [10003, 20], points: 50, state: 'done' },
  ] satisfies Claim[]);
};
