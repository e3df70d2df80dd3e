import { succeeded } from '../answers';
import type { ChannelRow } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { digest, pick } from '../signs';

// Channels whose own pages log the player in.

interface XdLogin {
  userId: string;
  token: string;
  tokenExpire: string | number;
  sign: string;
}

/** The signature of a login's answer, in upper case. */
const signOf = (sdk: ChannelSDK, { userId, token, tokenExpire }: XdLogin) =>
  digest([sdk.app, userId, token, tokenExpire, sdk.key].join('|')).toUpperCase();

export const YHSGManager: ChannelRow = {
  prefix: 'yhsg_10058_',
  app: '900501',
  host: 'xdsdk',
  start: initXd,
  login(sdk) {
    if (!sdk.host) return;
    sdk.call('login', {
      onLoginSuccess(answer: XdLogin) {
        if (sdk.key && signOf(sdk, answer) === answer.sign) sdk.enter(answer.userId);
        else sdk.refuse('获取玩家信息失败，请重新登录');
      },
      onLogout: () => sdk.showLogin(),
    });
  },
  hears: {
    sdw(sdk, me) {
      sdk.call('reportLevelUp', { roleId: `${me.id}`, roleLevel: `${me.level}`, roleName: me.name, serverId: '1' });
    },
  },
  order: '/home/Pay10058/order',
  on: { 20009: { prefix: 'yhsg_20009_', app: '900502', order: '/home/Pay20009/order' } },
  accepts: succeeded,
  pays(sdk, data, me) {
    const order = {
      serverId: sdk.channel,
      ...pick(data, 'cpOrderId', 'goodsId', 'goodsName'),
      goodsDesc: data.goodsName,
      goodsNum: 1,
      goodsPrice: data.goodsAmount,
      goodsAmount: data.goodsAmount,
      extraParam: data.extraParam,
      roleID: `${me.id}`,
    };
    sdk.call('pay', { data: order, onFinish: sdk.log, onFail: sdk.log, onCancel: sdk.log });
  },
};

export const YiTeManager: ChannelRow = {
  prefix: 'yt_10033_',
  app: '800108',
  host: 'xdsdk',
  start: initXd,
  login(sdk) {
    if (!sdk.host) return;
    sdk.call('login', {
      onLoginSuccess(answer: XdLogin) {
        // The answer may come so late that the player has logged in otherwise.
        if (!sdk.isAtLogin) return;
        if (sdk.key && signOf(sdk, answer) === String(answer.sign).toUpperCase()) sdk.enter(answer.userId);
        else sdk.refuse();
      },
      onLogout: sdk.log,
    });
  },
  hears: {
    sdw(sdk, me) {
      sdk.call('reportLevelUp', { serverId: '1', roleId: `${me.id}`, roleName: me.name, roleLevel: `${me.level}` });
    },
  },
  order: '/home/pay10033/order',
  asks: (sdk) => ({ uid: sdk.UniqueID }),
  pays(sdk, data, me) {
    const order = {
      serverId: '1',
      ...pick(data, 'cpOrderId', 'goodsId', 'goodsName'),
      goodsDesc: data.goodsName,
      goodsNum: 1,
      goodsPrice: data.goodsPrice,
      goodsAmount: data.goodsPrice,
      roleId: `${me.id}`,
      extraParam: data.cpOrderId,
    };
    sdk.call('pay', { data: order, onFinish: sdk.log, onFail: sdk.log, onCancel: sdk.log });
  },
};

function initXd(sdk: ChannelSDK): void {
  if (sdk.host) sdk.call('init', { appId: sdk.app, onSuccess: sdk.log });
}

interface OrangeLogin {
  info: { id?: string; openId?: string; username?: string };
}

export const FqlManager: ChannelRow = {
  host: 'ORANGESDK',
  makes: [{}],
  start: (sdk) => listenTo(sdk, ({ id }) => id),
  login: (sdk) => sdk.call('userLogin'),
  order: '/home/pay10001/order',
  accepts: succeeded,
  pays(sdk, { GoodsID, Title, Price, OrderID }, me) {
    sdk.call('createOrder', {
      serverID: sdk.channel,
      serverNAME: '乐信H5',
      roleID: `${me.id}`,
      roleNAME: me.name,
      productID: GoodsID,
      productNAME: Title,
      amount: Price,
      extension: OrderID,
    });
  },
};

export const KQVDFqlManager: ChannelRow = {
  ...FqlManager,
  prefix: 'kqvdfql_20008_',
  start: (sdk) => listenTo(sdk, ({ openId }) => openId),
  hears: {
    sdw(sdk, me) {
      sdk.call('uploadGameRoleInfo', {
        type: me.isNew ? 2 : 3,
        userID: sdk.UniqueID,
        serverID: '1',
        serverName: 'hall',
        roleID: me.id,
        roleIName: me.name,
        roleLevel: me.level,
        money: me.gold,
      });
    },
  },
  order: '/home/Pay20008/order',
  pays(sdk, data, me) {
    const place = { serverID: '1', serverNAME: 'hall', roleID: `${me.id}`, roleNAME: me.name };
    sdk.call('createOrder', { ...place, ...pick(data, 'productID', 'productNAME', 'amount', 'cporderID', 'extension') });
  },
};

function listenTo(sdk: ChannelSDK, userOf: (info: OrangeLogin['info']) => string | undefined): void {
  if (!sdk.host) return;
  sdk.host.loginCallback = ({ info }: OrangeLogin) => sdk.enter(userOf(info), info.username);
  sdk.host.logoutCallback = () => sdk.showLogin();
}
