/*
 * Lists tasks under five tabs, below the head that it shares with the season's shop. A change of
 * tab calls onTab, and a claim calls onClaim.
 */
import { UserConfigData } from '#data/UserConfigData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Activity3034 } from '#views/activities/season/Activity3034';
import seasonHead from './seasonHead';

const tabs = ['game_243', 'game_244', 'game_245', 'game_246', 'game_247'] as const;

/** The day's tasks of the season's event. */
export default prefab(Activity3034, ({ Page, Use, Pages, Claims, Help }) => (
  <Page theme="festival">
    <Use prefab={seasonHead} bind="head" y={200} />
    <Help scale={0.8} x={336} y={152} click="onTipBtnClicked" />
    <Pages panel={false} tabs={tabs.map((text) => ({ text }))} change="onTab" tabWidth={136} width={738} height={324} y={-102} />
    <Claims bind="list" greys claim="onClaim" awards={1} width={722} height={324} gap={6} y={-102} />
  </Page>
));

/**
 * The shop's sample in activity3035 sets the same CurrencyActivityRes with summer names, so each
 * page needs its own sample run before it is shown.
 */
export const sample = () =>
  UserConfigData.setTotalController({
    CurrencyActivityRes: [4, 4, 10226, 10335, 'carnival_spring_token', 'carnival_spring_about', 'carnival_spring'],
  });

export const answers: Answers = {
  // The ids run from 1201 to 1266. The first task has state 3, the second 1 and the rest 2, all
  // with a progress of 40.
  SummerTaskInfoResp: () => ({
    TaskInfos: Array.from({ length: 66 }, (_, i) => ({ TaskID: 1201 + i, TaskProgress: 40, TaskState: i === 1 ? 1 : i === 0 ? 3 : 2 })),
  }),
};
