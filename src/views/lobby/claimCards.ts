import { awardItems } from '#common/items/awardItems';
import { credit, showWin3AlertDrop } from '#common/items/awards';
import { hearAnswers, request } from '#common/page/requests';
import { UserConfigData } from '#data/UserConfigData';
import type { AwardItem } from '#rules/AwardItem';
import { rewardStates } from '#rules/states';

const { claimable, claimed } = rewardStates;

/** The cards that pay every day, in the order in which they do. */
const cards = [
  { name: 'MonthCard', state: () => UserConfigData.getMonthCardState(), set: (state: number) => UserConfigData.setMonthCardState(state) },
  { name: 'GoldCard', state: () => UserConfigData.getGoldCardState(), set: (state: number) => UserConfigData.setGoldCardState(state) },
  { name: 'WeekCard', state: () => UserConfigData.getWeekCardState(), set: (state: number) => UserConfigData.setWeekCardState(state) },
] as const;

/** Fetches what the player's cards pay today, one after the other, and shows it. What the server refuses or doesn't answer holds up nothing. */
export async function claimCards(): Promise<void> {
  for (const card of cards) {
    if (card.state() !== claimable) continue;
    const won = await fetch(card);
    if (won.length > 0) await new Promise<void>((goOn) => showWin3AlertDrop(won, null, false, goOn));
  }
}

function fetch({ name, set }: (typeof cards)[number]): Promise<AwardItem[]> {
  // The server pays once a day. When its answer is lost, the next login tells how things are.
  set(claimed);
  return new Promise((done) => {
    hearAnswers(name, ({ Award }) => credit(awardItems(Award)));
    request({ owner: cards, name, quiet: true, answered: ({ Award }) => done(awardItems(Award)), failed: () => done([]) });
  });
}
