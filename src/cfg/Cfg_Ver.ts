import { AppConfig } from './AppConfig';
import { addresses } from './addresses';

type Query = Record<string, string | number>;

/** The addresses of all HTTP requests. Some contain a code in their query, so they must never be logged. */
export const Cfg_Ver = {
  /** Sends a code by SMS. `type` is a `CodePurpose`. */
  CodeUrl: (phone: string, type: number): string => join(web(), '/home/aliyunsms/sendSms', { phone, type }),

  /** The channel's settings. */
  URL_CONTROLL: (): string => join(web(), '/api/Conf/common_channel'),

  /** The channel's settings for notices and for the login. */
  URL_NOTICE_CFG: (): string =>
    join(web(), development(mainPort) ? '/api/channel/index' : '/client/get_channel', { SpreaderID: AppConfig.release.APP_CHANEL }),

  /** The general settings. */
  PhpCfgUrl: (): string => join(configuration(), '/client/common_conf'),

  /** Sets a new password. Takes a form by POST: `pwd`, `phone`, `code`. */
  RestPasswordUrl: (): string => join(web(), '/api/account/resetPwd'),

  /** The terms if `kind` is 1, otherwise the privacy policy. */
  URL_AGREEMENT: (kind: number): string =>
    join(addresses.web, kind === 1 ? '/Zorvane%20Terms%20&%20Conditions.htm' : '/Zorvane%20Privacy%20Policy.htm'),

  NoticeUrl: (): string => join(addresses.notices, '/agreement/CfgGongGao.json'),

  /** Confirms the old phone number when a player changes it. */
  OldPCodeUrl: (oldphone: string, code: string): string => join(web(), '/api/account/changephone', { oldphone, code }),

  /** Sets the new phone number. Takes a form by POST: `oldphone`, `oldcode`, `newphone`, `code`, `pwd`. */
  NewPCodeUrl1: (): string => join(web(), '/api/account/changephone'),

  /** The terms for deleting an account, or for taking the deletion back. Channels and the game itself have different ones. */
  URL_DELETION_TERMS: (isWithdrawal: boolean, isOfficial: boolean): string =>
    join(addresses.web, `/agreement/${isWithdrawal ? 'keep' : 'delete'}_${isOfficial ? 'official' : 'channel'}.htm`),

  /** Reports that a player has reached a tracking point, given by its number. */
  RecodeUrl: (point: number, UserID: number): string =>
    join(web(), '/api/task/user_Burying_point', { point_ID: point, UserID, SpreaderID: AppConfig.release.APP_CHANEL }),

  ERROR_POCHAN_LOG: (msg: string): string => join(web(), '/home/log/info_log', { msg }),

  /** Takes an error log as a form by POST. */
  ERROR_OSS_LOG: (): string => join(addresses.web, '/home/log/error_log'),

  /** Tells whether the login is open, and if it isn't, the notice that explains it. */
  URL_CHK: (): string => join(configuration(), '/client/get_channel', { SpreaderID: -2 }),

  /** The texts about what is new. Callers append the language and ".txt". */
  URL_VERSION: (): string => join(addresses.updates, '/newversiontips/'),

  /** Cancels the deletion of an account. Takes JSON by POST. */
  URL_ACCOUNTLOGOFF: (): string => {
    const { SERVER_HOST, SERVER_PORT } = AppConfig.release;
    const { game, port } = addresses.local;
    // The local server uses the same port for everything.
    return `${SERVER_HOST.replace(/^ws/, 'http')}:${SERVER_HOST === game && SERVER_PORT === port ? port : 7778}/revoke`;
  },

  /** Orders something that is sold in the game. */
  URL_WEB_ORDER: (path: string, query: Query = {}): string => join(addresses.web, path, query),

  /** Orders something while payments only run as a test. */
  URL_TEST_ORDER: (query: Query): string =>
    join(addresses.development ? `${addresses.development}:${mainPort}` : addresses.web, '/home/alipay/pay', query),

  /** Takes information about the device. */
  URL_DEVICE: (query: Query): string => join(addresses.web, '/index.php/api/channel/user_device', query),

  /** Orders something through the maker's own payment service. The answer says where it is paid for. */
  URL_ORDER: (path: string, query: Query): string => join(addresses.orders, path, query),

  /** The page where such an order is paid for in a desktop browser. */
  URL_PAY_PAGE: (name: string, query: Query): string => join(addresses.payPages, `/webPay/${name}.html`, query),

  /** The address that players send to friends. It contains the player's UserID, so that the game knows who has invited them. */
  URL_SHARE(UserID: number): string {
    const page = AppConfig.release.APP_CHANEL < 20_000 ? 'shareindex' : 'sharekqvdindex';
    return `${join(addresses.web, `/catchfish/${page}.html`)}#inviteUid=${UserID}`;
  },

  /** The list of versions and their packages. */
  UpdateUrl: (): string => join(development(8080) ?? addresses.updates, '/hotup/versions'),

  URL_LOOKUP: (): string => join(addresses.lookup, '/json'),
};

const mainPort = 20011;

function web(): string {
  return development(mainPort) ?? addresses.web;
}

function configuration(): string {
  return development(20012) ?? addresses.web;
}

/** The address of the development server at a port. Undefined if it isn't used. */
function development(port: number): string | undefined {
  return AppConfig.release.DE_BUG && addresses.development ? `${addresses.development}:${port}` : undefined;
}

function join(base: string, path: string, query: Query = {}): string {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return base + path + (pairs.length > 0 ? `?${pairs.join('&')}` : '');
}
