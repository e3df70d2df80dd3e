/*
 * Checks which server each HTTP address points to, with and without the debug flag, and where the
 * deletion of an account is cancelled. The tests write to the shared `AppConfig.release` and
 * `addresses`, which `Cfg_Ver` reads on every call, so both are restored after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { AppConfig } from './AppConfig';
import { addresses } from './addresses';
import { Cfg_Ver } from './Cfg_Ver';

/**
 * Copies, not references: otherwise the changes made by the tests would also change the values to
 * restore.
 */
const release = { ...AppConfig.release };
const base = { ...addresses };

afterEach(() => {
  Object.assign(AppConfig.release, release);
  Object.assign(addresses, base);
});

test('all addresses are on the web backend, or on the development backend in debug releases', () => {
  // Different hosts show which base an address uses. `development` is set from the start, to prove
  // that it has no effect until `DE_BUG` is on.
  Object.assign(addresses, { web: 'https://web', notices: 'https://files', updates: 'https://files', development: 'http://dev' });
  AppConfig.release.APP_CHANEL = 2001;
  // A function, so that the addresses are built again after the flag changes. The order must match
  // `usual`, as the positions are compared below.
  const ask = () => [
    Cfg_Ver.CodeUrl('+62 812', 1),
    Cfg_Ver.URL_CONTROLL(),
    Cfg_Ver.URL_NOTICE_CFG(),
    Cfg_Ver.PhpCfgUrl(),
    Cfg_Ver.OldPCodeUrl('1', 'a&b=c'),
    Cfg_Ver.URL_AGREEMENT(1),
    Cfg_Ver.NoticeUrl(),
    Cfg_Ver.NewPCodeUrl1(),
    Cfg_Ver.RecodeUrl(174, 9),
    Cfg_Ver.ERROR_OSS_LOG(),
    Cfg_Ver.URL_CHK(),
    Cfg_Ver.URL_VERSION(),
    Cfg_Ver.UpdateUrl(),
  ];
  const usual = [
    'https://web/home/aliyunsms/sendSms?phone=%2B62%20812&type=1',
    'https://web/api/Conf/common_channel',
    'https://web/client/get_channel?SpreaderID=2001',
    'https://web/client/common_conf',
    'https://web/api/account/changephone?oldphone=1&code=a%26b%3Dc',
    'https://web/Zorvane%20Terms%20&%20Conditions.htm',
    'https://files/agreement/CfgGongGao.json',
    'https://web/api/account/changephone',
    'https://web/api/task/user_Burying_point?point_ID=174&UserID=9&SpreaderID=2001',
    'https://web/home/log/error_log',
    'https://web/client/get_channel?SpreaderID=-2',
    'https://files/newversiontips/',
    'https://files/hotup/versions',
  ];
  expect(ask()).toEqual(usual);

  AppConfig.release.DE_BUG = true;
  // Keeps only the addresses that differ, under their position in the list. Positions 5, 6, 9 and
  // 11 are absent below because those addresses ignore the debug flag.
  const changed = Object.fromEntries(ask().flatMap((address, i) => (address === usual[i] ? [] : [[i, address]])));
  expect(changed).toEqual({
    0: 'http://dev:20011/home/aliyunsms/sendSms?phone=%2B62%20812&type=1',
    1: 'http://dev:20011/api/Conf/common_channel',
    2: 'http://dev:20011/api/channel/index?SpreaderID=2001',
    3: 'http://dev:20012/client/common_conf',
    4: 'http://dev:20011/api/account/changephone?oldphone=1&code=a%26b%3Dc',
    7: 'http://dev:20011/api/account/changephone',
    8: 'http://dev:20011/api/task/user_Burying_point?point_ID=174&UserID=9&SpreaderID=2001',
    10: 'http://dev:20012/client/get_channel?SpreaderID=-2',
    12: 'http://dev:8080/hotup/versions',
  });
});

// Only the leading `ws` is replaced, so `wss` becomes `https` and the host `wsserver` keeps its
// name. The local server uses its own port instead of 7778.
test.each([
  ['wss://sea.example', 'https://sea.example:7778/revoke'],
  ['ws://wsserver.example', 'http://wsserver.example:7778/revoke'],
  [release.SERVER_HOST, `${addresses.local.web}/revoke`],
])('on the game server %s, the deletion of an account is cancelled at %s', (server, address) => {
  AppConfig.release.SERVER_HOST = server;
  expect(Cfg_Ver.URL_ACCOUNTLOGOFF()).toBe(address);
});
