import { i18nMgr } from '#i18n/i18nMgr';

/** What a message box can show. Texts may be text keys or ready texts. */
export interface AlertOptions {
  txt?: string;
  /** 0: the whole text has one style. Otherwise it contains marks for colours and sizes, and the next five options have no effect. */
  ttype?: number;
  fs?: number;
  color?: number;
  /** Colour and width of the letters' outline. */
  colorout?: number | null;
  outline?: number;
  align?: 'left' | 'center' | 'right';
  /** The button that confirms. If there is a second button, this function is told whether the check box is ticked. */
  desc1?: string | null;
  desc1Func?: ((checked?: boolean) => void) | null;
  /** The button that cancels. */
  desc2?: string | null;
  desc2Func?: (() => void) | null;
  /** Whether to show the cross in the corner. */
  close?: boolean;
  closeFunc?: (() => void) | null;
  /** Shows the check box "do not prompt in the future". */
  showChkBox?: boolean;
  /** Always shown as it is: never a text key. */
  title?: string;
}

type Unchanged = 'colorout' | 'outline' | 'desc1' | 'desc1Func' | 'desc2' | 'desc2Func' | 'closeFunc' | 'showChkBox' | 'title';

/** The same options in the form that the dialog expects. */
export interface AlertParams extends Pick<AlertOptions, Unchanged> {
  txt: string;
  txttype: number;
  fs: number;
  color: number;
  align: 'left' | 'center' | 'right';
  closeshow: boolean;
}

/** Texts with more characters are aligned to the left. For a text key, this is the length of the key itself. */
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
