/*
 * Describes the ranking tabs as data and hands them to the side pages. The first tab has a page of
 * its own, and the other four share RankPage, which gets its rankings, periods and texts from the
 * tab's entry.
 */
import { prefab } from '#prefab/kit/index';
import { Win1Rank } from '#views/ranks/Win1Rank';

const page = 'Win1/Rank/RankPage';
/**
 * Names for the period texts that several tabs share, so they stay the same everywhere.
 */
const [today, yesterday, week, lastWeek] = ['tip_268', 'tip_269', 'tip_270', 'tip_271'] as const;
const days = [today, yesterday, week, lastWeek];
/**
 * Rankings and periods belong together by position and need equal lengths. In the third tab, 77
 * goes with today and 78 with yesterday. The numbers are not always in rising order, as in 46, 48,
 * 47, 49, so sorting them would mix up the periods.
 */
const tabs = [
  { text: 'tip_266', page: 'Win1/Rank/RankPeak', rules: 'RankDefult' },
  {
    text: 'tip_267',
    page,
    rankings: [3, 4, 5],
    periods: [today, week, 'tip_272'],
    value: 'tip_283',
    rules: 'RankZhenzhu',
    point: 71,
    hasHistory: true,
  },
  { text: 'tip_274', page, rankings: [77, 78, 79, 80], periods: days, value: 'tip_286', rules: 'RankBoss', point: 72 },
  { text: 'tip_275', page, rankings: [46, 48, 47, 49], periods: days, value: 'tip_284', rules: 'RankYuquan', point: 73 },
  {
    text: 'tip_276',
    page,
    rankings: [70, 69, 72, 71],
    periods: ['tip_277', 'tip_278', week, lastWeek],
    value: 'tip_285',
    rules: 'RankHuiyuan',
    point: 74,
  },
] as const;

/** The rankings of the best players. */
export default prefab(Win1Rank, ({ Window, Pages, Node, Light, Picture, Button }) => (
  <Window theme="everyday" title="tip_279" onHelp="onQuestion">
    <Node bindNode="bombs" x={-306} y={-206}>
      <Light width={190} height={150} y={30} color={0xffc85a} />
      <Picture src="res/img/item/item_10018" scale={0.9} y={34} />
      <Button text="game_1399" look="yellow" small size={22} width={170} height={56} y={-44} click="onHuanleZha" />
    </Node>
    <Pages side change="onPage" panel={false} tabWidth={170} tabFoot={100} width={600} height={482} x={89} y={-37} tabs={tabs} />
  </Window>
));

export { answers } from './Rank/RankPeak';
