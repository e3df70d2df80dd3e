import { afterEach, expect, test, vi } from 'vitest';
import { reportErrorsTo } from '#engine/report';
import { Settings } from '#GameUtils/ports/Settings';
import { LoadRes } from './LoadRes';

afterEach(() => {
  vi.unstubAllGlobals();
});

test.each([
  ['{"showFullName": 1} // from the backend', 200, ['switches {"showFullName":1}', 'buttons'], 0],
  ['<html>', 200, ['switches null'], 1],
  ['{"showFullName": "1"}', 200, ['switches {"showFullName":1}', 'buttons'], 0],
  ['', 200, ['switches null'], 0],
  ['gone', 500, ['switches null'], 0],
])('the settings are read from the answer %j with the status %d', async (text, status, expected, reported) => {
  vi.stubGlobal('fetch', async () => new Response(text, { status }));
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  const log: string[] = [];
  Settings.setTotalController = (switches) => log.push(`switches ${JSON.stringify(switches)}`);
  Settings.rebuildHallButtons = () => log.push('buttons');
  LoadRes.get_controll();
  await vi.waitFor(() => expect(log).toEqual(expected));
  expect(errors).toHaveLength(reported);
  reportErrorsTo(before);
});
