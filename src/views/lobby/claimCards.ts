import { awardItems } from '../../common/items/awardItems';
import { showWin3AlertDrop } from '../../common/mgr/awards';
import { UserConfigData } from '../../data/UserConfigData';
import { observe } from '../../network/message/observe';
import { SocketMananger } from '../../network/socket/SocketMananger';

const [waits, taken] = [1, 2];

/** The cards that pay every day, in the order in which they do. */
const cards = [
  { name: 'MonthCard', state: () => UserConfigData.getMonthCardState(), set: (state: number) => UserConfigData.setMonthCardState(state) },
  { name: 'GoldCard', state: () => UserConfigData.getGoldCardState(), set: (state: number) => UserConfigData.setGoldCardState(state) },
  { name: 'WeekCard', state: () => UserConfigData.getWeekCardState(), set: (state: number) => UserConfigData.setWeekCardState(state) },
] as const;

/** Fetches what the player's cards pay today, one after the other. `done` is called when all of it has been seen: offers would hide it. */
export function claimCards(lobby: object, done: () => void): void {
  const next = () => {
    const card = cards.find((one) => one.state() === waits);
    if (card) SocketMananger.send(card.name);
    else done();
  };
  for (const { name, set } of cards) {
    observe(lobby, name, ({ Award }) => {
      set(taken);
      showWin3AlertDrop(awardItems(Award), { closeCallBack: next });
    });
  }
  next();
}
