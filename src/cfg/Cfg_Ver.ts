import { AppConfig } from './AppConfig';
import { addresses } from './addresses';

type Query = Record<string, string | number>;

/** Addresses of everything that is asked over HTTP. Some carry a code in their query: never log one. */
export const Cfg_Ver = {
  /** Has a code sent by SMS. `type` is a `CodePurpose`. */
  CodeUrl: (phone: string, type: number): string => join(web(), '/home/aliyunsms/sendSms', { phone, type }),

  /** The channel's controller. */
  URL_CONTROLL: (): string => join(web(), '/api/Conf/common_channel'),

  /** The channel's notice and login switches. */
  URL_NOTICE_CFG: (): string =>
    join(web(), development(mainPort) ? '/api/channel/index' : '/client/get_channel', { SpreaderID: AppConfig.release.APP_CHANEL }),

  /** The common configuration. */
  PhpCfgUrl: (): string => join(configuration(), '/client/common_conf'),

  /** Takes a form by POST: `pwd`, `phone`, `code`. */
  RestPasswordUrl: (): string => join(web(), '/api/account/resetPwd'),

  /** Kind 1: the terms; else the privacy policy. */
  URL_AGREEMENT: (kind: number): string =>
    join(addresses.web, kind === 1 ? '/Zorvane%20Terms%20&%20Conditions.htm' : '/Zorvane%20Privacy%20Policy.htm'),

  NoticeUrl: (): string => join(addresses.notices, '/agreement/CfgGongGao.json'),

  /** Confirms the old phone of a phone change. */
  OldPCodeUrl: (oldphone: string, code: string): string => join(web(), '/api/account/changephone', { oldphone, code }),

  /** Binds the new phone. Takes a form by POST: `oldphone`, `oldcode`, `newphone`, `code`, `pwd`. */
  NewPCodeUrl1: (): string => join(web(), '/api/account/changephone'),

  /** What a player agrees to who has an account deleted or takes that back, by the channel's own form or the game's. */
  URL_DELETION_TERMS: (isWithdrawal: boolean, isOfficial: boolean): string =>
    join(addresses.web, `/agreement/${isWithdrawal ? 'keep' : 'delete'}_${isOfficial ? 'official' : 'channel'}.htm`),

  /** A numbered tracking point. */
  RecodeUrl: (point: number, UserID: number): string =>
    join(web(), '/api/task/user_Burying_point', { point_ID: point, UserID, SpreaderID: AppConfig.release.APP_CHANEL }),

  ERROR_POCHAN_LOG: (msg: string): string => join(web(), '/home/log/info_log', { msg }),

  /** Takes a form by POST. */
  ERROR_OSS_LOG: (): string => join(addresses.web, '/home/log/error_log'),

  /** Whether the login is open, and the notice when it isn't. */
  URL_CHK: (): string => join(configuration(), '/client/get_channel', { SpreaderID: -2 }),

  /** What is new: callers add the language and ".txt". */
  URL_VERSION: (): string => join(addresses.updates, '/newversiontips/'),

  /** Takes an account's deletion back, by POST of JSON. */
  URL_ACCOUNTLOGOFF: (): string => {
    const { SERVER_HOST, SERVER_PORT } = AppConfig.release;
    const { game, port } = addresses.local;
    // The local server has one port for everything.
    return `${SERVER_HOST.replace(/^ws/, 'http')}:${SERVER_HOST === game && SERVER_PORT === port ? port : 7778}/revoke`;
  },

  /** Takes an order of whatever is sold in the game. */
  URL_WEB_ORDER: (path: string, query: Query = {}): string => join(addresses.web, path, query),

  /** The same while payments take their test road. */
  URL_TEST_ORDER: (query: Query): string =>
    join(addresses.development ? `${addresses.development}:${mainPort}` : addresses.web, '/home/alipay/pay', query),

  /** Takes what a phone is. */
  URL_DEVICE: (query: Query): string => join(addresses.web, '/index.php/api/channel/user_device', query),

  /** Takes an order of the maker's own payment service, and answers where it is paid for. */
  URL_ORDER: (path: string, query: Query): string => join(addresses.orders, path, query),

  /** Where such an order is paid for in a computer's browser. */
  URL_PAY_PAGE: (name: string, query: Query): string => join(addresses.payPages, `/webPay/${name}.html`, query),

  /** Brings a friend into the game, who then knows by whom. */
  URL_SHARE(UserID: number): string {
    const page = AppConfig.release.APP_CHANEL < 20_000 ? 'shareindex' : 'sharekqvdindex';
    return `${join(addresses.web, `/catchfish/${page}.html`)}#inviteUid=${UserID}`;
  },

  /** Versions and their packages. */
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

/** The development server at a port, while it is to be used. */
function development(port: number): string | undefined {
  return AppConfig.release.DE_BUG && addresses.development ? `${addresses.development}:${port}` : undefined;
}

function join(base: string, path: string, query: Query = {}): string {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return base + path + (pairs.length > 0 ? `?${pairs.join('&')}` : '');
}
