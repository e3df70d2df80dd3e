/*
 * Feeds tables of texts to `webAddress` and `appLink` and expects either the normalised address or
 * null.
 */
import { expect, test } from 'vitest';
import { appLink, webAddress } from './webAddress';

// The URL parser drops leading blanks, tabs and line breaks and ignores the case of the scheme, so
// the fourth text counts as `javascript:`.
test.each([
  ['https://pay.example/order?id=1&name=a%20b', 'https://pay.example/order?id=1&name=a%20b'],
  ['HTTP://pay.example', 'http://pay.example/'],
  ['javascript:alert(1)', null],
  [' \tJava\nScript:alert(1)', null],
  ['data:text/html,<script>alert(1)</script>', null],
  ['file:///etc/passwd', null],
  ['intent://scan/#Intent;end', null],
  ['/order', null],
  ['', null],
])('the address %j opens %j', (text, opened) => {
  expect(webAddress(text)).toBe(opened);
});

test.each([
  ['reefapp://pay?price=6', 'reefapp://pay?price=6'],
  ['javascript:alert(1)', null],
  [' JavaScript:alert(1)', null],
  ['pay?price=6', null],
])('the link %j opens the app with %j', (text, link) => {
  expect(appLink(text)).toBe(link);
});
