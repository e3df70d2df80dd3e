/*
 * Runs the first scene against a stubbed network, host, file store and scene loader, and checks
 * where it leads: to the login, the app store, a message or a restart with new files. enter()
 * builds and shows the scene, while device() keeps its files in a map. The stubs write into shared
 * state that beforeEach empties, and the tests read the tracking points and calls from it to see
 * which way was taken.
 */
import { createHash } from 'node:crypto';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { Alert } from '#common/windows/Alert';
import { scenes } from '#common/windows/scenes';
import { RecodeData } from '#data/RecodeData';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { type Files, useFiles } from '#engine/host/files';
import { NoHost, useHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { i18nLabel } from '#i18n/i18nLabel';
import { ViewWecome } from './ViewWecome';

const store = 'https://files.example/';
const host = Object.assign(new NoHost(), { restart: vi.fn(), open: vi.fn() });
useHost(host);
const reporter = reportErrorsTo(() => {});
afterAll(() => {
  useHost();
  useFiles(null);
  reportErrorsTo(reporter);
});

const points: number[] = [];
vi.spyOn(RecodeData, 'init').mockImplementation((loaded) => loaded?.());
vi.spyOn(RecodeData, 'sendRecodeById').mockImplementation((point) => void points.push(point));
// Calls back at once without an error, so the scene goes straight on to load and doesn't reach its
// retry.
vi.spyOn(scenes, 'preload').mockImplementation((_name, _progress, ready) => ready(null));
const load = vi.spyOn(scenes, 'load').mockImplementation(() => {});
const alert = vi.spyOn(Alert, 'alertTxt').mockImplementation(() => {});

/** A device that can store files and has been updated before. */
function device(): { files: Files; stored: Map<string, string | Uint8Array> } {
  // Stands for a file of an earlier update. Whether it is still there at the end shows if the
  // folder was cleared.
  const stored = new Map<string, string | Uint8Array>([['/remotePathNew/old.js', '']]);
  const files: Files = {
    writable: '/',
    searchPaths: [],
    read: async () => null,
    write: async (path, data) => void stored.set(path, data),
    move: async (from, to) => void stored.set(to, stored.get(from) ?? '').delete(from),
    remove: async (path) => {
      for (const key of stored.keys()) if (key.startsWith(path)) stored.delete(key);
    },
  };
  return { files, stored };
}

let answers: Record<string, string>;
beforeEach(() => {
  // Emptied in place, because the spy on sendRecodeById keeps pushing into this same array.
  points.length = 0;
  vi.clearAllMocks();
  answers = {};
  vi.stubGlobal('fetch', async (address: string) => {
    // Addresses are matched by their ending. Whatever has no entry gets a 404.
    const found = Object.entries(answers).find(([end]) => address.endsWith(end));
    return new Response(found?.[1] ?? '', { status: found ? 200 : 404 });
  });
});

function enter(): Label {
  const scene = new Node();
  const script = scene.addComponent(ViewWecome);
  const [tips, txtPer, desLabel] = [0, 1, 2].map(() => new Node().addComponent(Label)) as [Label, Label, Label];
  // The scene writes its messages through this component and drops them silently if it is missing.
  tips.node.addComponent(i18nLabel);
  Object.assign(script, { tips, txtPer, desLabel, pro: new Node().addComponent(ProgressBar), updateNode: new Node() });
  stage.show('ViewWecome', scene);
  return tips;
}

test('in a browser the first scene leads to the login without an update', () => {
  useFiles(null);
  enter();
  expect([load.mock.calls, points]).toEqual([[['ViewLogin']], [147, 186]]);
});

const list = (versions: object) => JSON.stringify({ versions, packageUrl: { default: store } });

test.each([
  ['no list', undefined, 'login'],
  ['an unreadable list', '<html>', 'login'],
  ['a list of something else', '{"versions": 5}', 'login'],
  ['the same version', list({ default: '2.1.0.12' }), 'login'],
  ['an older version', list({ default: '1.9' }), 'login'],
  ["another channel's version", list({ 671: '3.0', default: '2.1.0.12' }), 'login'],
  ["the channel's own version", list({ 800004: '3.0', default: '2.1.0.12' }), 'store'],
  ['a new version whose files are missing', list({ default: '2.1.0.13' }), 'tip_666'],
])('a native app that finds %s', async (_what, versions, outcome) => {
  const { files, stored } = device();
  useFiles(files);
  if (versions) answers['/hotup/versions'] = versions;
  const tips = enter();
  // The scene doesn't hand out its promise, so the test waits for a sign of the end: 186 for the
  // login, an alert for the store, 180 for an update whose check found nothing reachable.
  await vi.waitFor(() => expect(points.at(-1) === 186 || alert.mock.calls.length === 1 || points.includes(180)).toBe(true));
  const happened = load.mock.calls.length > 0 ? 'login' : alert.mock.calls.length > 0 ? 'store' : tips.string;
  expect(happened).toBe(outcome);
  expect(stored.has('/remotePathNew/old.js')).toBe(outcome !== 'store');
});

test('new files are downloaded, and the game restarts with them', async () => {
  const { files, stored } = device();
  useFiles(files);
  const assets = { 'new.js': { size: 3, md5: createHash('md5').update('new').digest('hex') } };
  answers = {
    '/hotup/versions': list({ default: '2.1.0.13' }),
    'version.manifest': '{"version":"2.1.0.13"}',
    'project.manifest': JSON.stringify({ version: '2.1.0.13', assets }),
    'new.js': 'new',
  };
  enter();
  await vi.waitFor(() => expect(host.restart).toHaveBeenCalledOnce());
  expect([files.searchPaths, load.mock.calls.length]).toEqual([['/remotePathNew/'], 0]);
  expect(stored.has('/remotePathNew/new.js')).toBe(true);
  // 175 means that a version was found, 176 to 182 trace the update up to the new version, and 183
  // ends the download. 186 is absent because the restart replaces the way to the login.
  expect(points).toEqual([147, 175, 176, 178, 182, 183]);
});
