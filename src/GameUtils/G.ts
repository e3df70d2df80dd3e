import { bullets } from '#rules/room/bullets';
import { NotifyKey } from './NotifyKey';

/** Constants that the whole client shares, and a few variables that last until the page is closed. */
export const G = {
  NotifyKey,

  // Storage keys
  cur_login_account: 'cur_login_account',
  /** Only for the credential store, like `phone` and `phoneCode`: passwords and codes never go into the normal storage. */
  cur_login_pwd: 'cur_login_pwd',
  cur_login_type: 'cur_login_type',
  max_register_account: 'max_register_account',
  /** The account that has logged in last, and in which way. A later attempt that was refused changes only the values above. */
  last_login_account: 'last_login_account',
  last_login_type: 'last_login_type',
  defaule_language: 'defaule_language',
  loginSuccess: 'loginSuccess',
  /** The phone number and the code that the player has typed at a login by SMS or a registration. */
  phone: 'phone',
  phoneCode: 'phoneCode',
  // The player's UserID is appended to the next three keys.
  last_general_paoId: 'LAST_GENERAL_PAOID',
  last_expire_paoId: 'LAST_EXPIRE_PAOID',
  last_wing: 'LAST_WINGID',
  /** The player's UserID is appended to this key. */
  treasure_hunt_my_recode: 'TREASURE_HUNT_MY_RECODE',
  Dragon_egg_record: 'DRAGON_EGG_RECORD',
  treasure_longnv_recode: 'TREASURE_LONGNV_RECODE',

  /** The depths of a scene's window layers, and of everything above them. Layer 4 is in front of layer 5. */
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

  /** The events after which payment offers may open. */
  TopupQueneType: { LoginGame: 1, FreeState: 2, ExitRoom: 3, Bankrupt: 4, GetGold: 5, Shop: 6, Recharge: 7 },

  /** The texts that are shown while a special game is running. The index is the kind of the game. */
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

  /** The sea-legend offer that is currently chosen. */
  CURSEALEGEND: 8031,
  /** Whether the automatic lock-on skill is switched on. */
  SUODINGAUTO: false,
  /** Whether the automatic rage skill is switched on. */
  KUANGBAOAUTO: false,
};
