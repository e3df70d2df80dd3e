import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import type { InvitationRow } from '#rules/Tables';
import { type Account, kept } from '../../accounts/Account';
import { addDays } from '../../days';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { claimOnce, payOut, taskState } from '../../give';
import {
  advance,
  catches,
  finishesTasks,
  fires,
  hasMultiple,
  hasVip,
  isBoss,
  isPrecious,
  type Measure,
  signsIn,
  uses,
} from '../../measures';
import { type Player, playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';

/** For how many days somebody counts as a new player, can do these tasks, and can name who has invited them. */
const DAYS = 30;

const catchesKind = (kind: number) => catches((fish) => fish.kind === kind);

const measures: Readonly<Record<InvitationRow['counts'], Measure>> = {
  nothing: (_account, before) => before,
  fish: catches(),
  bonus: catches(isPrecious),
  bosses: catches(isBoss),
  swordfish: catchesKind(22),
  shark: catchesKind(34),
  ray: catchesKind(35),
  crocodile: catchesKind(36),
  dragonfish: catchesKind(GreatFish.GoldenDragonfish),
  star: catchesKind(GreatFish.RockStar),
  phoenix: catchesKind(GreatFish.IcePhoenix),
  shots: fires,
  multiple: hasMultiple,
  vip: hasVip,
  lock: uses(ItemId.Lock),
  freeze: uses(ItemId.Freeze),
  rage: uses(ItemId.Rage),
  bomb: uses(ItemId.NuclearBomb),
  sign: signsIn,
  tasks: finishesTasks,
};

/** The rows of that type in `CfgInvitationTask`. */
export const rowsOf = (type: number): InvitationRow[] => table('CfgInvitationTask').filter((row) => row.Type === type);
const islands = 4;

/** Counts a deed for all rows of a type, and returns those that are complete now but weren't before. */
export function grow(done: Record<number, number>, type: number, account: Account, deed?: Deed): InvitationRow[] {
  return rowsOf(type).filter(({ ID, Value, counts }) => advance(done, ID, Value, (before) => measures[counts](account, before, deed)));
}

/** When somebody stops being a new player, in milliseconds on the server's clock. */
export const growsUntil = (account: Account): number => addDays(account.created, DAYS);

/** What was counted for each island by its number, and the claimed islands. */
const progress = kept('growth', () => ({ done: {} as Record<number, number>, claimed: [] as number[] }));
/** The `OpType` of this feature in a message that many features share. */
const growth = 12;

followDeeds(({ account, clock }, deed) => {
  if (clock.now() >= growsUntil(account)) return;
  const player = grow(progress(account).done, islands, account, deed).length > 0 && playerOf(account);
  if (player) player.send('PlusInfoReq', stateOf(player));
});

/** Tasks for a player's first month, one island after the other. What was completed in that time can still be claimed later. */
export default {
  messages: {
    PlusInfoReq(player, { OpType }) {
      if (OpType !== growth) throw new Refusal(ErrorCodeType.Plus_No_Open);
      return stateOf(player);
    },
    PlusTaskAwardResp(player, { OpID }) {
      const { done, claimed } = progress(player);
      const row = rowsOf(islands).find(({ ID }) => ID === OpID);
      if (!row) throw new Refusal(ErrorCodeType.Retry);
      claimOnce(claimed, row.ID, (done[row.ID] ?? 0) >= row.Value);
      return payOut(player, row.Award);
    },
  },
} satisfies Feature;

function stateOf({ account, clock }: Player): Draft<ResponseOf<'PlusInfoReq'>> {
  const mine = progress(account);
  const isDone = ({ ID, Value }: InvitationRow) => (mine.done[ID] ?? 0) >= Value;
  const stillGrows = clock.now() < growsUntil(account);
  if (stillGrows) grow(mine.done, islands, account);
  // After that month the others can't be completed any more.
  const shown = rowsOf(islands).filter((row) => stillGrows || isDone(row));
  const ShareTaskData = shown.map((row) => ({ TaskID: row.ID, TaskState: taskState(mine.claimed.includes(row.ID), isDone(row)) }));
  return { OpType: growth, ShareTaskData };
}
