/*
 * Builds one challenge page for two different views. challengePage takes the view class and casts
 * it to SeasonWeeks, so bindings and handlers are checked against that class alone; the other view
 * needs the same names, such as tabs, whole, list, bonus, onClaim and onGetAllBtnClicked. sample
 * fills the static season data, and answers gives the matching replies. Both use the same info
 * object, so the stored season and the level reply agree.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import type { ConcreteComponent } from '#engine/Component';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { SeasonWeeks } from '#views/season/SeasonWeeks';
import type { SeasonWhole } from '#views/season/SeasonWhole';

/** Challenges in groups. The reward for a whole group is shown above it. */
export const challengePage = <Script extends SeasonWeeks | SeasonWhole>(script: ConcreteComponent<Script>) =>
  prefab(script as ConcreteComponent<SeasonWeeks>, ({ Page, Pages, Claims, Text, Button, Caption }) => (
    <Page theme="vip">
      <Pages bind="tabs" side panel={false} change="onTopTogChecked" tabWidth={176} tabHeight={62} width={640} height={410} x={94} y={38} />
      <Claims bind="whole" awards={1} width={632} height={104} gap={0} padding={4} x={98} y={190} claim="onClaim" />
      <Claims bind="list" awards={1} width={632} height={296} gap={4} padding={4} x={98} y={-14} claim="onClaim" />
      <Text bind="bonus" text="" size={22} lineHeight={24} color={soft} outline={dark} width={230} height={54} wrap x={-302} y={-208} />
      <Button text="game_481" width={240} height={62} size={28} x={-40} y={-210} click="onGetAllBtnClicked" />
      <Button string="" look="yellow" width={330} height={62} x={254} y={-210} click="onBuyBtnClicked">
        <Caption bind="buyLab" look="yellow" text="game_1291" size={27} width={300} height={40} />
      </Button>
    </Page>
  ));

export default challengePage(SeasonWeeks);

/**
 * The position gives the TaskID, counted from 1, and the state is also the index into the rates.
 * State 0 gives a rate of 18, while 1 and 2 give 100, so group(2, 0) makes task 1 with rate 100
 * and task 2 with rate 18. States above 2 would leave the rate undefined.
 */
const group = (...states: number[]) => states.map((TaskState, i) => ({ TaskID: i + 1, TaskRate: [18, 100, 100][TaskState], TaskState }));

const info = { CurSeason: 6, CurLevel: 12, CurExp: 64, CurWeek: 1, SeasonStartTime: '2026-06-01', SeasonEndTime: '2026-07-12' };

/**
 * Writes to static fields, so the values stay in place for every other user of SaiJiInfoDate until
 * something replaces them.
 */
export const sample = () => {
  // Keep this equal to CurSeason in info.
  SaiJiInfoDate.curSaiJi = 6;
  SaiJiInfoDate.saiJiInfo = info;
};

export const answers: Answers = {
  ZhanLingSeasonLevelInfoResp: () => info,
  // The first week has ten tasks, and its WeekRate of 3 matches the three whose state is not 0.
  // Five weeks with empty task lists follow, which makes six entries in all.
  ZhanLingWeekTaskInfoResp: () => ({
    WeekInfo: [
      { WeekRate: 3, WeekState: 0, TaskInfo: group(2, 0, 2, 1, 0, 0, 0, 0, 0, 0) },
      ...Array.from({ length: 5 }, () => ({ TaskInfo: [] })),
    ],
  }),
  ZhanLingSeasonCsTaskInfoResp: () => ({ SeasonRate: 4, SeasonState: 0, TaskInfo: [] }),
  ZhanLingSeasonHyTaskInfoResp: () => ({ SeasonRate: 0, SeasonState: 0, TaskInfo: [] }),
};
