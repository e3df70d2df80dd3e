import { awardItems } from '#common/items/awardItems';
import { credit, showWin3AlertDrop } from '#common/items/awards';
import { hearAnswers, request } from '#common/page/requests';
import { UserConfigData } from '#data/UserConfigData';
import type { AwardItem } from '#rules/AwardItem';
import { rewardStates } from '#rules/states';

const { claimable, claimed } = rewardStates;

/** The cards that pay every day, in the order in which they are claimed. */
const cards = [
  { name: 'MonthCard', state: () => UserConfigData.getMonthCardState(), set: (state: number) => UserConfigData.setMonthCardState(state) },
  { name: 'GoldCard', state: () => UserConfigData.getGoldCardState(), set: (state: number) => UserConfigData.setGoldCardState(state) },
  { name: 'WeekCard', state: () => UserConfigData.getWeekCardState(), set: (state: number) => UserConfigData.setWeekCardState(state) },
] as const;

/**
 * Claims today's payment of each of the player's cards and shows it, one card after the other. If the server refuses or doesn't answer,
 * the next card follows.
 */
export async function claimCards(): Promise<void> {
  for (const card of cards) {
    if (card.state() !== claimable) continue;
    const won = await fetch(card);
    if (won.length > 0) await new Promise<void>((goOn) => showWin3AlertDrop(won, null, false, goOn));
  }
}

function fetch({ name, state, set }: (typeof cards)[number]): Promise<AwardItem[]> {
  // The state is set before the answer, so that the card isn't claimed twice at the same time.
  set(claimed);
  return new Promise((done) => {
    hearAnswers(name, ({ Award }) => {
      set(claimed);
      credit(awardItems(Award));
    });
    const failed = (isRefused = false) => {
      // The request may have been lost, so it is sent again when the player comes back to the lobby. After a logout there is no card any more.
      if (!isRefused && state() === claimed) set(claimable);
      done([]);
    };
    request({ owner: cards, name, quiet: true, answered: ({ Award }) => done(awardItems(Award)), failed });
  });
}
