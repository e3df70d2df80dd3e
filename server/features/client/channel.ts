import type { Feature } from '../../Feature';
import { seasonGoods, seasonTheme } from '../activities/season/themes';
import { hallButtons } from '../lobby/hallButtons';

const here = '127.0.0.1';
/** On this channel players must read the notices before they begin. */
const toldFirst = '10002';

/** Tells clients about their channel and their location. This server has a single channel, and everybody is on this machine. */
export default {
  web: {
    'GET /api/Conf/common_channel': (_request, { clock }) => ({
      showFullName: 0,
      IPConfig: [here],
      AnimalOpenVip: [-1],
      QiLinOpenVip: [-1],
      ButtonConfig: hallButtons,
      CurrencyActivityRes: seasonTheme(clock),
      CurrencyActivityPrize: seasonGoods(clock),
    }),
    'GET /client/common_conf': () => ({}),
    // Clients ask for channel -2 to find out whether the login is open.
    'GET /client/get_channel': ({ query }) => ({
      config: JSON.stringify(
        query.SpreaderID === '-2' ? { LoginGameNotice: 0 } : { Noticeeject: Number(query.SpreaderID === toldFirst), FitAgeShow: 1 },
      ),
    }),
    // No channel has a newer version than the installed one.
    'GET /hotup/versions': () => ({ versions: {}, packageUrl: {} }),
    'GET /json': () => ({ short_name: 'CN', ip: here }),
  },
} satisfies Feature;
