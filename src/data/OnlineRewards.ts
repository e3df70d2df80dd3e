import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** What the player has earned by the time spent in rooms today. Rewards are known by their place in the table. */
export const OnlineRewards = {
  /** Seconds until the next one; 0 when one falls due in this second, and after the last. */
  untilNext(online = PlayerRecord.getOnlineTime()): number {
    const next = ConfigTables.find('CfgOnlinereward').find(({ time }) => time >= online);
    return next ? next.time - online : 0;
  },

  isDue(place: number): boolean {
    return PlayerRecord.getOnlineTime() >= (ConfigTables.find('CfgOnlinereward')[place]?.time ?? Number.POSITIVE_INFINITY);
  },

  /** Per cent that a multiple adds, and the next one that adds more. */
  bonus(multiple = PlayerRecord.Cannon()): { add: number; next?: { multiple: number; rewardadd: number } } {
    const steps = ConfigTables.find('CfgOnlinereward1');
    const place = steps.findLastIndex((step) => step.multiple <= multiple);
    return { add: steps[place]?.rewardadd ?? 0, next: steps[place + 1] };
  },
};
