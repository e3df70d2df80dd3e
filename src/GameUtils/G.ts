import { bullets } from '#rules/room/bullets';
import { NotifyKey } from './NotifyKey';

/** Fixed values that the whole client shares, and a few flags of the run. */
export const G = {
  NotifyKey,

  // Storage keys
  cur_login_account: 'cur_login_account',
  /** For the credential store only, as `phone` and `phoneCode`: what proves who a player is never lies in the plain storage. */
  cur_login_pwd: 'cur_login_pwd',
  cur_login_type: 'cur_login_type',
  max_register_account: 'max_register_account',
  last_login_account: 'last_login_account',
  defaule_language: 'defaule_language',
  loginSuccess: 'loginSuccess',
  /** The number and the code typed at an SMS login or a sign-up. */
  phone: 'phone',
  phoneCode: 'phoneCode',
  // The next three are followed by the player's UserID.
  last_general_paoId: 'LAST_GENERAL_PAOID',
  last_expire_paoId: 'LAST_EXPIRE_PAOID',
  last_wing: 'LAST_WINGID',
  /** Followed by the player's UserID. */
  treasure_hunt_my_recode: 'TREASURE_HUNT_MY_RECODE',
  Dragon_egg_record: 'DRAGON_EGG_RECORD',
  treasure_longnv_recode: 'TREASURE_LONGNV_RECODE',

  /** Depths of a scene's window layers and of what lies above them. The fourth layer stands above the fifth. */
  DEPTH: {
    WIN1: 50,
    WIN2: 51,
    WIN3: 52,
    WIN5: 53,
    WIN4: 54,
    ALERTTXT: 100,
    TIP: 105,
    GUIDCOVER: 106,
    ALERTCHAG: 107,
    TOPPOP: 108,
    WAIT: 110,
    GLOBALTOUCH: 120,
  },

  ...bullets,

  /** What sets off the queue of payment offers. */
  TopupQueneType: { LoginGame: 1, FreeState: 2, ExitRoom: 3, Bankrupt: 4, GetGold: 5, Shop: 6, Recharge: 7 },

  /** Shown while a special game of that kind runs. */
  SPECIALTIP: [
    '...',
    '正在进行摇钱树玩法...',
    '...',
    '...',
    '...',
    '正在进行愤怒刺豚玩法...',
    '...',
    '正在进行转盘鱼玩法...',
    '...',
    '...',
    '正在进行鲨鱼福利玩法...',
  ],

  /** The sea-legend offer chosen now. */
  CURSEALEGEND: 8031,
  /** The automatic lock-on skill is on. */
  SUODINGAUTO: false,
  /** The automatic rage skill is on. */
  KUANGBAOAUTO: false,
};
