import { i18nMgr } from '#i18n/i18nMgr';

/** What a message box is asked for. Texts are text keys or ready texts. */
export interface AlertOptions {
  txt?: string;
  /** 0: the whole text has one style. Else it holds marks for colours and sizes, and the next five have no effect. */
  ttype?: number;
  fs?: number;
  color?: number;
  /** Colour and width of the letters' outline. */
  colorout?: number | null;
  outline?: number;
  align?: 'left' | 'center' | 'right';
  /** The confirming button. Beside a second one it learns the check box's state. */
  desc1?: string | null;
  desc1Func?: ((checked?: boolean) => void) | null;
  /** The cancelling button. */
  desc2?: string | null;
  desc2Func?: (() => void) | null;
  /** Shows the button in the corner. */
  close?: boolean;
  closeFunc?: (() => void) | null;
  /** Shows the check box "do not prompt in the future". */
  showChkBox?: boolean;
  /** Shown as it is, never looked up. */
  title?: string;
}

type Unchanged = 'colorout' | 'outline' | 'desc1' | 'desc1Func' | 'desc2' | 'desc2Func' | 'closeFunc' | 'showChkBox' | 'title';

/** What the dialog reads. */
export interface AlertParams extends Pick<AlertOptions, Unchanged> {
  txt: string;
  txttype: number;
  fs: number;
  color: number;
  align: 'left' | 'center' | 'right';
  closeshow: boolean;
}

/** A longer text reads better from the left. A text key counts by its own length. */
const shortText = 30;

export function alertParams({ txt = '', ttype = 0, fs, color = 0xffffff, align, close = false, ...rest }: AlertOptions): AlertParams {
  return {
    ...rest,
    txt: txt && i18nMgr._getLabel(txt),
    txttype: ttype,
    fs: fs || 26,
    color,
    align: align ?? (txt.length > shortText ? 'left' : 'center'),
    closeshow: close,
  };
}
