import { ErrorCodeType } from '#proto/ErrorCodeType';
import { kept } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce } from '../../give';
import { Refusal } from '../../Refusal';
import type { Seat } from '../../room/seats/Seat';
import { atTable } from '../../room/Tables';
import { table as config } from '../../tables';

/** Players who have come that far are no newcomers. */
const UNTIL_CANNON = 100;
/** The pack that completes all of them. */
const FIRST_CHARGE = 3000;

/** How many a player has caught for each task, by its number, and what has been claimed. */
const saved = kept('newbieTasks', () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));

followDeeds(({ account }, deed) => {
  if (deed.what === 'buy' && deed.goods === FIRST_CHARGE) {
    const { done } = saved(account);
    for (const { ID, Total } of config('CfgTaskNewbie')) done[ID] = Total;
  }
  if (deed.what !== 'catch' || account.profile.Cannon >= UNTIL_CANNON) return;
  const { done } = saved(account);
  for (const { ID, Type, KindID, Total } of config('CfgTaskNewbie')) {
    if (Type === 0 || KindID === deed.kind) done[ID] = Math.min(Total, (done[ID] ?? 0) + 1);
  }
});

/** What newcomers are to catch in their first rooms. */
export default {
  messages: {
    BYTaskInfoReq: atTable(({ seat }) => tell(seat)),
    BYTaskRewardReq: atTable(({ table, seat }, { ID = 0 }) => {
      const { account, chair } = seat;
      const mine = saved(account);
      const task = config('CfgTaskNewbie').find((one) => one.ID === ID);
      if (!task) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
      claimOnce(mine.claimed, ID, (mine.done[ID] ?? 0) >= task.Total);
      const [item, Counts] = task.Award;
      const Info = [{ ID: item, Counts }];
      award(account, Info);
      table.tell('BYTaskRewardReq', { ChairID: chair, Lottery: account.profile.Lottery, Award: { Info } });
    }),
  },
} satisfies Feature;

function tell(seat: Seat): void {
  const { done, claimed } = saved(seat.account);
  const Info = config('CfgTaskNewbie').map(({ ID }) => ({ ID, Cnum: done[ID], IsGot: Number(claimed.includes(ID)) }));
  seat.send('BYTaskInfoReq', { Info });
}
