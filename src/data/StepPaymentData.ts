import { guarded } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { type ShowPopUp, Ui } from '#GameUtils/ports/Ui';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { OfferFamily } from '#rules/OfferFamily';
import type { OfferRow } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { FuncCfg } from './FuncCfg';
import { PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

/** A window that waits until it can open. */
export interface PopupEntry {
  /** The event for which it was queued, a `G.TopupQueneType`. */
  TriggerType?: number;
  /** A row of `CfgPopupUi`, or a function that opens the window with `show`. */
  TriggerValue: number | ((show: ShowPopUp) => void);
  /** Whether it counts towards the number of times that it may open in a day. */
  writeDB: boolean;
}

const { LoginGame, ExitRoom, Shop, Bankrupt, GetGold } = G.TopupQueneType;
/** Events with which the player asks for offers. They must see something, at least a message. */
const asked: readonly number[] = [Shop, Bankrupt, GetGold];
/** Events on the way into the lobby. Their windows wait while the player does something else. */
const greetings: readonly (number | undefined)[] = [LoginGame, ExitRoom];
/** Seconds between the closing of a window and the next pop-up. */
const pause = 0.3;
const pauseKey = 'JUMP';

let waiting: PopupEntry[] = [];
/** Whether the player has asked for offers and hasn't seen one yet. */
let owesAnswer = false;
/** Whether a window that the player has asked for couldn't be loaded. */
let isMissing = false;
let pausing = false;
/** The step of the ladder that is being paid for. */
let paying = 0;

/** The queue of windows that open one after another, and the ladder of packs that must be bought in order. */
export const StepPaymentData = {
  /** The waiting windows, in the order in which they will open. */
  get allTopupQuene(): readonly PopupEntry[] {
    return waiting;
  },

  /** Empties the queue. The window that was about to open doesn't open, either. */
  clearTopupQuene(): void {
    waiting = [];
    UtilsCoroutine.stopByKey(pauseKey);
    pausing = false;
  },

  /** Fills the queue with the windows for an event, a `G.TopupQueneType`. Each group adds its first window that may open. */
  initTopupQuene(trigger: number): void {
    StepPaymentData.clearTopupQuene();
    owesAnswer = asked.includes(trigger);
    isMissing = false;
    if (!UserConfigData.SpreaderConfig) return;
    const cannon = PlayerRecord.Cannon();
    const rows = ConfigTables.find('CfgPopupWindow').filter(({ TriggerType }) => TriggerType === trigger);
    // The last row also applies to multiples above all ranges.
    const row = rows.find(({ Times: [least = 0, most = 0] }) => cannon >= least && cannon <= most) ?? rows.at(-1);
    for (const group of row?.TriggerValue ?? []) {
      const first = group.find(([id, limit]) => (limit < 0 || countOf(trigger, id) < limit) && Ui.mayPopUp(id));
      if (first) waiting.push({ TriggerType: trigger, TriggerValue: first[0], writeDB: first[1] >= 0 });
    }
  },

  /** Opens the windows for an event now, one after another. */
  openFor(trigger: number): void {
    StepPaymentData.initTopupQuene(trigger);
    StepPaymentData.onCompeleteTopup();
  },

  pushTopupQuene(entry: PopupEntry, index = waiting.length): void {
    waiting = waiting.toSpliced(index < 0 ? waiting.length : index, 0, entry);
  },

  /** Opens the next window of the queue, if there is one. Called when the last open window has closed. */
  onCompeleteTopup(): void {
    // The next window is about to open already.
    if (pausing) return;
    const [next] = waiting;
    if (!next) {
      const isAnswerDue = owesAnswer;
      owesAnswer = false;
      if (isAnswerDue && isMissing) Ui.tellMissing();
      else if (isAnswerDue) Ui.toast('tip_25');
      return;
    }
    const { TriggerValue } = next;
    if (typeof TriggerValue === 'function') {
      take(next);
      popUp(next, TriggerValue);
      return;
    }
    const target = FuncCfg.getCfgPopupUi(TriggerValue);
    if (!target) {
      take(next);
      return;
    }
    pausing = true;
    UtilsCoroutine.waitByKey(pauseKey, pause, () => {
      pausing = false;
      // The same entry may have been ordered twice because it took long to load, and the window is open already.
      if (!waiting.includes(next)) return;
      take(next);
      // The server may have sent something since it was queued that makes the window needless.
      if (!Ui.mayPopUp(TriggerValue)) {
        StepPaymentData.onCompeleteTopup();
        return;
      }
      popUp(next, (show) => Ui.jump(target, show));
    });
  },

  /** On a new day, each pop-up may open again. */
  resetTopupQueneTimes(): void {
    for (const { TriggerType, TriggerValue } of ConfigTables.find('CfgPopupWindow')) {
      for (const [id, limit] of TriggerValue.flat()) if (limit >= 0) LS.set(keyOf(TriggerType, id), 0);
    }
  },

  /** Opens offers to buy something. If a text is given (a key or a ready text), the player reads that first. */
  openRechargeShow(text = ''): void {
    const open = () => StepPaymentData.openFor(Shop);
    if (text) Ui.alert(text, open, true);
    else open();
  },

  getPaymentCfg(id: number): OfferRow | undefined {
    return FuncCfg.getPaymentCfg(OfferFamily.Ladder).find((step) => step.id === id);
  },

  /** The steps of the ladder that the player can buy now. Those that need no other step come first. */
  getLastAllData(): OfferRow[] {
    const bought = UserConfigData.getPreferentail();
    const open = FuncCfg.getPaymentCfg(OfferFamily.Ladder).filter(({ id }) => !bought.includes(id));
    return [
      ...open.filter(({ topping }) => topping.length === 0),
      ...open.filter(({ topping }) => topping.some((needed) => bought.includes(needed))),
    ];
  },

  /** The steps that the player has bought. */
  getPaymentTab: (): number[] => UserConfigData.getPreferentail(),

  /** Whether a pop-up is needed now. */
  chkCanOpen: (popup: number): boolean => Ui.mayPopUp(popup),

  isPaid(id: number): boolean {
    return UserConfigData.getPreferentail().includes(id);
  },

  /** Despite its name, this returns true while there are steps to buy. */
  isHidePaymentEntrance(): boolean {
    return FuncCfg.getPaymentCfg(OfferFamily.Ladder).some(({ id }) => !StepPaymentData.isPaid(id));
  },

  setPaymentId(id: number): void {
    paying = id;
  },

  /** Called when the step that was being paid for has been bought. If it contains a cannon, that is put on at once. */
  addPaymentId(): void {
    const skin = StepPaymentData.getPaymentCfg(paying)?.skin ?? 0;
    if (skin > 0) LS.set(G.last_general_paoId + PlayerRecord.UserID(), skin);
    if (paying) UserConfigData.setFirstRecharge(paying);
    paying = 0;
  },

  sendSDkMgr(goods: number): void {
    Channel.pay(goods, { price: 0, extre: { connon: PlayerRecord.Cannon() } });
  },

  playerGiftbagIsShow(): boolean {
    return FuncCfg.getPaymentCfg(OfferFamily.Newcomers).some(({ id }) => !UserConfigData.getFirstRecharge(id));
  },

  /**
   * Called when the login scene starts. No window of the last player may open there, and a late payment must not count for the step that
   * they were about to buy.
   */
  clearData(): void {
    StepPaymentData.clearTopupQuene();
    paying = 0;
  },
};

function take(entry: PopupEntry): void {
  waiting = waiting.filter((one) => one !== entry);
}

/** Opens a window of the queue. If it can't open yet, it is skipped without a message. */
function popUp(entry: PopupEntry, open: (show: ShowPopUp) => void): void {
  const { TriggerType = 0, TriggerValue, writeDB } = entry;
  const isGreeting = greetings.includes(TriggerType);
  // Keep the greeting in the queue: if the player has begun something else meanwhile, it opens after that.
  if (isGreeting) waiting = [entry, ...waiting];
  const done = (isShown: boolean) => {
    take(entry);
    if (!isShown) {
      isMissing = true;
      StepPaymentData.onCompeleteTopup();
      return;
    }
    owesAnswer = false;
    if (writeDB && typeof TriggerValue === 'number') LS.set(keyOf(TriggerType, TriggerValue), countOf(TriggerType, TriggerValue) + 1);
  };
  guarded('pop-up', () => Ui.popUp(open, done, isGreeting));
}

const keyOf = (trigger: number, popup: number) => `${PlayerRecord.UserID()}_${trigger}_${popup}`;
const countOf = (trigger: number, popup: number) => Number(LS.get(keyOf(trigger, popup), '0'));
