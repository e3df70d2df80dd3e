import type { ScriptOf } from '../navigation/names';
import { showWin4Alert } from '../navigation/windows';
import { type AlertOptions, alertParams } from './alertParams';

type Call = (() => void) | null | undefined;

const rich = 1;
const [confirm, cancel, yes, no, giftShop] = ['game_1357', 'common_7', 'common_8', 'common_9', 'game_20'];

/** Message boxes with different buttons. Texts may be text keys or ready texts. A button without a function only closes the box. */
export const Alert = {
  /** Confirm and cancel. */
  confirm(txt: string, onConfirm?: Call, onCancel?: Call): void {
    Alert.Win3Alert({ txt, ttype: rich, desc1: confirm, desc1Func: onConfirm, desc2: cancel, desc2Func: onCancel });
  },

  /** Yes and no. */
  confirmTF(txt: string, onYes?: Call, onNo?: Call): void {
    Alert.Win3Alert({ txt, ttype: rich, desc1: yes, desc1Func: onYes, desc2: no, desc2Func: onNo });
  },

  /** Confirm, and cancel if `onCancel` is given. With kind 1, the first button leads to the gift shop and says so. */
  confirmNew(txt: string, onConfirm?: Call, onCancel?: Call, kind = 0): void {
    const desc1 = kind === 0 ? confirm : giftShop;
    Alert.Win3Alert({ txt, ttype: rich, desc1, desc1Func: onConfirm, desc2: onCancel ? cancel : null, desc2Func: onCancel });
  },

  /** The caller chooses the texts on the buttons. */
  confirmAuto(txt: string, first?: string | null, second?: string | null, onConfirm?: Call, onCancel?: Call, close?: unknown): void {
    const desc = { desc1: first || confirm, desc1Func: onConfirm, desc2: second || cancel, desc2Func: onCancel };
    Alert.Win3Alert({ txt, ...desc, close: isSet(close) });
  },

  /** With an `onCancel`, `onConfirm` is told whether the player has ticked the box not to be asked again. */
  confirmWithChkBox(txt: string, onConfirm?: ((checked?: boolean) => void) | null, onCancel?: Call): void {
    const desc = { desc1: confirm, desc1Func: onConfirm, desc2: onCancel ? cancel : null, desc2Func: onCancel };
    Alert.Win3Alert({ txt, ...desc, showChkBox: true });
  },

  /** One button. */
  alertTxt(txt: string, onConfirm?: Call, close?: unknown, onClose?: Call): void {
    Alert.Win3Alert({ txt, desc1: confirm, desc1Func: onConfirm, close: isSet(close), closeFunc: onClose });
  },

  alertTxtWithConfirmAndClose({ text }: { text: string }, onConfirm?: Call, onClose?: Call): void {
    Alert.Win3Alert({ txt: text, ttype: rich, desc1: confirm, desc1Func: onConfirm, close: true, closeFunc: onClose });
  },

  /** Confirm and cancel. A cross in the corner only closes the box. */
  alertTxtWithConfirmAndCancel({ text }: { text: string }, onConfirm?: Call, onCancel?: Call): void {
    const desc = { desc1: confirm, desc1Func: onConfirm, desc2: cancel, desc2Func: onCancel };
    Alert.Win3Alert({ txt: text, ttype: rich, ...desc, close: true });
  },

  /** Opens a message box. If another one is still open, it closes, and its functions are never called. */
  Win3Alert(options: AlertOptions): void {
    const params = alertParams(options);
    showWin4Alert((window) => (window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null)?.setParams(params));
  },
};

/** Whether a flag is on. Tables and older callers write 0 for off. Null means on. */
function isSet(flag: unknown): boolean {
  return flag !== undefined && flag !== false && flag !== 0;
}
