import type { Fields } from '../answers';
import type { ChannelRow } from '../ChannelRow';
import { getQuery } from '../page';
import { digest, pick } from '../signs';

// Channels that name the player without a signature that the game could check.

const hall = { serverID: '1', serverName: '大厅' };

export const CzManager: ChannelRow = {
  host: 'ZJ_SDK_CLIENT',
  user: 'uid',
  login(sdk) {
    if (!sdk.host) return;
    const user = sdk.query('uid');
    if (user) sdk.enter(user);
    else sdk.call('login');
  },
  hears: {
    sdw(sdk, me, report) {
      const role = { roleName: me.name, roleID: `${me.id}`, rolePower: me.power, roleVip: me.vip, gold: me.gold };
      if (sdk.host) sdk.call('reportRoleInfo', { ...report, type: me.isNew ? 0 : 2, ...role, ...hall, roleLevel: me.level });
    },
  },
  shares: (sdk) => sdk.call('share'),
  order: '/home/pay20002/order',
  accepts: ({ code }) => code === 'success',
  pays(sdk, { money, productName, orderId, stroeid }, me) {
    sdk.call('loadPayBox', {
      roleID: me.id,
      money,
      productName,
      roleName: me.name,
      ...hall,
      extension: orderId,
      productDesc: productName,
      productID: stroeid,
      vip: me.vip,
      ext: orderId,
    });
  },
};

export const JdjcManager: ChannelRow = {
  prefix: 'jdjc_10025_',
  login(sdk) {
    sdk.post('parent', 'ok');
    sdk.call('JDCYLogin', ({ ticket }: { ticket?: string }) => sdk.enter(ticket));
  },
  order: '/home/pay10025/order',
  on: { 20006: { order: '/home/pay20006/order' } },
  asks: (sdk) => ({ userPin: sdk.UniqueID }),
  accepts: ({ code }) => code === 'success',
  pays: (sdk, { url }) => sdk.call('JDCYPay', url),
};

/**
 * The page's link must contain all parameters, but only the player's id must have a value. The signature can't be checked, because the game
 * doesn't know the key.
 */
export const S7KManager: ChannelRow = {
  prefix: '7k_10040_',
  host: 'K7_SDK',
  user: 'userid',
  login(sdk) {
    const user = sdk.query('userid');
    const isWhole = ['vaildCode', 'sign', 'time'].every((name) => getQuery(name) !== null);
    if (user && isWhole) sdk.enter(user, sdk.query('username'));
    else sdk.refuse('签名校验失败');
  },
  hears: {
    sdw(sdk, me) {
      const role = { serverid: 1, servername: '大厅', roleid: me.id, rolename: me.name, rolelevel: me.level };
      sdk.call('RoleInfo', { ...role, appkey: sdk.key, account: sdk.UniqueID });
    },
  },
  order: '/home/Pay10040/order',
  asks: (sdk, me) => ({ uid: sdk.UniqueID, role: me.name, server: 1 }),
  isBare: true,
  accepts: ({ code }) => Boolean(code),
  pays: (sdk, { code }) => sdk.call('Pay', { safeCode: code }),
};

interface TianJiLogin {
  userid: string;
  username: string;
  appkey: string;
  time: string | number;
  sign: string;
}

const isFine = ({ code }: Fields) => String(code) === '200';

export const TianJiManager: ChannelRow = {
  prefix: 'tianji_',
  // The page calls this function when the player has logged out.
  start: (sdk) =>
    sdk.offer('outData', (data) => {
      sdk.log(data);
      sdk.showLogin();
    }),
  login(sdk) {
    sdk.await('login', (answer) => {
      if (!isFine(answer)) return;
      const { userid, username, appkey, time, sign } = answer.data as TianJiLogin;
      if (digest(`username=${username}&appkey=${appkey}&logintime=${time}`) === sign) sdk.enter(userid, username);
      else sdk.log('签名验证失败');
    });
  },
  logOut: (sdk) => sdk.await('logout', sdk.log),
  hears: {
    sdw(sdk, me) {
      sdk.call('upRole', {
        datatype: me.isNew ? '2' : '1',
        roleid: me.id,
        rolename: me.name,
        rolelevel: me.level,
        serverid: '1',
        servername: 'hall',
        moneynum: me.gold,
        uid: sdk.getChanelUniqID(),
        attach: '0',
      });
    },
  },
  order: '/home/Pay10061/order',
  accepts: isFine,
  pays(sdk, { productName, productId, productDesc, attach, price }, me) {
    const role = { roleid: me.id, rolename: me.name, rolelevel: me.level, serverid: '1', serverName: 'hall' };
    sdk.call('sendNew', { ...role, productname: productName, ProductId: productId, productdesc: productDesc, attach, price });
  },
};

/** The number in the prefix belongs to another channel, but existing accounts contain it. */
export const TYYManager: ChannelRow = {
  prefix: 'tyy_10025_',
  host: 'manbah5sdk',
  makes: [],
  start(sdk) {
    sdk.kept.user = (sdk.call('init') as Fields | null | undefined) ?? undefined;
  },
  login: (sdk) => sdk.enter(sdk.kept.user?.mbUserId),
  hears: {
    sdw(sdk, me) {
      sdk.call('gradeReport', {
        roleid: me.id,
        rolename: me.name,
        rolelevel: me.level,
        zoneid: '1',
        zonename: '大厅',
        balance: me.gold,
        vip: me.vip,
        partyname: '无工会',
        attach: '{}',
      });
    },
  },
  order: '/home/pay10028/order',
  asks: (sdk) => ({ userPin: sdk.UniqueID }),
  isBare: true,
  accepts: ({ cporder_sn }) => Boolean(cporder_sn),
  pays(sdk, order, me) {
    sdk.call('pay', { roleid: me.id, ...pick(order, 'amount', 'cporder_sn', 'product_name'), attach: order.cporder_sn });
  },
};
