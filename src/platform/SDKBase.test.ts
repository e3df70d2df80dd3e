/*
 * Pays three times through the base adapter and checks which way each payment goes. A fake host
 * stands in for the browser, and a mocked HTTP call records the addresses and answers with one
 * fixed order. Between the payments the test changes the host's globals and its `isMobile`. The
 * recorded calls pile up, so the steps depend on their order.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { PlayerRecord } from '#data/PlayerRecord';
import { NoHost, useHost } from '#engine/host/Host';
import { HttpManager } from '#network/http/HttpManager';
import { SDKBase } from './SDKBase';

vi.spyOn(console, 'debug').mockImplementation(() => {});
afterAll(() => useHost());

const order = { appId: 'wx1', timeStamp: '9', nonceStr: 'n', package: 'prepay_id=1', signType: 'MD5', paySign: 's' };

test('in the chat app, a payment begins as soon as the app is ready, and elsewhere on a page', async () => {
  const open = vi.fn(() => true);
  const invoke = vi.fn();
  const document = new EventTarget();
  const host = Object.assign(new NoHost(), { open, globals: { navigator: { userAgent: 'MicroMessenger' }, document } });
  host.address = new URL('https://sea.example/');
  useHost(host);
  addresses.webEditions.push('sea.example');
  Object.assign(addresses, { orders: 'https://pay.example', payPages: 'https://pages.example' });
  Object.assign(AppConfig.release, { APP_PLAT: 0, APP_CHANEL: 10000 });
  PlayerRecord.replace({ UserID: 7, PropInfo: [], CrabProp: [] });
  const asked: string[] = [];
  // One answer serves both ways to pay: the chat app gets the six fields of `order`, and the
  // phone's browser gets `mweb_url`.
  vi.spyOn(HttpManager, 'getMessage').mockImplementation(async (url, reply) => {
    asked.push(url);
    reply(JSON.stringify({ data: { ...order, mweb_url: 'https://pay.example/h5' } }), 200);
  });
  const pay = async () => {
    // `init` isn't called here, so the test sets the chat app's id itself.
    Object.assign(new SDKBase(), { jsapiOpenId: 'anna' }).pay(1000);
    await new Promise((go) => setTimeout(go, 5));
  };

  await pay();
  expect([asked, invoke.mock.calls]).toEqual([
    ['https://pay.example/home/wxpay10000/wxpay_jsapi?openid=anna&userid=7&channel=10000&stroeid=1000'],
    [],
  ]);
  Object.assign(host.globals, { WeixinJSBridge: { invoke } });
  document.dispatchEvent(new Event('WeixinJSBridgeReady'));
  // The second event would start a second payment if the listener weren't registered with `once`.
  document.dispatchEvent(new Event('WeixinJSBridgeReady'));
  expect(invoke.mock.calls.map(([what, fields]) => [what, fields])).toEqual([['getBrandWCPayRequest', order]]);

  host.globals.navigator = { userAgent: 'Chrome' };
  host.isMobile = true;
  await pay();
  host.isMobile = false;
  // On a desktop the page's address is built without asking for an order.
  await pay();
  expect(open.mock.calls).toEqual([
    ['https://pay.example/h5'],
    ['https://pages.example/webPay/qrcodepay.html?userID=7&chanel=10000&storeId=1000&gameType=1'],
  ]);
});
