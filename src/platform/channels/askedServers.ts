/*
 * Holds rows that `ChannelSDK` reads to log in, report and pay. A login ends in `sdk.enter`, with
 * an id that comes from a server's answer or from a callback of the host. Entering sets
 * `UniqueID`, which reports and orders use later, so they depend on a finished login. Orders come
 * from the backend, pass `accepts`, and are then reshaped by `pays` for the surrounding page or
 * app.
 */
import { dataOf, type Fields, succeeded } from '../answers';
import type { ChannelRow, Me } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { openPage } from '../openPage';
import { digest } from '../signs';

// Channels where a server tells who the player is, or whose app receives data through addresses that begin with "js://".

const isOrdered = ({ code }: Fields) => code === 'success';

/** The channel's page must be ready before it accepts reports. */
export const QyxManager: ChannelRow = {
  host: 'qttGame',
  start(sdk) {
    if (!sdk.host) return;
    sdk.call('ready', () => {
      // `gameName` also marks that the page is ready: while it is undefined, `qyx` drops reports.
      // The empty text lets the `load` report through before the real name is set.
      sdk.kept.gameName = '';
      sdk.dateReport({ type: 'load', sdkName: 'qyx' });
      sdk.kept.gameName = sdk.query('app_name') || 'Zorvane';
    });
  },
  login(sdk) {
    const known = (answer: Fields) => {
      // The code may be 0 or "0". If it is missing, `Number` returns NaN and the login is refused.
      const player = Number(answer.code) === 0 ? dataOf(answer) : null;
      if (!player) {
        sdk.refuse(String(answer.message ?? ''));
        return;
      }
      // Two ids are in use: `open_id` goes into reports and payments, while `union_id` becomes the
      // account's name.
      sdk.kept.openid = String(player.open_id ?? '');
      sdk.enter(player.union_id, player.nickname);
    };
    const { sampleLogin } = sdk.settings;
    // Without the channel's page there is no ticket to ask with, so a sample answer from the
    // settings can take the server's place.
    if (sdk.host) sdk.ask('/home/pay10002/get_uuid', { platform: sdk.query('platform'), ticket: sdk.query('ticket') }, known);
    else if (sampleLogin) known(JSON.parse(sampleLogin));
  },
  hears: {
    qyx(sdk, _me, report) {
      const { gameName, openid } = sdk.kept;
      if (gameName === undefined) return;
      // An empty `openid` adds no field. That is the case for the `load` report if it is sent
      // before the login.
      sdk.call('reportData', { ...report, ...(openid && { open_id: openid }), app_id: sdk.app, game_name: gameName });
    },
  },
  order: '/home/pay10002/pay',
  accepts: isOrdered,
  pays(sdk, { amount, CALLBACKURL, order }) {
    sdk.call('pay', {
      platform: sdk.query('platform') || 'qtt',
      land: 1,
      gameName: sdk.kept.gameName ?? '',
      money: amount,
      notifyUrl: CALLBACKURL,
      openId: sdk.kept.openid ?? '',
      appId: sdk.app,
      ext: JSON.stringify({ order }),
    });
  },
};

/**
 * With channel code 10062, `on` replaces the prefix, `hears` and the order path. The login,
 * `asks`, `accepts` and `pays` stay the same.
 */
export const XkwManager: ChannelRow = {
  prefix: 'xkw_10024_',
  login(sdk) {
    const [time, appid, u_token] = [sdk.query('time'), sdk.app, sdk.query('u_token')];
    // The parts are joined without separators, in this order: time 5, app 12 and token "ab" give
    // "512ab" followed by the key. The key itself isn't sent.
    const sign = digest(`${time}${appid}${u_token}${sdk.key}`);
    const known = ({ code, data }: Fields) => {
      // `String` lets true, "true", 1 and "1" all count as success. If the answer has no `data`,
      // `enter` gets undefined and does nothing.
      if (['true', '1'].includes(String(code))) sdk.enter((data as Fields | undefined)?.uid);
      else sdk.refuse();
    };
    sdk.askChannel('logins', '/', { ct: 'h5login', ac: 'play', time, appid, u_token, sign }, known);
  },
  hears: { sdw: (sdk, me) => notify(sdk, me, 10024) },
  order: '/home/pay10024/order',
  on: { 10062: { prefix: 'jiaozi_', hears: { sdw: (sdk, me) => notify(sdk, me, 10062) }, order: '/home/pay10062/order' } },
  asks: (sdk) => ({ uid: sdk.UniqueID }),
  accepts: isOrdered,
  pays(sdk, { amount, serverid, extinfo, sign }) {
    sdk.post('parent', { money: amount, appid: sdk.app, serverid, uid: sdk.UniqueID, amount, extinfo, sign });
  },
};

function notify(sdk: ChannelSDK, me: Me, code: number): void {
  const role = { userid: sdk.UniqueID, servername: '大厅', role_name: me.name, level: me.level, charid: me.id };
  sdk.ask(`/home/pay${code}/dataNotify`, role);
}

/** With most channel codes, it can only open pages. */
export const WDManager: ChannelRow = {
  prefix: 'bywdacc_',
  host: 'jsSDK',
  start(sdk) {
    if (!sdk.host) return;
    // `login` passes no callback, so the player's name can only arrive here. Both callbacks must
    // be set before the login is called.
    sdk.host.loginCallback = (user: string) => sdk.enter(user);
    sdk.host.logoutCallback = () => sdk.showLogin();
  },
  login: (sdk) => sdk.call('login'),
  opens(sdk, url) {
    if (sdk.host) say(sdk, 'pay', { url });
    else openPage(url);
  },
  order: '',
  on: {
    20003: {
      hears: {
        sdw(sdk, me, report) {
          say(sdk, 'dateReport', {
            ...report,
            isCreateRole: me.isNew,
            roleCreateTime: sdk.registered,
            uid: sdk.UniqueID,
            roleName: me.name,
            roleID: `${me.id}`,
            rolePower: me.power,
            roleVip: me.vip,
            gold: me.gold,
            serverID: '1',
            serverName: '大厅',
            roleLevel: me.level,
          });
        },
      },
      order: '/home/pay20003/order',
    },
  },
  accepts: succeeded,
  // An empty `order` makes `pay` ask for nothing outside the chat app, so it takes code 20003,
  // which sets a path, to get here.
  pays(sdk, { goodsID, goodsName, amount, cpOrderID }, me) {
    say(sdk, 'pay', {
      uid: sdk.UniqueID,
      serverId: 1,
      serverName: '捕鱼',
      userRoleName: me.name,
      userRoleId: me.id,
      userLevel: me.level,
      userServer: '大厅',
      roleID: `${me.id}`,
      productID: goodsID,
      productNAME: goodsName,
      amount,
      cpOrderID,
    });
  },
};

/** The app reads the values as they are, without any encoding. Empty values are left out. */
function say(sdk: ChannelSDK, method: 'pay' | 'dateReport', record: object): void {
  // This drops 0 and false as well as "": `{ amount: 6, roleVip: 0 }` becomes "amount=6".
  const set = Object.entries(record).filter(([, value]) => value);
  sdk.call(method, `js://${method}?${set.map(([name, value]) => `${name}=${value}`).join('&')}`);
}
