import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { NoHost, useHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { init } from './init';

const begun = vi.hoisted((): string[] => []);
vi.mock('./singletons', () => ({ singletons: [() => begun.push('tables'), () => begun.push('bag')] }));

let host: NoHost;
beforeEach(() => {
  host = new NoHost();
  useHost(host);
});
afterAll(() => useHost());

test.each([
  ['?chanel=671', 671],
  ['?chanel=', 800004],
  ['?chanel=x', 800004],
  ['', 800004],
])("every login takes the channel from the page's address %j, while everything else is started only once", (query, expected) => {
  host.address = new URL(`https://sea.example/${query}`);
  const login = new Node();
  login.addComponent(init);
  stage.show('ViewLogin', login);
  expect(AppConfig.release.APP_CHANEL).toBe(expected);
  expect(host.globals.APP_CHANEL).toBe(expected === 800004 ? undefined : expected);
  expect(begun).toEqual(['tables', 'bag']);
  AppConfig.release.APP_CHANEL = 800004;
});
