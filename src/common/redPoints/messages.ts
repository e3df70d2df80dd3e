import { ConfigTables } from '#data/ConfigTables';
import { growthInfo, hasGrown } from '#data/growth';
import { TaskData } from '#data/TaskData';
import { levelGifts } from '#data/vipGifts';
import { observe } from '#network/message/observe';
import { observeTwins } from '#network/message/twins';
import { ReddotModule } from '#proto/ReddotModule';
import { pageIds } from '#rules/activities';
import { hasFundStep } from '#rules/offers/growthFunds';
import type { RedTypeName } from './RedType';

/** The state of the seven-day sign-in: unknown, today's reward can be claimed, or it was claimed. */
export enum QiRi {
  unknown = 0,
  waiting = 1,
  taken = 2,
}

/** Receives what the server's messages tell about red points. */
export interface Heard {
  light(type: RedTypeName, on: boolean, part?: number): void;
  setQiRiType(state: QiRi): void;
  /** Called when the Qixi stages begin. */
  qixiBegins(): void;
  /** Called with the day's offers that were bought already. */
  setBought(ids: readonly number[]): void;
}

const modules: Partial<Record<number, RedTypeName>> = {
  [ReddotModule.M_Mail]: 'mail',
  [ReddotModule.M_Sign]: 'sign',
  [ReddotModule.M_Village]: 'yucun',
  [ReddotModule.M_WeekSign]: 'qiri',
};
const [dayTasks, weekTasks] = [1, 2];
const upgradeGifts = 1;
/** The part of the type "redPack" that stands for a newcomer's own growth. */
const ownGrowth = 1;
/** The parts of the first week: days with quests to claim, boxes, and lucky days. */
const firstWeek = [10, 20, 30].flatMap((part) => [1, 2, 3, 4, 5, 6, 7].map((day) => part + day));
const tiger = 105;
const unicorn = 107;
const festivals: Readonly<Record<number, RedTypeName>> = { 3065: 'carnival', 3071: 'moon' };

/**
 * Observes all messages that switch red points. Most of them first switch off everything they can light, and then light what they name. For
 * most activities, a point stays as it is until a message names its activity.
 */
export function followRedPoints(heard: Heard): void {
  const light = heard.light.bind(heard);
  const clear = (type: RedTypeName, parts: readonly number[]) => {
    for (const part of parts) light(type, false, part);
  };

  observe(heard, 'ReddotPush', (reply) => {
    // The mail window posts this notification without a body.
    if (!reply?.Key) return;
    heard.setQiRiType(QiRi.unknown);
    for (const type of Object.values(modules)) if (type) light(type, false);
    for (const key of reply.Key) {
      const [module = 0, state] = key.split('_').map((part) => Number.parseInt(part, 10));
      const type = modules[module];
      if (type) light(type, state === 0);
      if (type === 'qiri') heard.setQiRiType(state === 0 ? QiRi.waiting : QiRi.taken);
    }
  });

  // The player may have closed the windows of these two rewards by now.
  observe(heard, 'SignInResp', ({ Award }) => {
    if (Award) light('sign', false);
  });
  observe(heard, 'WeekSignAwardX', ({ Counts = 0, Award }) => {
    if (!Award) return;
    light('qiri', false);
    heard.setQiRiType(Counts >= ConfigTables.find('CfgSvnDayReward').length ? QiRi.unknown : QiRi.taken);
  });

  observe(heard, 'TaskInfo', (reply) => light('task', TaskData.hasRewards(TaskData.day(reply)), dayTasks));
  observe(heard, 'WeekTaskInfoResp', (reply) => light('task', TaskData.hasRewards(TaskData.week(reply)), weekTasks));
  observe(heard, 'PlusInfoReq', ({ OpType, ShareTaskData }) => {
    if (OpType === growthInfo) light('redPack', hasGrown(ShareTaskData), ownGrowth);
  });
  observeTwins(heard, 'GrowthfundInfoResp', (reply) => light('growthFund', hasFundStep(reply)));
  observe(heard, 'VipGiftRecordResp', ({ Record }) => {
    const waits = levelGifts(Record).some(({ state }) => state === 'claim');
    light('vipPower', waits, upgradeGifts);
  });

  observe(heard, 'ActivityRedDotResp', ({ ActivityState = [] }) => {
    clear('hzjActive', [101, 102, 103, 104]);
    light('xsdzz', false);
    light('qlsf', false, unicorn);
    for (const { ID = 0, State } of ActivityState) {
      if (ID === tiger) light('xsdzz', State === 1);
      else if (pageIds.includes(ID)) light('active', State === 1, ID);
      else if (festivals[ID]) light(festivals[ID], State === 1);
      else light(ID === unicorn ? 'qlsf' : 'hzjActive', State === 1, ID);
    }
  });

  observe(heard, 'XinShouRedDotResp', ({ Info = [] }) => {
    clear('newPlayerActive', firstWeek);
    for (const { ActivityID = 0, Days = [] } of Info) {
      for (const day of Days) light('newPlayerActive', true, 10 * ActivityID + day);
    }
  });

  observe(heard, 'ZhanLingRedDotResp', ({ WhatWeek = [], CommonLevel, SuperLevel, CntAward, IntegralAward, Shop }) => {
    clear('sjZL', [1, 2, 3, 4, 5, 6, 7, 8]);
    for (const week of WhatWeek) light('sjZL', true, week);
    light('sjZL', Boolean(CommonLevel || SuperLevel), 11);
    light('sjZL', Boolean(CntAward || IntegralAward), 13);
    light('sjZL', Boolean(Shop), 15);
  });

  observe(heard, 'SCQiXiChuangGuanRed', ({ ShowRed, Level = 0, ShowCG }) => {
    if (ShowRed) light('qixicg', true, Level);
    if (ShowCG) heard.qixiBegins();
  });

  observe(heard, 'DailyRecharge', ({ ID }) => heard.setBought(ID ?? []));
}
