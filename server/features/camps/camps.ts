/*
 * Runs a battle between two camps: players join one, give it points, steal with swords and claim
 * awards. What a player has done is kept in two records, battle for the whole event and aid for
 * the current day, which the messages, claims and mails all read and change. The window's state is
 * built by tell, and claims are checked against that same state, so a claim can't succeed for
 * something shown as closed. The last state told is also kept as a promise that sets the terms for
 * joining and for the next aid. At midnight, places are paid by mail, and awards left unclaimed
 * are handed to the leftovers.
 */
import type { AnswerOf } from '#proto/answers';
import { AID_STEP, aidSteps, blue, campAwards, dailyAid, decided, LEAST_AID, red, running, TAMING } from '#rules/camps';
import { ItemId } from '#rules/ItemId';
import type { Account, Someone } from '../../accounts/Account';
import { held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { addDays, midnight } from '../../days';
import type { Feature } from '../../Feature';
import { claimable, claimState, type Gift, payOut, tellDuration, together, tryClaim } from '../../give';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { happenings, type Standing } from '../../room/robots/rivals';
import type { World } from '../../World';
import { ownPart } from '../activities/festivalParts';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { mailAwards } from '../mail/mails';
import { daysOver } from '../ranks/daysOver';
import { aid, awardOf, battle, type Camp, give, helpers, note, other, prizeOf, ranked, ratioOf, rowOf, stageOf, totalOf } from './battle';

/** The kinds of claims: for everything that was given, and for what was given today. */
const [whole, daily] = [1051, 1052];
/** Players who join the camp that is behind get this. */
const joining: readonly Gift[] = [[ItemId.Diamonds, 10]];
/** How many points bring a draw, and what a draw may win. */
const DRAW = 50;
/**
 * The weights add up to 100, so they read as percentages: half of the draws win nothing, and one
 * in twenty wins diamonds.
 */
const draws: readonly { often: number; won?: Gift }[] = [
  { often: 50 },
  { often: 25, won: [ItemId.Gold, 30_000] },
  { often: 12, won: [ItemId.Lock, 2] },
  { often: 8, won: [ItemId.SpiritSword, 1] },
  { often: 5, won: [ItemId.Diamonds, 5] },
];
/** How many points a sword steals from the other camp. */
const STEALS: [number, number] = [20, 60];
/** The beasts of the red and of the blue camp. */
const beasts = { [red]: 4, [blue]: 3 };
/** How many entries of the log are listed, and the milliseconds between two entries of robots. */
const [toldEntries, APART] = [30, 7 * 60_000];

ownPart(TAMING, {
  info(player) {
    const told = tell(player);
    // Has to be the very state that is returned, because joining and giving points later look up
    // the bonus camp and the ratios here.
    promised.set(player, told);
    return told;
  },
  award: claim,
  kinds: [whole, daily],
});

// Points are lost at midnight, so players who haven't joined a camp yet are reminded, too.
waitsIn('taming', (player) => {
  const { camp, hasAward } = battle(player);
  // After the battle closes, points no longer matter, and the dot stands for a camp award that is
  // still unclaimed.
  return (isOpen(player) ? aid(player).points >= LEAST_AID : camp && hasAward) ? [TAMING] : [];
});

mailsLeftovers('taming', (player, world) => {
  const mine = battle(player);
  if (!mine.camp) return [];
  // A truthy answer from tryClaim means that the step isn't due, so it adds nothing. Steps are
  // numbered from 1, as in the window.
  const steps = aidSteps.flatMap(({ at, awards }, i) => (tryClaim(mine.claimed, i + 1, mine.given >= at) ? [] : awards));
  const award = mine.hasAward ? awardOf(world, mine.camp) : [];
  // Cleared once the award has been worked out, so that neither a later claim nor another run pays
  // it again.
  mine.hasAward = false;
  return [...steps, ...award];
});
mailsLeftovers(
  'taming',
  (player) => {
    const mine = aid(player);
    if (mine.claimed || mine.given < dailyAid.at) return [];
    // This is the same flag that a claim in the window sets, so the daily award is either claimed
    // or mailed, not both.
    mine.claimed = true;
    return dailyAid.awards;
  },
  'day',
);

/** What each player was told last about the camps. It is kept as promised, even if others have given points since. */
const promised = new WeakMap<Player, ReturnType<typeof tell>>();
/** The midnight up to which places were paid. */
const paidUpTo = new WeakMap<World, number>();

/** Two camps, each of which raises a beast. Players join one of them, give it points and steal some from the other. */
export default {
  messages: {
    DDSnowmanChooseCampReq(player, { ChooseCampID = 0 }) {
      const mine = battle(player);
      // A camp can't be changed once chosen. The default of 0 is refused as well, since it is
      // neither red nor blue.
      if (!isOpen(player) || mine.camp || (ChooseCampID !== red && ChooseCampID !== blue)) return { ResCode: 'failed' };
      // The bonus goes to the camp that the player was told is behind. If nothing was told, the
      // totals of this moment decide. The promise stays in place, because its ratios are still
      // needed for the first aid.
      const won = ChooseCampID === (promised.get(player)?.AwardCampID ?? behind(player)) ? joining : [];
      mine.camp = ChooseCampID;
      return { ResCode: 'done', CampID: ChooseCampID, ...payOut(player, won) };
    },
    DDSnowmanInputScoreReq(player, { Score = 0 }) {
      const { camp } = battle(player);
      // Fractions are refused along with amounts below the least aid or above the player's own
      // points.
      const isPossible = Number.isInteger(Score) && Score >= LEAST_AID && Score <= aid(player).points;
      if (!isOpen(player) || !isCamp(camp) || !isPossible) return { ResCode: 'tooFewPoints' };
      const told = promised.get(player);
      const ratio = camp === red ? told?.RedCampInputRatio : told?.BlueCampInputRatio;
      // The ratio is missing if the player hasn't asked for the state since the last aid, or if no
      // battle was on when they did. Then the current one counts.
      give(player, Score, ratio ?? ratioOf(player.world, camp));
      // For the next time the window asks again.
      promised.delete(player);
      // One draw for each full 50 points: 200 points bring four draws, 130 bring two, and the
      // remaining 30 bring none. A draw without a prize becomes an empty list, which the next line
      // drops.
      const won = Array.from({ length: Math.floor(Score / DRAW) }, () => player.dice.weigh(draws, ({ often }) => often)?.won ?? []);
      const awards = together(won.filter((one): one is Gift => one.length > 0));
      return { ResCode: 'done', ...payOut(player, awards) };
    },
    DDSnowmanQueryStealResp: (player) => ({ ResCode: refusal(player), CanStealScore: STEALS }),
    DDSnowmanStealResp(player) {
      const ResCode = refusal(player);
      if (ResCode !== 'done') return { ResCode };
      // The result needn't be checked, because refusal has just made sure that a sword is there.
      spend(player.account, { ID: ItemId.SpiritSword, Counts: 1 });
      const mine = battle(player);
      const StealScore = Math.floor(player.dice.between(STEALS));
      mine.stolen += StealScore;
      // Stolen points become the thief's own points to give. They count as aid for the thief's
      // camp only when they are given with DDSnowmanInputScoreReq.
      aid(player).points += StealScore;
      const StealCamp = other(mine.camp);
      note(player, { camp: StealCamp, isAid: false, points: StealScore });
      return { ResCode, StealCamp, StealScore };
    },
    DDSnowmanRankInfoReq(player, { InfoType = 0 }) {
      const { world } = player;
      const { camp } = battle(player);
      // Types up to 2 ask for the log, and 2 for the player's own entries only.
      if (InfoType <= 2) return { InputLog: logOf(player, InfoType === 2) };
      const isToday = InfoType <= 6;
      // Types 3 to 6 list the current day and higher ones the whole battle, odd for red and even
      // for blue. So 5 is red's day and 8 is blue's whole battle.
      const asked = InfoType % 2 ? red : blue;
      const day = isToday ? midnight(player.clock.now()) : undefined;
      const all = helpers(world, asked, day);
      // Gives -1 for a player who isn't in the list, for example one of the other camp. The value
      // then falls back to 0 and the place is told as 0.
      const place = all.findIndex(({ account }) => account === player.account);
      const own = { account: player.account, value: all[place]?.value ?? 0 };
      return {
        RankData: ranked(world, asked, day).map((one, i) => rowOf(one, i + 1, isToday)),
        RankOver: 1,
        CampState: camp,
        UserRankInfo: rowOf(own, place + 1, isToday),
      };
    },
  },
  everySecond(world) {
    const today = midnight(world.clock.now());
    // The work is done once after each midnight. The mark is only in memory, so it also runs in
    // the first second after a start. The isRanked flag in the player's record then prevents a
    // second payment for the whole battle.
    if (paidUpTo.get(world) === today) return;
    paidUpTo.set(world, today);
    const lists = new Map<string, Standing[]>();
    // Keeps each list for the length of one run, so that it is worked out once per camp and day
    // and not again for every account. Without a day, the key ends in "undefined" and stands for
    // the whole battle.
    const list = (camp: Camp, day?: number) => {
      const key = `${camp} ${day}`;
      const all = lists.get(key) ?? helpers(world, camp, day);
      lists.set(key, all);
      return all;
    };
    for (const account of world.accounts.all) payRanks(world, account, list);
  },
} satisfies Feature;

const isOpen = ({ clock }: Someone): boolean => calendarOf(clock).isOpen('taming');
/**
 * With equal totals, blue counts as the camp that is behind.
 */
const behind = ({ world }: Player): Camp => (totalOf(world, red) < totalOf(world, blue) ? red : blue);

/**
 * Used both for asking about a steal and for the steal itself, so the two agree. A closed battle
 * or a missing camp is reported before missing swords.
 */
function refusal(player: Player): 'done' | 'tooFewSwords' | 'failed' {
  if (!isOpen(player) || !battle(player).camp) return 'failed';
  return held(player.account, ItemId.SpiritSword) > 0 ? 'done' : 'tooFewSwords';
}

function tell(player: Player) {
  const { world, clock, account } = player;
  // Outside the event, all other fields are left out. Callers have to expect that, as claim does
  // with its defaults.
  if (!calendarOf(clock).current('taming')) return { ActivityState: 0 };
  const mine = battle(player);
  const today = aid(player);
  const [redTotal, blueTotal] = [totalOf(world, red), totalOf(world, blue)];
  const top = (camp: Camp) =>
    ranked(world, camp)
      .slice(0, 3)
      .map((one, i) => rowOf(one, i + 1, false));
  // The calendar can still have the event as current when it is no longer open. In that time the
  // battle counts as decided and the camp's award can be claimed.
  const isDecided = !isOpen(player);
  return {
    ActivityState: isDecided ? decided : running,
    CampState: mine.camp,
    RoundLeftTime: Math.ceil((addDays(clock.now(), 1) - clock.now()) / 1000),
    UserScore: today.points,
    ShovelCounts: held(account, ItemId.SpiritSword),
    InputUserScore: Math.floor(mine.given),
    InputUserScoreInfo: aidSteps.map(({ at, awards }, i) => ({
      ListID: i + 1,
      Condition: at,
      State: claimState(mine.claimed.includes(i + 1), mine.given >= at),
      Award: tellDuration(awards),
    })),
    DailyInputInfo: {
      ListID: 1,
      Condition: dailyAid.at,
      UserValue: today.given,
      State: claimState(today.claimed, today.given >= dailyAid.at),
      Award: tellDuration(dailyAid.awards),
    },
    RedCampTotalScore: redTotal,
    BlueCampTotalScore: blueTotal,
    RedCampInputRatio: ratioOf(world, red),
    BlueCampInputRatio: ratioOf(world, blue),
    RedCampRankThree: top(red),
    BlueCampRankThree: top(blue),
    RedSnowmanState: stageOf(redTotal),
    BlueSnowmanState: stageOf(blueTotal),
    RedShenShouID: beasts[red],
    BlueShenShouID: beasts[blue],
    AwardCampID: behind(player),
    DropPropScore: DRAW,
    CampAward: tellDuration(awardOf(world, mine.camp)),
    WinCampAward: tellDuration(campAwards.winner),
    FailCampAward: tellDuration(campAwards.loser),
    CampAwardGotState: isDecided && mine.camp && mine.hasAward ? 1 : 0,
  };
}

function claim(player: Player, id: number, kind: number): AnswerOf<'DoubleDanGetAwardReq'> {
  // Works from the same state as the window. An id outside the list finds no entry and ends up in
  // the refusal at the bottom.
  const { InputUserScoreInfo = [], DailyInputInfo, CampAwardGotState } = tell(player);
  const mine = battle(player);
  const paid = (awards: readonly Gift[]) => ({ ResCode: 'done' as const, ...payOut(player, awards) });
  if (kind === whole && InputUserScoreInfo[id - 1]?.State === claimable) {
    // Ids are kept as they were sent, counted from 1, because tell looks for i + 1 in this list.
    mine.claimed.push(id);
    return paid(aidSteps[id - 1]?.awards ?? []);
  }
  if (kind === daily && DailyInputInfo?.State === claimable) {
    aid(player).claimed = true;
    return paid(dailyAid.awards);
  }
  if (kind === TAMING && CampAwardGotState === 1) {
    // The flag changes before the payment, and tell then reports the award as gone, so a repeated
    // claim is refused.
    mine.hasAward = false;
    return paid(awardOf(player.world, mine.camp));
  }
  // Also the answer for awards that aren't reached yet and for unknown kinds.
  return { ResCode: 'taken' };
}

const entriesOf = (who: Someone) => battle(who).log.map((entry) => ({ ...entry, account: who.account }));
const entriesOfAll = ofAll(entriesOf);

function logOf({ world, clock, account }: Player, isOwn: boolean) {
  const now = clock.now();
  const players = isOwn ? entriesOf({ account, clock }) : entriesOfAll(world);
  const { start = 0, closes = 0 } = calendarOf(clock).latest('taming') ?? {};
  // The calendar counts in seconds and the clock in milliseconds. Robots fill at most the last 30
  // times 7 minutes, which is three and a half hours, and no time outside the battle.
  const [from, to] = [Math.max(now - toldEntries * APART, start * 1000), Math.min(now, closes * 1000)];
  const robots = happenings('camps', APART, from, to).map(({ at, who, luck }) => {
    // One number decides the whole entry. With a luck of 0.38, the remainder is 0.18, so it is a
    // theft from red of 20 + 0.38 * 40, rounded down to 35 points. With 0.5, the remainder is 0.1,
    // so it is aid for blue.
    const isAid = luck % 0.2 < 0.17;
    const points = isAid ? LEAST_AID + AID_STEP * Math.floor(luck * 30) : Math.floor(STEALS[0] + luck * (STEALS[1] - STEALS[0]));
    return { at, account: who.account, camp: luck < 0.5 ? red : blue, isAid, points };
  });
  // A player's own log has no robots. Sorting comes before cutting, so the newest 30 entries of
  // players and robots together remain.
  return [...players, ...(isOwn ? [] : robots)]
    .sort((a, b) => b.at - a.at)
    .slice(0, toldEntries)
    .map(({ at, account: { profile }, camp, isAid, points }) => ({
      NickName: profile.NickName,
      InputCamp: camp,
      OptType: isAid ? 1 : 2,
      InputTime: Math.floor(at / 1000),
      InputCampScore: points,
    }));
}

/** Mails what a player's places have won, each only once: for days that are over, and for the whole battle when it is decided. */
function payRanks(world: World, account: Account, list: (camp: Camp, day?: number) => readonly Standing[]): void {
  const who = { account, clock: world.clock };
  const mine = battle(who);
  const { camp } = mine;
  if (!isCamp(camp) || mine.isRanked) return;
  const pay = (all: readonly Standing[], isToday: boolean) => {
    // Places count from 1, and 0 means that the account isn't in the list.
    const place = all.findIndex((one) => one.account === account) + 1;
    mailAwards(
      world,
      account,
      tellDuration(prizeOf(place, isToday)).Info,
      isToday ? ['mail_camps', 'mail_camps_text'] : ['mail_camps_whole', 'mail_camps_whole_text'],
      [`${place}`],
    );
  };
  // Each end is the midnight that closes a day, so the day before it is the key of the list. Days
  // have to be paid before isRanked is set, since that flag makes later calls return at once.
  for (const end of daysOver(who, mine, 7)) pay(list(camp, addDays(end, -1)), true);
  if (!isOpen(who)) {
    mine.isRanked = true;
    pay(list(camp), false);
  }
  world.accounts.save(account);
}

/**
 * Narrows the plain number in a player's record to a real camp, which excludes players who haven't
 * joined.
 */
const isCamp = (camp: number): camp is Camp => camp === red || camp === blue;
