import type { ChannelRow, Me } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { Sha1 } from '../Sha1';
import { digest, pairs, pick } from '../signs';

// Channels that mainly want reports about their players.

/** Players log in with the game's own accounts. */
export const BNLManager: ChannelRow = {
  app: '113',
  login() {},
  hears: {
    sdw(sdk, me) {
      if (me.isNew) registerPlayer(sdk, me);
      else {
        const login = { account_id: me.id, channel_id: 'wanba', game_appid: sdk.app, sub_channel_id: 'test_sub_channel_id' };
        tell(sdk, '/api/web/login', login, ({ msg }) => msg === '用户不存在,请先注册' && registerPlayer(sdk, me));
      }
      tell(sdk, '/api/web/create_role', {
        account_id: me.id,
        game_appid: sdk.app,
        nickname: escaped(me.name),
        role_id: me.id,
        server_id: 1,
        server_name: escaped('大厅'),
      });
    },
    bnl(sdk, me) {
      const { order } = sdk.kept;
      if (!order?.amount || sdk.vouchers === 0) return;
      sdk.kept.order = null;
      tell(sdk, '/api/web/order', {
        account_id: me.id,
        game_appid: sdk.app,
        goods_count: 1,
        goods_identifier: order.goods_id,
        goods_name: escaped(order.goods_name),
        order_sn: order.order,
        pay_amount: order.amount,
        role_id: me.id,
        role_name: escaped(me.name),
        server_id: '1',
        server_name: 'hall',
      });
    },
  },
  order: '/home/wxpay10000/wxpay',
  remembers(sdk, data) {
    sdk.kept.order = pick(data, 'goods_name', 'goods_id', 'amount', 'order');
  },
};

function registerPlayer(sdk: ChannelSDK, me: Me): void {
  const player = { account_id: me.id, channel_id: 'wanba', game_appid: sdk.app };
  tell(sdk, '/api/web/userinfo', { ...player, shareid: 0, sub_channel_id: 'test_sub_channel_id' });
}

function tell(sdk: ChannelSDK, path: string, record: object, heard?: (answer: { msg?: unknown }) => void): void {
  sdk.tell(path, { ...record, sign: Sha1(`${pairs(record)}&secret_key=${sdk.key}`) }, heard);
}

/** Replaces Chinese characters by their escape codes, as in JavaScript. */
function escaped(text: unknown): unknown {
  return typeof text === 'string' ? text.replace(/[\u4e00-\u9fa5]/g, (character) => `\\u${character.charCodeAt(0).toString(16)}`) : text;
}

/** This channel counts its players' lottery tickets. */
export const JJWQPManager: ChannelRow = {
  prefix: 'jjw_10073_',
  user: 'regid',
  login(sdk) {
    const user = sdk.query('regid');
    if (user) sdk.enter(user);
    else sdk.refuse('参数缺失');
  },
  hears: {
    sdw(sdk, me) {
      const player = { uid: me.id, regid: sdk.UniqueID, uname: me.name, key: digest(`${me.id}${sdk.UniqueID}${sdk.key}`) };
      sdk.askChannel('reports', '/returns/userinfo/account.ashx', player);
      countTickets(sdk, me);
    },
    jjw: countTickets,
    bnl: countTickets,
  },
};

function countTickets(sdk: ChannelSDK, me: Me): void {
  sdk.ask('/home/activity/lottery_amount', { user_id: me.id });
}
