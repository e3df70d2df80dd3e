import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ReddotModule } from '#proto/ReddotModule';
import { isSevenDayMet } from '#rules/welfare/sevenDays';
import { kept } from '../../accounts/Account';
import { registrationDay } from '../../accounts/registrationDay';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { type Player, playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { redPoint } from '../../redPoints';
import { table } from '../../tables';

/** How many rewards were claimed, and on which day after the registration the last one was. There is none on the first day. */
const saved = kept('sevenDays', () => ({ claims: 0, lastDay: 1 }));
const [waits, later] = [0, 1];

followDeeds(({ account }, { what }) => {
  const player = what === 'reach' || what === 'buy' ? playerOf(account) : undefined;
  if (player) light(player);
});

/** Seven rewards for a player's first days. Each has a condition, and only one can be claimed a day. */
export default {
  cameToday: light,
  messages: {
    WeekSignInfo(player) {
      light(player);
      return { Counts: saved(player).claims, IsSigned: !isNewDay(player) && today(player) > 1 };
    },
    WeekSignAwardX(player) {
      const mine = saved(player);
      const row = next(player);
      if (!row || !isNewDay(player)) throw new Refusal(ErrorCodeType.Already_Signed);
      if (!isSevenDayMet(row, player.account.profile)) throw new Refusal(ErrorCodeType.Retry);
      mine.claims += 1;
      mine.lastDay = today(player);
      light(player);
      return { Counts: mine.claims, Award: give(player, row.Quantity) };
    },
  },
} satisfies Feature;

const today = ({ account, clock }: Player) => registrationDay(account, clock.now());
const isNewDay = (player: Player) => today(player) > saved(player).lastDay;
const next = (player: Player) => table('CfgSvnDayReward')[saved(player).claims];

function light(player: Player): void {
  const row = next(player);
  const canClaim = row !== undefined && isNewDay(player) && isSevenDayMet(row, player.account.profile);
  redPoint(player, ReddotModule.M_WeekSign, row !== undefined, canClaim ? waits : later);
}
