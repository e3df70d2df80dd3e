import { i18nMgr } from '#i18n/i18nMgr';
import { fishSayings } from './fishSayings';

/** The channel's settings for the login. */
export interface NoticeSwitches {
  /** 1 means that the notices open by themselves. */
  Noticeeject?: number;
  /** The age on the badge: 16 if this is 1, otherwise 17. */
  FitAgeShow?: number;
  /** The channels whose accounts can also log in, as the kinds of the login's buttons. */
  ChannelLogins?: readonly number[];
  /** 1 means that there is support for players who can't log in. */
  LoginService?: number;
}

/** Both fields can be keys of texts or plain texts. */
export interface Notice {
  title: string;
  content: string;
}

/** Texts that are part of the program, and data from the web backend that is loaded once. */
export const ConfigerInfo = {
  CfgMsgnTIPS: fishSayings,

  /** The text about the players' age, for the window with the rules. */
  get YXSLTip(): string {
    return i18nMgr._getLabel('ageHelp');
  },

  /** The game's registration numbers by channel. All channels above 20000 use the last one. */
  CfgBh: {
    0: '批准文号：办理中　出版物号：办理中',
    10010: '批准文号：办理中　出版物号：办理中',
    20000: '批准文号：办理中　出版物号：办理中',
  } as Readonly<Record<number, string>>,

  /** Null until the notice window has loaded them. */
  CfgGongGao: null as Notice[] | null,
  /** Null until the login scene has loaded them. */
  kaiguanInfo: null as NoticeSwitches | null,
};
