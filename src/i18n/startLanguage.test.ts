/*
 * Checks the order in which the first language is chosen: the stored choice, then the device's
 * answer, then English. Each test gets empty storage and a host whose native call returns the
 * case's answer, while reported errors are collected.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NoHost, useHost } from '#engine/host/Host';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { reportErrorsTo } from '#engine/report';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { startLanguage } from './startLanguage';

let device: string | null;
let errors: unknown[];
let reporter: ReturnType<typeof reportErrorsTo>;

beforeEach(() => {
  useStorage(new MemoryStorage());
  const host = new NoHost();
  host.native = { call: (method) => (method === 'onGetSysLanguage' ? device : null) };
  useHost(host);
  errors = [];
  reporter = reportErrorsTo((error) => errors.push(error));
});
afterEach(() => {
  useStorage();
  useHost();
  reportErrorsTo(reporter);
});

// 'klingon' isn't in the list of languages, so the device decides.
test.each([
  ['zh_TW', '{"lan":"fr"}', 'zh_TW'],
  ['klingon', '{"lan":"id","country":"ID"}', 'id'],
  [null, '{"lan":"zh","country":"TW"}', 'zh_TW'],
  [null, '{"lan":"zh","country":"SG"}', 'zh_CN'],
  [null, '{"lan":"fr","country":"FR"}', 'en'],
  [null, '', 'en'],
  [null, null, 'en'],
  [null, 'zh', 'en'],
])('if the player has chosen %j and the device says %j, the language is %s', (choice, system, language) => {
  if (choice) LS.set(G.defaule_language, choice);
  device = system;
  expect(startLanguage()).toBe(language);
  // Only 'zh' reaches the parser without being valid JSON. An empty or null answer returns earlier
  // and reports nothing.
  expect(errors.length).toBe(system === 'zh' ? 1 : 0);
});
