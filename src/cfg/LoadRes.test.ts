/*
 * Checks which answers of the web backend reach the settings and rebuild the lobby's buttons. Each
 * case feeds one text to a replaced request, then compares the calls that were logged and the
 * number of reported errors.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { reportErrorsTo } from '#engine/report';
import { Settings } from '#GameUtils/ports/Settings';
import { HttpManager } from '#network/http/HttpManager';
import { LoadRes } from './LoadRes';

const errors: unknown[] = [];
let before: ReturnType<typeof reportErrorsTo>;
beforeEach(() => {
  errors.length = 0;
  before = reportErrorsTo((error) => errors.push(error));
});
afterEach(() => reportErrorsTo(before));

// An empty text and the failure marker become null before parsing, so they report nothing;
// '<html>' reaches the parser and counts as one error.
test.each([
  ['{"showFullName": 1} // from the backend', ['switches {"showFullName":1}', 'buttons'], 0],
  ['{"showFullName": "1"}', ['switches {"showFullName":1}', 'buttons'], 0],
  ['<html>', [], 1],
  ['', [], 0],
  [HttpManager.failed, [], 0],
])('the settings are only replaced by an answer that contains some, not by %j', (text, expected, reported) => {
  // An async function runs at once up to its first await, so the reply has arrived when
  // get_controll returns.
  vi.spyOn(HttpManager, 'getMessage').mockImplementation(async (_address, reply) => reply(text, 200));
  const log: string[] = [];
  Settings.setTotalController = (switches) => log.push(`switches ${JSON.stringify(switches)}`);
  Settings.rebuildHallButtons = () => log.push('buttons');
  LoadRes.get_controll();
  expect([log, errors.length]).toEqual([expected, reported]);
});
