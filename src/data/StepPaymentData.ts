import { guarded } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Ui } from '#GameUtils/ports/Ui';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { OfferFamily } from '#rules/OfferFamily';
import type { OfferRow } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { FuncCfg } from './FuncCfg';
import { PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

/** A window that waits for its turn. */
export interface PopupEntry {
  /** The moment that it was queued for, a `G.TopupQueneType`. */
  TriggerType?: number;
  /** A row of `CfgPopupUi`, or what opens the window. */
  TriggerValue: number | (() => void);
  /** It counts as one of the day's. */
  writeDB: boolean;
}

const { LoginGame, ExitRoom, Shop, Bankrupt, GetGold } = G.TopupQueneType;
/** Whoever taps there wants to see something. */
const asked: readonly number[] = [Shop, Bankrupt, GetGold];
/** What greets in the lobby waits while the player does something else. */
const greetings: readonly (number | undefined)[] = [LoginGame, ExitRoom];
/** Seconds between the end of a window and the next pop-up. */
const pause = 0.3;
const pauseKey = 'JUMP';

let waiting: PopupEntry[] = [];
/** The player has asked for offers and hasn't seen one yet. */
let owesAnswer = false;
let pausing = false;
/** The step that is being paid. */
let paying = 0;

/** The queue of windows that open one after the other, and the ladder of packs that are bought in their order. */
export const StepPaymentData = {
  /** In the order in which they open. */
  get allTopupQuene(): readonly PopupEntry[] {
    return waiting;
  },

  /** What was about to open doesn't come, either. */
  clearTopupQuene(): void {
    waiting = [];
    UtilsCoroutine.stopByKey(pauseKey);
    pausing = false;
  },

  /** Fills it with what opens at that moment, a `G.TopupQueneType`: of each group the first that may. */
  initTopupQuene(trigger: number): void {
    StepPaymentData.clearTopupQuene();
    owesAnswer = asked.includes(trigger);
    if (!UserConfigData.SpreaderConfig) return;
    const cannon = PlayerRecord.Cannon();
    const rows = ConfigTables.find('CfgPopupWindow').filter(({ TriggerType }) => TriggerType === trigger);
    // The last one is also for the multiple beyond all of them.
    const row = rows.find(({ Times: [least = 0, most = 0] }) => cannon >= least && cannon <= most) ?? rows.at(-1);
    for (const group of row?.TriggerValue ?? []) {
      const first = group.find(([id, limit]) => (limit < 0 || countOf(trigger, id) < limit) && Ui.mayPopUp(id));
      if (first) waiting.push({ TriggerType: trigger, TriggerValue: first[0], writeDB: first[1] >= 0 });
    }
  },

  /** Opens now what is planned for that moment, one window after the other. */
  openFor(trigger: number): void {
    StepPaymentData.initTopupQuene(trigger);
    StepPaymentData.onCompeleteTopup();
  },

  pushTopupQuene(entry: PopupEntry, index = waiting.length): void {
    waiting = waiting.toSpliced(index < 0 ? waiting.length : index, 0, entry);
  },

  /** The window that was open is done: shows the next one, if any waits. The house of windows calls it when the last full one has gone. */
  onCompeleteTopup(): void {
    // What comes next is on its way already.
    if (pausing) return;
    const [next] = waiting;
    if (!next) {
      if (owesAnswer) Ui.toast('tip_25');
      owesAnswer = false;
      return;
    }
    const { TriggerValue } = next;
    if (typeof TriggerValue === 'function') {
      take(next);
      show(next, TriggerValue);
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
      // It has loaded for long, was asked for again, and came meanwhile.
      if (!waiting.includes(next)) return;
      take(next);
      // What the server has told since it was queued may leave it nothing to say.
      if (!Ui.mayPopUp(TriggerValue)) {
        StepPaymentData.onCompeleteTopup();
        return;
      }
      show(next, () => Ui.jump(target));
    });
  },

  /** With a new day each may show again. */
  resetTopupQueneTimes(): void {
    for (const { TriggerType, TriggerValue } of ConfigTables.find('CfgPopupWindow')) {
      for (const [id, limit] of TriggerValue.flat()) if (limit >= 0) LS.set(keyOf(TriggerType, id), 0);
    }
  },

  /** Shows what can be bought, after a word if there is one: a text key or a ready text. */
  openRechargeShow(text = ''): void {
    const open = () => StepPaymentData.openFor(Shop);
    if (text) Ui.alert(text, open, true);
    else open();
  },

  getPaymentCfg(id: number): OfferRow | undefined {
    return FuncCfg.getPaymentCfg(OfferFamily.Ladder).find((step) => step.id === id);
  },

  /** The steps that the player can buy now: first those that need no other. */
  getLastAllData(): OfferRow[] {
    const bought = UserConfigData.getPreferentail();
    const open = FuncCfg.getPaymentCfg(OfferFamily.Ladder).filter(({ id }) => !bought.includes(id));
    return [
      ...open.filter(({ topping }) => topping.length === 0),
      ...open.filter(({ topping }) => topping.some((needed) => bought.includes(needed))),
    ];
  },

  /** The steps that are paid. */
  getPaymentTab: (): number[] => UserConfigData.getPreferentail(),

  /** Whether a pop-up has something to say now. */
  chkCanOpen: (popup: number): boolean => Ui.mayPopUp(popup),

  isPaid(id: number): boolean {
    return UserConfigData.getPreferentail().includes(id);
  },

  /** The name misleads: true while steps are left. */
  isHidePaymentEntrance(): boolean {
    return FuncCfg.getPaymentCfg(OfferFamily.Ladder).some(({ id }) => !StepPaymentData.isPaid(id));
  },

  setPaymentId(id: number): void {
    paying = id;
  },

  /** The step that was being paid is paid. A cannon that comes with it is worn at once. */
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

  /** For the login scene: no window waits there for the last player, and a payment that comes late isn't for what they were about to buy. */
  clearData(): void {
    StepPaymentData.clearTopupQuene();
    paying = 0;
  },
};

function take(entry: PopupEntry): void {
  waiting = waiting.filter((one) => one !== entry);
}

/** One that can't be opened yet is passed over without a word. */
function show(entry: PopupEntry, open: () => void): void {
  const { TriggerType = 0, TriggerValue, writeDB } = entry;
  const isGreeting = greetings.includes(TriggerType);
  // The end of what the player has begun meanwhile brings it again.
  if (isGreeting) waiting = [entry, ...waiting];
  const done = (isShown: boolean) => {
    take(entry);
    if (!isShown) {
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
