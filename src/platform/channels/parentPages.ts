import { succeeded } from '../answers';
import type { ChannelRow, Me } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { pick } from '../signs';

// Channels that show the game in a frame and receive messages from it.

export const GHuiManager: ChannelRow = {
  prefix: 'gh_10080',
  app: 1510,
  link: { text: 'appid={appid}&time={time}&userid={userid}&{key}', user: 'userid', refusal: '验签失败' },
  logOut(sdk) {
    sdk.showLogin();
    sdk.post('parent', JSON.stringify({ action: 'logout' }));
  },
  hears: {
    sdw(sdk, me) {
      const record = {
        action: me.isNew ? 'createrole' : 'begingame',
        appid: sdk.app,
        userid: sdk.UniqueID,
        roleid: me.id,
        rolename: me.name,
        rolelevel: me.level,
        serverid: 1,
        servername: 'hall',
        time: sdk.now,
        vip: me.vip,
        profession: 'player',
        rolepower: me.power,
      };
      const { appid, userid, roleid, time } = record;
      sdk.post('parent', JSON.stringify(sdk.signed(record, `${appid}${userid}${roleid}${time}${sdk.key}`)));
    },
  },
  order: '/home/Pay10080/order',
  asks: (sdk, me) => ({ roleid: sdk.UniqueID, rolename: me.name }),
  accepts: succeeded,
  pays: (sdk, data) => sdk.post('parent', JSON.stringify(data)),
};

export const IQiYiManager: ChannelRow = {
  prefix: 'iqiyi_10076_',
  app: 11425,
  link: {
    text: 'user_id={user_id}&agent={agent}&is_adult={is_adult}&server_id={server_id}&time={time}&key={key}',
    user: 'user_id',
    refusal: '签名校验失败',
  },
  hears: { sdw: countPlayer },
  order: '/home/Pay10076/order',
  pays(sdk, data) {
    const order = { game_id: sdk.app, user_id: sdk.UniqueID, server_id: 1, ...pick(data, 'money', 'extra_param', 'cp_order_id') };
    sdk.post('parent', { payorder: 'pay', payparam: sdk.form(order) });
  },
};

/** It shares its players with the channel above, so the prefix is the same. */
export const IQiYih5Manager: ChannelRow = {
  prefix: 'iqiyi_10076_',
  app: 11422,
  link: { text: 'user_id={user_id}&agent={agent}&time={time}&key={key}', user: 'user_id', refusal: '签名校验失败' },
  start(sdk) {
    sdk.post('top', { type: 'dataCount', msg: 'server' });
    sdk.post('parent', { position: 'game_load', data: 'success' });
  },
  hears: { sdw: countPlayer },
  order: '/home/Pay10077/order',
  pays(sdk, data) {
    const order = { game_id: sdk.app, user_id: sdk.UniqueID, server_id: 1, ...pick(data, 'money', 'extra_param') };
    sdk.post('parent', sdk.form(order));
  },
};

/** This channel has two ids for each player. */
export const STangManager: ChannelRow = {
  prefix: 'st759_',
  link: { text: '{openid}{userid}{logintime}{sid}{isAdult}{key}', user: 'openid', refusal: '验签失败' },
  hears: {
    sdw(sdk, me) {
      sdk.post('parent', {
        method: 'report',
        isCreateRole: me.isNew ? 1 : 0,
        userid: sdk.query('userid'),
        openid: sdk.UniqueID,
        fightvalue: me.power,
        serverId: 1,
        serverName: '大厅',
        userRoleName: me.name,
        userRoleId: me.id,
        userRoleBalance: me.gold,
        vipLevel: me.vip,
        userRoleLevel: me.level,
      });
    },
  },
  order: '/home/tang10027/order',
  asks: (sdk) => ({ uid: sdk.query('userid'), openid: sdk.UniqueID, sid: sdk.query('sid') }),
  accepts: succeeded,
  isBare: true,
  pays(sdk, order, me) {
    sdk.post('parent', {
      userid: sdk.query('userid'),
      gid: order.gid,
      sid: sdk.query('sid'),
      money: order.money,
      gamename: encodeURIComponent('Zorvane'),
      cp_trade_no: order.cp_trade_no,
      openid: sdk.UniqueID,
      method: 'pay',
      item: encodeURIComponent(String(order.item)),
      roleid: me.id,
      rolename: encodeURIComponent(me.name),
      sign: order.sign,
    });
  },
};

function countPlayer(sdk: ChannelSDK, me: Me): void {
  if (me.isNew) sdk.post('parent', { type: 'dataCount', msg: 'role' });
  sdk.post('parent', { type: 'dataCount', msg: 'start' });
}
