/*
 * Describes channels by the calls that `ChannelSDK` makes on the page's own SDK object. The
 * login's callback hands the player's id to `sdk.enter`, which fills `UniqueID` and `NickName`.
 * Reports and orders read these fields, so they carry the right player only after a login. Where a
 * row has `pays`, the backend creates the order first, and the row renames its fields for the
 * host.
 */
import { nameOf, succeeded } from '../answers';
import type { ChannelRow, Me } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { pick } from '../signs';

// Channels whose pages include an SDK. It logs the player in, receives reports, and takes payments.

const ignore = () => {};

interface QuickLogin {
  status: boolean;
  data: { uid: string; username: string };
  message?: string;
}

/**
 * Reports and orders share these fields, so both name the same role.
 */
const quickRole = (sdk: ChannelSDK, me: Me) => ({
  uid: sdk.UniqueID,
  username: sdk.NickName,
  serverId: 1,
  serverName: '捕鱼',
  userRoleName: me.name,
  userRoleId: me.id,
});

export const QuickManager: ChannelRow = {
  host: 'QuickSDK',
  start(sdk) {
    if (!sdk.host) return;
    sdk.call('init', sdk.app, sdk.key, true, sdk.log);
    sdk.call('setLogoutNotification', () => sdk.showLogin());
    sdk.call('setSwitchAccountNotification', ({ status, data }: QuickLogin) => {
      // The old player may still be connected. `change` therefore disconnects and loads the login
      // scene before it enters with the new id.
      if (status) sdk.change(data.uid, data.username);
    });
  },
  login(sdk) {
    sdk.call('login', ({ status, data, message }: QuickLogin) => {
      if (status) sdk.enter(data.uid, data.username);
      else sdk.log(message);
    });
  },
  hears: {
    sdw(sdk, me, report) {
      const record = {
        ...report,
        isCreateRole: me.isNew,
        roleCreateTime: sdk.registered,
        ...quickRole(sdk, me),
        userRoleBalance: me.gold,
        vipLevel: me.vip,
        userRoleLevel: me.level,
        partyId: 0,
        partyName: '',
      };
      sdk.call('uploadGameRoleInfo', JSON.stringify(record), sdk.log);
    },
  },
  order: '/home/pay20001/order',
  on: { 10060: { order: '/home/Pay10060/order' } },
  accepts: succeeded,
  // The backend's `cpOrderID` is sent twice, as `cpOrderNo` and as `extrasParams`.
  pays(sdk, { cpOrderID, amount, goodsName, callbackUrl, goodsID }, me) {
    const order = {
      productCode: sdk.app,
      ...quickRole(sdk, me),
      userLevel: me.level,
      userServer: '大厅',
      cpOrderNo: cpOrderID,
      amount,
      subject: goodsName,
      desc: goodsName,
      callbackUrl,
      extrasParams: cpOrderID,
      goodsId: goodsID,
      count: 1,
      quantifier: '个',
    };
    sdk.call('pay', JSON.stringify(order), sdk.log);
  },
};

/**
 * The empty `on` matters: the copied one would replace this order path if the channel code were
 * 10060.
 */
export const BBManager: ChannelRow = { ...QuickManager, prefix: 'bb_20003_', order: '/home/pay20003/order', on: {} };

interface XiaoMiLogin {
  data: { appAccountId: string; session: string };
}

export const XiaoMiManager: ChannelRow = {
  prefix: 'xm_10031_',
  host: 'qg',
  login(sdk) {
    sdk.call('login', {
      success({ data: { appAccountId, session } }: XiaoMiLogin) {
        // The session is kept because `asks` sends it again with each order. The player enters
        // only after the backend has confirmed it.
        sdk.kept.session = session;
        sdk.ask('/home/pay10031/verifySession', { session, uid: appAccountId }, (answer) => {
          if (succeeded(answer)) sdk.enter(appAccountId);
        });
      },
      fail: sdk.log,
      complete: sdk.log,
    });
  },
  order: '/home/pay10031/order',
  // These fields are spread over the usual ones, so 763 replaces the game's own channel code in
  // the request, while `userid` and `stroeid` stay.
  asks: (sdk) => ({ channel: 763, appAccountId: sdk.UniqueID, session: sdk.kept.session ?? '' }),
  accepts: succeeded,
  pays(sdk, data) {
    const names = ['appId', 'appAccountId', 'session', 'cpOrderId', 'cpUserInfo', 'displayName', 'feeValue', 'sign'];
    sdk.call('pay', { orderInfo: pick(data, ...names), success: sdk.log, fail: sdk.log });
  },
};

export const HuaWeiManager: ChannelRow = {
  prefix: 'hwquick_',
  app: 104516777,
  host: 'qg',
  login(sdk) {
    sdk.call('gameLoginWithReal', {
      forceLogin: 1,
      appid: sdk.app,
      success: ({ playerId, displayName }: { playerId: string; displayName: string }) => sdk.enter(playerId, displayName),
      fail: sdk.log,
      complete: sdk.log,
    });
  },
  hears: {
    sdw(sdk, me) {
      const role = { area: 'cn-0', rank: me.level, role: me.name, sociaty: 'none' };
      // The role is sent as an object together with its callbacks, unlike the JSON text in
      // `QuickManager`.
      sdk.call('savePlayerInfoWithReal', { ...role, success: ignore, fail: sdk.log });
    },
  },
  order: '/home/pay10004/order',
  accepts: succeeded,
  // `trade_no` is passed on under its own name and also as `channelExt`.
  pays(sdk, { amount, trade_no, props_name }, me) {
    const order = {
      amount,
      channelExt: trade_no,
      game_appid: sdk.app,
      props_name,
      timestamp: sdk.now,
      trade_no,
      user_id: sdk.UniqueID,
      server_id: '0',
      server_name: '大厅',
      role_id: `${me.id}`,
      role_name: me.name,
      role_level: me.level,
    };
    sdk.call('pay', order, sdk.log);
  },
};

/** The channel's page logs in as soon as it is ready. Payments work as in the game's own web edition. */
export const YinfanManager: ChannelRow = {
  prefix: 'yf_10019_',
  app: '450043',
  host: 'jfsdk',
  start(sdk) {
    if (!sdk.host) return;
    // This early login only stores the name and doesn't enter the game. The player still has to
    // start `login`, which can then enter without asking the host again.
    const onSuccess = () =>
      logIntoYinfan(sdk, (user) => {
        sdk.UniqueID = sdk.NickName = user;
      });
    sdk.call('init', { appId: sdk.app, env: 'production', onSuccess });
  },
  login(sdk) {
    // The name is empty if the early login hasn't finished, has failed or gave no valid id. Then
    // the host is asked now, and its answer leads straight into the game.
    if (sdk.UniqueID) sdk.enter(sdk.UniqueID, sdk.NickName);
    else logIntoYinfan(sdk, (user) => sdk.enter(user, user));
  },
  hears: {
    sdw(sdk, me) {
      const record = { step: '1', level: me.level, serverId: 1, character: me.name };
      // A new player causes two reports, first the level and then the entry; others cause only the
      // second.
      if (me.isNew) sdk.call('reportLevelUp', record);
      sdk.call('reportEnterGame', record);
    },
  },
};

function logIntoYinfan(sdk: ChannelSDK, known: (user: string) => void): void {
  sdk.call('login', {
    // An invalid id becomes "". Stored by `start`, it makes `login` ask again; passed to `enter`,
    // it is ignored.
    onLoginSuccess: ({ userId }: { userId: unknown }) => known(nameOf(userId)),
    onLogout() {
      // Without this, the next `login` would enter as the player who has just logged out.
      sdk.UniqueID = '';
      sdk.showLogin();
    },
  });
}
