import { guarded } from '#engine/report';
import { G } from '../GameUtils/G';
import { Ui } from '../GameUtils/ports/Ui';

/** A window that waits for its turn. `TriggerValue`: a pop-up's id, or what opens the window. `writeDB`: it counts as one of the day's. */
export interface PopupEntry {
  TriggerValue: number | (() => void);
  writeDB: boolean;
}

let waiting: PopupEntry[] = [];

/** The queue of windows that open one after the other. */
export const StepPaymentData = {
  /** In the order in which they open. */
  get allTopupQuene(): readonly PopupEntry[] {
    return waiting;
  },

  clearTopupQuene(): void {
    waiting = [];
  },

  /** Fills it with what opens at that moment, a `G.TopupQueneType`. */
  initTopupQuene(trigger: number): void {
    waiting = [];
    // The player has asked for these.
    const { Shop, Bankrupt, GetGold } = G.TopupQueneType;
    if ([Shop, Bankrupt, GetGold].includes(trigger)) Ui.toast('tip_25');
  },

  pushTopupQuene(entry: PopupEntry, index = waiting.length): void {
    waiting = waiting.toSpliced(index < 0 ? waiting.length : index, 0, entry);
  },

  /** The window that was open is done: shows the next one, if any waits. The house of windows calls it when the last full one has gone. */
  onCompeleteTopup(): void {
    const [next] = waiting;
    waiting = waiting.slice(1);
    const open = next?.TriggerValue;
    if (typeof open === 'function') guarded('pop-up', open);
  },

  resetTopupQueneTimes(): void {},

  /** Shows what can be bought, after a word if there is one: a text key or a ready text. */
  openRechargeShow(text = ''): void {
    const show = () => {
      StepPaymentData.initTopupQuene(G.TopupQueneType.Shop);
      StepPaymentData.onCompeleteTopup();
    };
    if (text) Ui.alert(text, show, true);
    else show();
  },
};
