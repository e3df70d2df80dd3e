import { digest } from '#platform/signs';
import type { Feature } from '../../Feature';
import { HttpError } from '../../web/HttpError';
import type { WebHandler } from '../../web/WebRequest';
import { each } from '../shop/orders';
import { askToPay } from '../shop/payments';
import { answerOrder, orderPaths } from './answers';
import { channelsPage, gamePage } from './pages';
import { codes, keyOf, newPass, userOf, visitOf } from './visits';
import { vouchFor } from './vouched';

/** Reports that need no answer. */
const heard = [
  '/home/pay10024/dataNotify',
  '/home/pay10062/dataNotify',
  '/home/Pay10046/report',
  '/home/activity/lottery_amount',
  '/api/game_task/hongtongtong',
  '/index.php/api/channel/user_device',
  '/channels/server/game/report/userinfo',
  '/channels/server/admin/fcm/loginout',
  '/channels/server/GameUnionOperationPlatform/GameRoles/UploadRoleInfo',
  '/channels/server/returns/userinfo/account.ashx',
];
const posted = ['userinfo', 'login', 'create_role', 'order'].map((name) => `POST /channels/server/api/web/${name}` as const);
const nothing: WebHandler = () => ({});

/** Imitates the channels of other companies: their pages around the game, their servers, and the orders that they take. */
export default {
  web: {
    'GET /channels': () => channelsPage(),
    /**
     * The address of the game for a player of the channel. Without a pass this is a new player. The channel vouches only for players who
     * show their pass. The address alone opens the game but no account, because others may find it later. `player` is a player from before
     * there were passes, whose device is known.
     */
    'GET /channels/link': ({ query: { player, wrong = '', ...query }, origin }, world) => {
      const code = Number(query.code);
      if (!codes.includes(code)) throw new HttpError(404, 'no such channel');
      const pass = query.pass || newPass();
      const visit = visitOf(world, code, player || userOf(pass), origin, wrong === '1');
      if (!player && wrong !== '1') vouchFor(world, visit.account);
      const link = new URLSearchParams({ ...visit.query, 'channel-player': visit.user, wrong });
      return { ...visit, pass, address: `/channels/game/${code}?${link}` };
    },
    ...each(
      codes.map((code) => `/channels/game/${code}`),
      ({ path, query, origin }, world) =>
        gamePage(visitOf(world, Number(path.split('/').at(-1)), query['channel-player'] ?? '', origin, query.wrong === '1')),
    ),

    ...each(orderPaths, answerOrder),
    ...each(heard, nothing),
    ...Object.fromEntries(posted.map((path) => [path, nothing])),
    'GET /home/wxpay10000/getopenid': ({ query }) => ({ status: 1, msg: query.code }),
    'GET /home/wxpay10000/wxpay_jsapi': (request) => answerOrder(request),
    'GET /home/pay10031/verifySession': () => ({ status: 1 }),
    'GET /home/pay10002/get_uuid': ({ query }) => ({
      code: 0,
      data: { open_id: query.ticket, union_id: query.ticket, nickname: 'Coral' },
    }),
    'GET /home/spread724/getUserInfo': ({ address, query }, world) => {
      const player = world.players.find(({ account }) => account.id === Number(query.UserID));
      // Others must not see it.
      return player?.address === address ? { code: 1, data: { byLottery: player.account.profile.Lottery } } : { code: 0 };
    },

    // Servers of single channels
    'GET /channels/server/': ({ query: { time, appid, u_token, sign } }, world) => {
      const isRight = [10024, 10062].some((code) => sign === digest(`${time}${appid}${u_token}${keyOf(world, code)}`));
      return isRight ? { code: 'true', data: { uid: u_token } } : { code: 'false' };
    },
    'GET /channels/server/pay/hook': ({ query }, world) => askToPay({ order: query.ext }, world),
    'GET /channels/app/pay': ({ query }, world) => askToPay({ order: query.orderid }, world),
    'GET /channels/app/close_webview': () => 'The app has closed the game.',
  },
} satisfies Feature;
