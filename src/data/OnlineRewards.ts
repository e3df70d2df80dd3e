import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** The rewards for the time that the player spends in rooms each day. They are numbered by their place in the table. */
export const OnlineRewards = {
  /** Seconds until the next reward. It is 0 in the very second when a reward becomes due, and after the last one. */
  untilNext(online = PlayerRecord.getOnlineTime()): number {
    const next = ConfigTables.find('CfgOnlinereward').find(({ time }) => time >= online);
    return next ? next.time - online : 0;
  },

  isDue(place: number): boolean {
    return PlayerRecord.getOnlineTime() >= (ConfigTables.find('CfgOnlinereward')[place]?.time ?? Number.POSITIVE_INFINITY);
  },

  /** By how many percent a cannon multiple raises the rewards, and the next multiple that raises them more. */
  bonus(multiple = PlayerRecord.Cannon()): { add: number; next?: { multiple: number; rewardadd: number } } {
    const steps = ConfigTables.find('CfgOnlinereward1');
    const place = steps.findLastIndex((step) => step.multiple <= multiple);
    return { add: steps[place]?.rewardadd ?? 0, next: steps[place + 1] };
  },
};
