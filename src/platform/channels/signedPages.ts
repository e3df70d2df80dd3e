import type { ChannelRow } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { channelCode } from '../page';
import { pairs, pick } from '../signs';

// Channels with a signed link, whose pages offer their own objects or functions.

const refusal = '签名校验失败';
const hall = { serverid: '1', servername: 'hall' };
const minutesOfDay = 1440;

export const HeiMaManager: ChannelRow = {
  prefix: 'hm_10064_',
  host: 'heima_sdk',
  link: {
    text: 'heima_appid={app}&heima_idverify={heima_idverify}&heima_openid={heima_openid}&heima_time={heima_time}&{key}',
    user: 'heima_openid',
    sign: 'heima_sign',
  },
  start(sdk) {
    if (sdk.host) sdk.call('init', { appid: sdk.app, openid: sdk.query('heima_openid') }, sdk.log);
  },
  hears: {
    sdw(sdk, me) {
      sdk.call('reportRoleStatus', {
        is_create: me.isNew,
        openid: sdk.UniqueID,
        appid: sdk.app,
        server_id: '1',
        server_name: '大厅',
        role_id: me.id,
        role_name: me.name,
        role_vip: me.vip,
        role_level: me.level,
        fight_value: me.power,
      });
    },
  },
  shares(sdk, done) {
    sdk.call('showShare');
    sdk.call('onShareOK', () => done?.());
  },
  order: '/home/Pay10064/order',
  asks: (sdk, me) => ({
    openid: sdk.UniqueID,
    role_id: me.id,
    role_name: me.name,
    role_level: me.level,
    role_balance: me.gold,
    role_vip: me.vip,
    party_id: '0',
    party_name: 'empty',
    fight_value: me.power,
  }),
  pays: (sdk, data) => sdk.call('pay', data),
};

export const LvYeManager: ChannelRow = {
  prefix: 'ly_10039_',
  app: 1656,
  host: 'CY_GAME_SDK',
  link: { text: 'gameId={app}&time={time}&uid={uid}&userName={userName}&key={key}', user: 'uid', nick: 'userName' },
  start(sdk) {
    const heard = { success: sdk.log };
    if (sdk.host) sdk.call('config', { gameId: sdk.app, pay: heard, share: heard, uploadGameRole: heard });
  },
  hears: {
    sdw(sdk, me) {
      sdk.call('uploadGameRole', {
        loginType: me.isNew ? 2 : 1,
        uid: sdk.UniqueID,
        gameId: sdk.app,
        serverId: '1',
        serverName: '大厅',
        userRoleId: me.id,
        userRoleName: me.name,
        vipLevel: me.vip,
        userRoleLevel: me.level,
        rebornLevel: 'no',
        gameRolePower: me.power,
      });
    },
    onRepeatLogin: (sdk) => void sdk.call('repeatLogin'),
  },
  order: '/home/Pay10039/order',
  asks: (sdk, me) => ({ uid: sdk.UniqueID, role: me.name, server: 1 }),
  isBare: true,
  pays: (sdk, order) => sdk.call('pay', { ...order, signType: 'md5' }),
};

export const Game8UManager: ChannelRow = {
  prefix: 'game8u_10074_',
  app: 5250,
  link: { text: 'uid={uid}&appid={app}&time={time}&appkey={key}', user: 'uid', refusal },
  hears: {
    sdw(sdk, me) {
      sdk.call('game8u_reportrole', {
        datatype: me.isNew ? 2 : 3,
        roleid: me.id,
        rolename: me.name,
        rolelevel: me.level,
        ...hall,
        fightvalue: me.power,
        moneynum: me.gold,
        vip: me.vip,
      });
    },
  },
  order: '/home/Pay10074/order',
  pays(sdk, data, me) {
    sdk.call('game8u_pay', {
      uid: sdk.UniqueID,
      appid: sdk.app,
      ...pick(data, 'money', 'goodsName'),
      payFlag: 1,
      ext: data.ext,
      time: Math.floor(sdk.now / 1000),
      roleid: me.id,
      rolename: me.name,
      rolelevel: me.level,
      ...hall,
      cpOrderId: data.ext,
      ...pick(data, 'goodsId', 'desc'),
      count: '1',
      quantifier: '个',
    });
  },
};

export const XCHDManager: ChannelRow = {
  prefix: 'xchd_10079_',
  app: 104,
  host: 'cgcgame',
  link: { text: '{time}{userId}{key}', user: 'userId', refusal },
  order: '/home/Pay10079/order',
  pays(sdk, { orderid, propid, goodsName, money, time, sign }) {
    sdk.call('payV3', sdk.app, orderid, '1', propid, goodsName, money, time, '', sign, () => {});
  },
};

/** This channel counts how long its players play, and asks for their real names itself. */
export const TTOSManager: ChannelRow = {
  prefix: '7717_10047_',
  app: 1114,
  host: 'XVU_SDK',
  link: { text: 'back_url={back_url}&gid={gid}&time={time}&uid={uid}{key}', user: 'uid', refusal },
  start: (sdk) => sdk.call('setFcmCallback', () => sdk.setVerified(true)),
  checksName: (sdk) => sdk.call('showFcm'),
  hears: {
    sdw(sdk, me) {
      sdk.setVerified(Number(sdk.host?.cardAge) > 0);
      const [uid, rname, glevel] = [sdk.UniqueID, me.name, me.level];
      const record = {
        uid,
        gid: sdk.app,
        sid: 1,
        rname,
        role_id: me.id,
        glevel,
        relevel: glevel,
        fightvalue: me.gold,
        viplevel: me.vip,
        onlinetime: me.days * minutesOfDay,
      };
      const text = pairs({ gid: sdk.app, glevel, rname, sid: 1, uid }) + sdk.key;
      sdk.askChannel('reports', '/game/report/userinfo', sdk.signed(record, text));
      announce(sdk, true);
    },
    sdkBase(sdk) {
      if (sdk.kept.isAnnounced) announce(sdk, false);
    },
  },
  order: '/home/Pay10047/order',
  asks: (sdk, me) => ({ gid: sdk.app, sid: 1, role_name: me.name, uid: sdk.UniqueID }),
  pays(sdk, data) {
    const order = pick(data, 'gid', 'amount', 'uid', 'role_name', 'sid', 'ext', 'rmb', 'goods_id', 'time', 'sign');
    sdk.leadAway(`/pay/hook?${sdk.form(order)}`);
  },
};

function announce(sdk: ChannelSDK, isThere: boolean): void {
  sdk.kept.isAnnounced = isThere;
  const [uid, gid, bt, ot] = [sdk.UniqueID, sdk.app, isThere ? 1 : 0, Math.floor(sdk.now / 1000)];
  const record = sdk.signed({ uid, gid, bt, ot }, pairs({ bt, gid, ot, uid }) + sdk.key);
  sdk.askChannel('logins', '/admin/fcm/loginout', record);
}

export const YMXKManager: ChannelRow = {
  prefix: 'ymxk_10045_',
  app: 'Zorvane',
  host: 'GsH5SDK',
  link: {
    text: 'secret_key={key}&server_id={server_id}&timestamp={timestamp}&user_id={user_id}',
    user: 'user_id',
    refusal,
  },
  hears: {
    sdw(sdk, me) {
      const game = { app_id: sdk.app, fighting: me.power, roleId: me.id, roleName: me.name, level: me.level };
      const place = { serverId: '1', serverName: 'hall', user_id: sdk.UniqueID };
      const record = sdk.signed({ ...game, ...place }, pairs({ ...game, secret_key: sdk.key, ...place }));
      sdk.askChannel('reports', '/GameUnionOperationPlatform/GameRoles/UploadRoleInfo', record);
    },
  },
  order: '/home/Pay10045/order',
  asks: (sdk, me) => ({ gameaccount: me.id, server_id: 1, user_id: sdk.UniqueID }),
  pays(sdk, data) {
    const order = pick(data, 'app_id', 'user_id', 'bill_no', 'server_id', 'gameaccount', 'ext', 'total_fee', 'sign');
    sdk.call('GsOpenPay', { pay: true, ...order });
  },
};

const gkey = 'Zorvaneh5';

export const Yx360Manager: ChannelRow = {
  prefix: 'yx360_10046_',
  app: 908,
  host: 'h5Game360',
  link: { text: 'qid={qid}&time={time}&server_id={server_id}{key}', user: 'qid', lasts: 900, refusal },
  login(sdk) {
    if (sdk.host) sdk.enterByLink();
  },
  hears: {
    sdw(sdk, me) {
      sdk.ask('/home/Pay10046/report', {
        interface: me.isNew ? 'create_role' : 'login',
        gid: sdk.app,
        sid: 1,
        oldsid: 1,
        roleid: `${me.id}`,
        user: sdk.UniqueID,
        dept: 38,
        time: sdk.serverTime,
        gname: gkey,
        rolename: me.name,
        level: me.level,
        ip: '',
      });
    },
  },
  order: '/home/pay10046/order',
  asks: (sdk) => ({ gkey, gname: 'Zorvane', qid: sdk.UniqueID }),
  pays(sdk, data) {
    const names = sdk.page('CONST360') as { EVENT: { BUY: { START: string } } } | undefined;
    sdk.call('emit', names?.EVENT.BUY.START, data);
  },
};

/** The channel's app shows the page in a frame, and its link says which of its games this is. */
export const YouYouManager: ChannelRow = {
  prefix: 'yy_{appid}_',
  link: { text: '{appid}{userid}', user: 'userid', isUpperCase: true, refusal },
  login(sdk) {
    sdk.app = sdk.query('appid');
    if (sdk.holds) sdk.channel = channelCode(sdk.app) || sdk.channel;
    sdk.enterByLink();
  },
  order: '/home/Pay10041/order',
  on: { 10044: { order: '/home/Pay10044/order' } },
  pays(sdk, { order_id, price, shopname }) {
    sdk.openApp(`pay?${sdk.form({ orderid: order_id, price, shopname, count: 1, appid: sdk.app })}`);
  },
};
