/*
 * Counts the catches of players below the multiple `newcomersUntil`, and pays each task once.
 * Deeds fill the counts in `saved`, and the two messages read them at a table, to list the tasks
 * or to claim one. A player who reaches the limit gets all tasks completed, and what is still
 * unclaimed is mailed on entering a room. Claims and mails mark tasks in the same `claimed` list,
 * so a reward can't go both ways.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { newcomersUntil } from '#rules/newcomers';
import { kept, type Someone } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, tryClaim } from '../../give';
import { Refusal } from '../../Refusal';
import type { Seat } from '../../room/seats/Seat';
import { atTable } from '../../room/Tables';
import { table as config } from '../../tables';
import { sendMail } from '../mail/mails';

/** How many fish a player has caught for each task, by its number, and which tasks were claimed. */
const saved = kept('newbieTasks', () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));

followDeeds((who, deed) => {
  const { account } = who;
  const { done } = saved(account);
  // Only the step across the limit counts: from 90 to 100 fills the tasks if the limit is 100, but
  // from 100 to 200 does nothing.
  if (deed.what === 'reach' && deed.goal === 'multiple' && deed.from < newcomersUntil && deed.value >= newcomersUntil) {
    for (const { ID, Total } of config('CfgTaskNewbie')) done[ID] = Total;
  }
  // This runs on every later entry too, but the first one marks the mailed tasks as claimed, so
  // later ones find nothing to send.
  if (deed.what === 'enterRoom' && account.profile.Cannon >= newcomersUntil) mailRest(who);
  if (deed.what !== 'catch' || account.profile.Cannon >= newcomersUntil) return;
  for (const { ID, Type, KindID, Total } of config('CfgTaskNewbie')) {
    // Tasks of type 0 count every catch, the others only their own kind. One catch can therefore
    // advance several tasks, and none goes beyond its total.
    if (Type === 0 || KindID === deed.kind) done[ID] = Math.min(Total, (done[ID] ?? 0) + 1);
  }
});

/** The tasks for new players: what they should catch in their first rooms. */
export default {
  messages: {
    BYTaskInfoReq: atTable(({ seat }) => tell(seat)),
    BYTaskRewardReq: atTable(({ table, seat }, { ID = 0 }) => {
      const { account, chair } = seat;
      const mine = saved(account);
      const task = config('CfgTaskNewbie').find((one) => one.ID === ID);
      if (!task) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
      // It throws if the task is claimed or incomplete, so it must come before the award is given.
      claimOnce(mine.claimed, ID, (mine.done[ID] ?? 0) >= task.Total);
      const [item, Counts] = task.Award;
      const Info = [{ ID: item, Counts }];
      award(account, Info);
      // `Lottery` is read after the award, so it already includes what was just won.
      table.tell('BYTaskRewardReq', { ChairID: chair, Lottery: account.profile.Lottery, Award: { Info } });
    }),
  },
} satisfies Feature;

/** Mails the rewards of complete tasks that weren't claimed. */
function mailRest(who: Someone): void {
  const { done, claimed } = saved(who);
  // `Award` is itself a pair of item and count. Without the brackets around it, `flatMap` would
  // flatten the pair into loose numbers.
  const awards = config('CfgTaskNewbie').flatMap(({ ID, Total, Award }) =>
    tryClaim(claimed, ID, (done[ID] ?? 0) >= Total) ? [] : [Award],
  );
  if (awards.length > 0) sendMail(who, { title: 'mail_newbie', text: 'mail_newbie_text', awards });
}

function tell(seat: Seat): void {
  const { done, claimed } = saved(seat.account);
  // Tasks without a catch have no entry yet, so their `Cnum` is undefined.
  const Info = config('CfgTaskNewbie').map(({ ID }) => ({ ID, Cnum: done[ID], IsGot: Number(claimed.includes(ID)) }));
  seat.send('BYTaskInfoReq', { Info });
}
