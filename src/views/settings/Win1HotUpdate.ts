/*
 * Goes through one update when the component is enabled: read the game's own manifest, follow its
 * package address, check for a newer version, download it, restart. A step that can't go on leaves
 * its message on the screen and ends the run without a restart. During the download, `GameUpdate`
 * reports back through handlers, which are therefore set before `download` is called.
 */
import { AppConfig } from '#cfg/AppConfig';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { files } from '#engine/host/files';
import { report } from '#engine/report';
import type { Label } from '#engine/text/Label';
import { i18nLabel } from '#i18n/i18nLabel';
import { type Found, GameUpdate, type Outcome } from '#network/update/GameUpdate';
import { type Manifest, manifestName, readManifest } from '#network/update/Manifest';

/** The message for each outcome. It is the same in every language. */
const ends: Record<Found | Outcome | 'noManifest' | 'notKept', string> = {
  noManifest: '加载本地manifest文件失败',
  notKept: '没有本地manifest文件，跳过热更.',
  unreachable: '下载远程manifest文件失败，跳过热更.',
  upToDate: '已经更新到远程最新版本.',
  newVersion: '发现新版本，请尝试热更',
  damaged: '更新失败. ',
  broken: '更新失败. ',
  done: '更新完成，即将重启游戏. ',
};

/** Looks for a newer version of the game's files, downloads what has changed, and restarts the game. */
export class Win1HotUpdate extends Component {
  readonly tip1!: Label;
  readonly versionStr!: Label;
  readonly pro!: ProgressBar;

  private isUpdating = false;

  override onEnable(): void {
    // Enabling the component again during a run must not start a second download beside the first.
    if (this.isUpdating) return;
    this.isUpdating = true;
    this.bringUpToDate()
      .catch((fault) => report(fault, 'update'))
      .finally(() => {
        // Also reached after a fault, so the next time the component is enabled it can try again.
        this.isUpdating = false;
      });
  }

  private async bringUpToDate(): Promise<void> {
    this.showVersion(AppConfig.release.APP_RELEASE_VER);
    const manifest = await readOwn();
    // The manifest's version is a substitute for a release without a version of its own.
    if (manifest && !AppConfig.release.APP_RELEASE_VER) this.showVersion(manifest.version);
    if (!files || !manifest) return this.say(ends.noManifest);
    const update = new GameUpdate(files, 'remotePath');
    if (!(await update.follow(manifest.packageUrl))) return this.say(ends.notKept);
    const found = await update.check();
    this.say(ends[found]);
    // For 'upToDate' and 'unreachable' the message above is already the final one.
    if (found !== 'newVersion') return;
    update.progress = (done, total, file) => {
      this.say(`更新的文件：: ${file}`);
      // With 3 of 4 files done the bar stands at 0.75. The bar may have been destroyed while the
      // download went on.
      if (this.pro.isValid) this.pro.progress = done / total;
    };
    update.checking = (file, md5) => this.say(`检查压缩 : ${file} (${md5})`);
    let problem = '';
    update.failed = (file, why) => {
      // Kept for later, because `say` replaces the whole text and the message about the outcome
      // would wipe it out. A later failure overwrites an earlier one.
      problem = `Asset 更新错误: ${file}, ${why}`;
    };
    const outcome = await update.download();
    this.say(ends[outcome] + problem);
    // 'damaged' and 'broken' stop at their message, and the game goes on without a restart.
    if (outcome === 'done') update.restart('HotUpdateSearchPaths');
  }

  private showVersion(version: string): void {
    if (this.versionStr.isValid) this.versionStr.string = version;
  }

  private say(text: string): void {
    // The text goes through the `i18nLabel` on the same node, not straight into `tip1`. Without
    // that component nothing is written.
    const label = this.tip1.isValid ? this.tip1.getComponent(i18nLabel) : null;
    if (label) label.string = text;
  }
}

/** The manifest of the files with which the game is running. */
async function readOwn(): Promise<Manifest | null> {
  // Without files, as in a browser, `data` is undefined and the result is null.
  const data = await files?.read(manifestName);
  return data ? readManifest(new TextDecoder().decode(data)) : null;
}
