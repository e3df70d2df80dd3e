/*
 * Describes channels as rows of data and small functions: how a page's link is signed, how the
 * player is reported, and how an order is requested and paid. The `sdw` functions send the role to
 * the page object named by `host`; `asks` supplies the extra fields of an order request, and
 * `pays` hands the answer to the page. Rows for XG_H5_GAME_SDK mostly extend `sdkPage` and share
 * `reportRole` and `orderRecord`, while `XjmnManager` signs its own texts with every value
 * encoded.
 */
import { type Fields, succeeded } from '../answers';
import type { ChannelRow, Me, SignedLink } from '../ChannelRow';
import type { ChannelSDK } from '../ChannelSDK';
import { pairs, pick } from '../signs';

// Channels whose pages offer one of two similar objects. For both, the key directly follows the last value in the text that is signed.

const hall = { server_id: '1', server_name: 'hall' };
const refusal = '签名校验失败';

/**
 * The names are in alphabetical order and `{key}` has no separator before it. Moving a field
 * changes the hash, and correct links would be refused.
 */
const gameLink: SignedLink = {
  text: 'channelExt={channelExt}&email={email}&game_appid={game_appid}&loginplatform2cp={loginplatform2cp}&new_time={new_time}&sdklogindomain={sdklogindomain}&sdkloginmodel={sdkloginmodel}&user_id={user_id}{key}',
  user: 'user_id',
  refusal,
};
const sdkLink: SignedLink = {
  text: 'agent_id={agent_id}&birthday={birthday}&channelExt={channelExt}&game_appid={game_appid}&loginplatform2cp={loginplatform2cp}&timestamp={timestamp}&user_id={user_id}{key}',
  user: 'user_id',
  refusal,
};

const gameAsks = (sdk: ChannelSDK) => ({
  channelExt: sdk.query('channelExt'),
  sdkloginmodel: sdk.query('sdkloginmodel'),
  user_id: sdk.UniqueID,
});

export const KWYManager: ChannelRow = {
  prefix: 'kwy_10057_',
  host: 'xgGame',
  link: { ...gameLink, nick: 'nickname' },
  hears: {
    sdw(sdk, me) {
      // The fields are laid out so that the spread below yields alphabetical order, from
      // `combat_power` to `user_id`.
      const role = { level: me.level, role_id: me.id, role_name: me.name, ...hall, user_id: sdk.UniqueID };
      sdk.call('jointCreateRole', sdk.signed({ combat_power: me.power, game_appid: sdk.app, ...role }));
      sdk.ask(playerCount, { user_id: me.id });
    },
  },
  order: '/home/Pay10057/order',
  asks: gameAsks,
  // The whole answer is passed on, but `hall` and the role come later and so replace fields of the
  // same name.
  pays: (sdk, data, me) => sdk.call('h5paySdk', { ...data, ...hall, role_id: me.id, role_name: me.name }, sdk.log),
};

export const YiNiuManager: ChannelRow = {
  prefix: 'yiniu_10052_',
  host: 'xgGame',
  link: gameLink,
  hears: {
    sdw(sdk, me) {
      const role = { role_id: me.id, role_name: me.name, ...hall, user_id: sdk.UniqueID };
      // This page method gets a JSON text, whereas the one for `KWYManager` gets the object
      // itself. The signature test relies on the order `game_appid`, `level`, `power`, then the
      // role.
      sdk.call('jointCreateRole', JSON.stringify(sdk.signed({ game_appid: sdk.app, level: me.level, power: me.power, ...role })));
    },
  },
  order: '/home/Pay10052/order',
  asks: gameAsks,
  pays: (sdk, data, me) => sdk.call('h5paySdk', orderRecord(data, me, pick(data, 'sdkloginmodel')), sdk.log),
};

/** What all channels with the object XG_H5_GAME_SDK have in common. */
const sdkPage = {
  host: 'XG_H5_GAME_SDK',
  link: sdkLink,
  asks: (sdk) => ({ channelExt: sdk.query('channelExt'), user_id: sdk.UniqueID }),
  pays: (sdk, data, me) => sdk.call('pay', orderRecord(data, me, {}, { role_level: me.level }), sdk.log),
} satisfies ChannelRow;

/** For channels that want the number of lottery tickets instead of the cannon's multiple. */
const byTickets: ChannelRow['hears'] = {
  // The role is only reported once the second request has been answered. If that answer has
  // another code than 1 or no `byLottery`, no report is sent; a count of 0 is still reported.
  sdw(sdk, me) {
    sdk.ask(playerCount, { user_id: me.id });
    sdk.ask('/home/spread724/getUserInfo', { UserID: me.id }, ({ code, data }) => {
      const tickets = (data as Fields | null | undefined)?.byLottery;
      if (Number(code) === 1 && tickets !== undefined && tickets !== null) reportRole(sdk, me, tickets);
    });
  },
};

/**
 * `sdkPage` and `byTickets` are read while the module loads, so they must stay above the rows that
 * use them.
 */
export const NaLanManager: ChannelRow = { ...sdkPage, prefix: 'nalan_10059_', hears: byTickets, order: '/home/Pay10059/order' };
export const XXGameManager: ChannelRow = { ...sdkPage, prefix: 'xxgame_10049_', hears: byTickets, order: '/home/Pay10049/order' };
export const ZMHYManager: ChannelRow = {
  ...sdkPage,
  prefix: 'zmhy_10063_',
  hears: { sdw: (sdk, me) => reportRole(sdk, me, me.power) },
  order: '/home/Pay10063/order',
};

/** The page's link isn't checked. All values are URL-encoded before they are signed. */
export const XjmnManager: ChannelRow = {
  host: 'XG_H5_GAME_SDK',
  user: 'user_id',
  // Without the page's object there is nothing to pay or report through, so no login is started.
  login(sdk) {
    if (sdk.host) sdk.enter(sdk.query('user_id'));
  },
  hears: {
    sdw(sdk, me) {
      const record = {
        channelExt: sdk.query('channelExt'),
        combat_number: me.power,
        game_appid: sdk.app,
        role_id: `${me.id}`,
        role_level: me.level,
        role_name: me.name,
        server_id: '0',
        server_name: '大厅',
        timestamp: sdk.now,
        user_id: sdk.UniqueID,
      };
      // The encoded text is given to `signed` explicitly, while the page receives the raw values.
      // The name 大厅 is signed as %E5%A4%A7%E5%8E%85, for example.
      sdk.call('role', sdk.signed(record, encodedPairs(record) + sdk.key), sdk.log);
    },
  },
  order: '/home/pay10004/order',
  accepts: succeeded,
  // The signature is made here instead of being copied from the answer, and `channelExt` carries
  // the order's `trade_no`.
  pays(sdk, data, me) {
    const record = {
      amount: data.amount,
      channelExt: data.trade_no,
      game_appid: sdk.app,
      props_name: data.props_name,
      timestamp: sdk.now,
      trade_no: data.trade_no,
      user_id: sdk.UniqueID,
    };
    // Added after signing, so these fields aren't part of the signed text.
    const role = { server_id: '0', server_name: '大厅', role_id: `${me.id}`, role_name: me.name, role_level: me.level };
    sdk.call('pay', { ...sdk.signed(record, encodedPairs(record) + sdk.key), ...role }, () => {});
  },
};

/**
 * Constants down here are only read inside functions that run after the module has loaded; using
 * them directly in a row above would throw.
 */
const playerCount = '/api/game_task/hongtongtong';
const encodedPairs = (record: object) => pairs(record, (value) => encodeURIComponent(String(value)));

/** The player's name is URL-encoded for the signature, but sent without encoding. */
function reportRole(sdk: ChannelSDK, me: Me, combat_number: unknown): void {
  const record = {
    channelExt: sdk.query('channelExt'),
    combat_number,
    game_appid: sdk.app,
    role_id: me.id,
    role_level: me.level,
    role_name: me.name,
    server_id: 1,
    server_name: 'hall',
    timestamp: sdk.now,
    user_id: sdk.UniqueID,
  };
  // Overwriting `role_name` after the spread keeps its position, so the order of the signed text
  // stays the same. 船长 A is signed as %E8%88%B9%E9%95%BF%20A.
  sdk.call('role', sdk.signed(record, pairs({ ...record, role_name: encodeURIComponent(me.name) }) + sdk.key), sdk.log);
}

/** Returns the order as the page expects it. The payment backend has signed it already. */
function orderRecord(data: Fields, me: Me, model: object, level: object = {}): Fields {
  // Unlike `KWYManager`, this passes on only the named fields of the answer. `model` sits between
  // `props_name` and `trade_no`, and `level` follows the name.
  return {
    ...pick(data, 'channelExt', 'amount', 'game_appid', 'props_name'),
    ...model,
    ...pick(data, 'trade_no', 'user_id', 'timestamp'),
    ...hall,
    role_id: me.id,
    role_name: me.name,
    ...level,
    sign: data.sign,
  };
}
