/*
 * Compares the path and query that `payAddress` builds for one user and one item across channels,
 * devices and ways to pay.
 */
import { expect, test } from 'vitest';
import { type PayWay, payAddress } from './payAddress';

/**
 * The desktop sets nothing, because the call below starts with both flags false. The shell has to
 * be mobile too, since `isShell` isn't looked at on other devices.
 */
const [phone, desktop, shell] = [{ isMobile: true }, {}, { isMobile: true, isShell: true }];

// The channels lie in different groups: 800004 is above 40,000, 35000 is between 30,000 and
// 40,000. Channel 10010 gets an order even on a desktop.
test.each<[PayWay, number, object, string]>([
  ['chat', 800_004, phone, '/home/Pay40000/wxpay?userid=7&channel=800004&stroeid=3000'],
  ['chat', 35_000, phone, '/home/Pay30000/wxpay?userid=7&channel=35000&stroeid=3000'],
  ['chat', 10_000, phone, '/home/wxpay10000/wxpay?userid=7&channel=10000&stroeid=3000'],
  ['chat', 10_000, shell, '/webPay/pay.html?userID=7&chanel=10000&storeId=3000'],
  ['purse', 35_000, phone, '/home/Alipay10000/order?userid=7&channel=35000&stroeid=3000'],
  ['purse', 10_010, desktop, '/home/alipay10010/order?userid=7&channel=10010&stroeid=3000'],
  ['purse', 10_000, desktop, '/webPay/aliWebpay.html?userID=7&chanel=10000&storeId=3000'],
  ['chat', 800_004, desktop, '/webPay/qrcodepay.html?userID=7&chanel=800004&storeId=3000&gameType=2'],
  ['chat', 35_000, desktop, '/webPay/qrcodepay.html?userID=7&chanel=35000&storeId=3000&gameType=1'],
  ['chat', 25_000, desktop, '/webPay/qrcodepay.html?userID=7&chanel=25000&storeId=3000&gameType=2'],
])('a payment with the %s app on channel %i (%j) begins at %s', (way, channel, device, path) => {
  const { address } = payAddress(way, { user: 7, channel, goods: 3000, isMobile: false, isShell: false, ...device });
  // Cuts off the host, so that the configured server doesn't matter.
  expect(address.replace(/^http:\/\/[^/]+/, '')).toBe(path);
});
