/*
 * Runs the update window with the four steps of `GameUpdate` replaced on its prototype, so nothing
 * is downloaded or restarted. The update starts as soon as the window opens, so a test has to set
 * the files and the results of `check` and `download` before it calls `open`. What the window
 * shows is then compared with the expected message.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import type { Files } from '#engine/host/files';
import { useFiles } from '#engine/host/files';
import { stage } from '#engine/Stage';
import { GameUpdate } from '#network/update/GameUpdate';
import Win1HotUpdatePrefab from '../../../resources/Win1/Win1HotUpdate';
import { Win1HotUpdate } from './Win1HotUpdate';

const manifest = JSON.stringify({ version: '2.1', packageUrl: 'https://files.example/' });
/**
 * `read` gives the same manifest whatever name it is asked for.
 */
const files = { writable: '/data/', searchPaths: [], read: async () => new TextEncoder().encode(manifest) } as unknown as Files;
const { prototype } = GameUpdate;
const follow = vi.spyOn(prototype, 'follow').mockResolvedValue(true);
const check = vi.spyOn(prototype, 'check');
const download = vi.spyOn(prototype, 'download');
const restart = vi.spyOn(prototype, 'restart').mockReturnValue();

beforeEach(async () => {
  // Forgets the recorded calls but keeps the fixed results, so `follow` still answers true and
  // `restart` still does nothing.
  vi.clearAllMocks();
  await loadWindows({ 'Win1/Win1HotUpdate': Win1HotUpdatePrefab });
  enterScene();
});
afterEach(() => {
  // The last test counts on there being no files, so none may remain from the tests before it.
  useFiles(null);
  stage.scene?.destroy();
});

async function open(): Promise<Win1HotUpdate> {
  Mgr.showWin1('Win1HotUpdate');
  await arrival();
  return Mgr.getWin1()?.getComponent(Win1HotUpdate) as Win1HotUpdate;
}

test.each([
  ['unreachable', 'done', '下载远程manifest文件失败，跳过热更.', 0],
  ['upToDate', 'done', '已经更新到远程最新版本.', 0],
  ['newVersion', 'damaged', '更新失败. ', 0],
  ['newVersion', 'done', '更新完成，即将重启游戏. ', 1],
] as const)('if the check finds "%s" and the download ends with "%s", the message is "%s"', async (found, outcome, text, restarts) => {
  useFiles(files);
  check.mockResolvedValue(found);
  download.mockResolvedValue(outcome);
  const { tip1, versionStr } = await open();
  // The version is that of the release, not the '2.1' of the manifest, which would appear only if
  // the release had none.
  expect([tip1?.string, versionStr?.string, follow.mock.calls]).toEqual([text, '2.1.0.12', [['https://files.example/']]]);
  expect(restart.mock.calls).toEqual(restarts ? [['HotUpdateSearchPaths']] : []);
});

test('the bar moves with every file that arrives', async () => {
  useFiles(files);
  check.mockResolvedValue('newVersion');
  // A plain function, not an arrow, because `this` must be the instance on which the window has
  // set its handlers.
  download.mockImplementation(function (this: GameUpdate) {
    this.progress(3, 4, 'src/a.js');
    // Never settles, so the window stays in the middle of the download and no closing message
    // replaces the file's name.
    return new Promise(() => {});
  });
  const { tip1, pro } = await open();
  expect([tip1?.string, pro?.progress]).toEqual(['更新的文件：: src/a.js', 0.75]);
});

test('the message about a failure names the file', async () => {
  useFiles(files);
  check.mockResolvedValue('newVersion');
  download.mockImplementation(async function (this: GameUpdate) {
    // The window only remembers this text, and adds it to the message once the download has ended
    // with 'broken'.
    this.failed('src/a.js', '404');
    return 'broken';
  });
  expect((await open()).tip1?.string).toBe('更新失败. Asset 更新错误: src/a.js, 404');
});

test('in a browser there are no files to update', async () => {
  expect((await open()).tip1?.string).toBe('加载本地manifest文件失败');
});
