import { i18nMgr } from '#i18n/i18nMgr';
import { fishSayings } from './fishSayings';

/** What the channel shows at the login. */
export interface NoticeSwitches {
  /** 1: the notices open by themselves. */
  Noticeeject?: number;
  /** 1: the badge says 16, else 17. */
  FitAgeShow?: number;
  /** Whose accounts may log in besides the game's own, by the kinds of the login's buttons. */
  ChannelLogins?: readonly number[];
  /** 1: somebody helps players who can't log in. */
  LoginService?: number;
}

/** Text keys, or texts as they are. */
export interface Notice {
  title: string;
  content: string;
}

/** Texts that come with the program, and what the web backend has told once for the whole run. */
export const ConfigerInfo = {
  CfgMsgnTIPS: fishSayings,

  /** Whom the game suits, for the rule window. */
  get YXSLTip(): string {
    return i18nMgr._getLabel('ageHelp');
  },

  /** The game's registration by channel. Numbers above 20000 share the last one. */
  CfgBh: {
    0: '批准文号：办理中　出版物号：办理中',
    10010: '批准文号：办理中　出版物号：办理中',
    20000: '批准文号：办理中　出版物号：办理中',
  } as Readonly<Record<number, string>>,

  /** The notices; null before the notice window has fetched them. */
  CfgGongGao: null as Notice[] | null,
  /** Null before the login scene has fetched them. */
  kaiguanInfo: null as NoticeSwitches | null,
};
