/*
 * Lays out the activity window, whose pages call onPage when they change, and gathers the sample
 * answers of three activities together with its own list.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { pageRow } from '#rules/activities';
import { Win1Activity } from '#views/activities/Win1Activity';
import { answers as ladders } from './Activity/activity3010';
import { answers as chest } from './Activity/activity3061';
import { answers as gift } from './Activity/activity6001';

/** The activity centre, with a tab for each activity that is running. */
export default prefab(Win1Activity, ({ Window, Pages }) => (
  <Window theme="festival" title="game_754" width={980}>
    <Pages bind="pages" side free change="onPage" tabWidth={194} tabHeight={59} width={730} height={534} x={102} y={-18} />
  </Window>
));

/**
 * The end is 604,799 seconds after the start, one second short of seven days.
 */
const [StartTime, EndTime] = [1_735_516_800, 1_736_121_599];

/**
 * Later entries win when two sets answer the same request, so the two written here override the
 * imported ones.
 */
export const answers: Answers = {
  ...ladders,
  ...gift,
  ...chest,
  // Sort falls from 9 to 5 in the order of the IDs.
  ActivityList: () => ({
    Info: [6001, 3010, 3022, 3063, 3061].map((ActivityID, i) => ({
      ActivityID,
      ActivityName: pageRow(ActivityID)?.title,
      Sort: 9 - i,
      StartTime,
      EndTime,
    })),
  }),
  ActivityFinish: () => ({}),
};
