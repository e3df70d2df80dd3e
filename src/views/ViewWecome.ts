/*
 * Decides at the start whether the game can go on with its present files, and then loads the login
 * scene. Without a file store it goes there directly. Otherwise the server's version list leads to
 * one of three ways: the app store, an update of the files, or the login. The results of the
 * update's check and download are looked up in one table, which says what is tracked, what is
 * shown and whether the login follows.
 */
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { Alert } from '#common/windows/Alert';
import { SceneBase } from '#common/windows/SceneBase';
import { scenes } from '#common/windows/scenes';
import { RecodeData } from '#data/RecodeData';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { files } from '#engine/host/files';
import { startScreen } from '#engine/host/startScreen';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { Func } from '#GameUtils/Func';
import { i18nLabel } from '#i18n/i18nLabel';
import { i18nMgr } from '#i18n/i18nMgr';
import { HttpManager } from '#network/http/HttpManager';
import { type Found, GameUpdate, type Outcome } from '#network/update/GameUpdate';
import { getVersions } from './login/backend';

const megabyte = 1024 * 1024;
/** Seconds until a scene that could not be loaded is requested again. */
const askAgainAfter = 3;

/** An outcome of the check or the download: its tracking point, its message, and whether the game goes on with its present files. */
interface End {
  point?: number;
  text?: string;
  goesOn?: boolean;
}

/**
 * The key type combines every result of the check and of the download, so a new result doesn't
 * compile until it has an entry here. 'check newVersion' and 'download done' don't go on, because
 * the download and the restart follow them.
 */
const ends: Record<`check ${Found}` | `download ${Outcome}`, End> = {
  'check unreachable': { point: 180, text: 'tip_666' },
  'check upToDate': { point: 181, goesOn: true },
  'check newVersion': { point: 182, text: 'game_1410' },
  'download unreachable': { text: 'tip_666', goesOn: true },
  'download damaged': { point: 184, text: 'game_1409' },
  'download broken': { point: 185, text: 'tip_666', goesOn: true },
  'download done': { point: 183, text: 'tip_662' },
};

/** The first scene. In a native app it updates the game's files. Then it leads to the login. */
export class ViewWecome extends SceneBase {
  readonly tips!: Label;
  readonly txtPer!: Label;
  readonly pro!: ProgressBar;
  readonly updateNode!: Node;
  /** Shows what is new in the update. */
  readonly desLabel!: Label;

  override onEnable(): void {
    this.say('tip_180');
    RecodeData.init(() => {
      RecodeData.sendRecodeById(147);
      if (files) this.checkVersions(new GameUpdate(files, 'remotePathNew'));
      else this.gotoScene('ViewLogin');
    });
  }

  private async checkVersions(update: GameUpdate): Promise<void> {
    const { APP_CHANEL, APP_RELEASE_VER } = AppConfig.release;
    const list = await getVersions();
    // The channel's own entry takes precedence, and the default counts only if there is none.
    // Without a list the version stays undefined, which leads to the login.
    const version = list?.versions[APP_CHANEL] ?? list?.versions.default;
    if (version) RecodeData.sendRecodeById(175);
    const [wanted, own] = [version ?? '', APP_RELEASE_VER].map((text) => Number.parseInt(text, 10)) as [number, number];
    if (version && wanted > own) {
      this.offerStore();
      await update.clear();
    } else if (version && wanted === own && version !== APP_RELEASE_VER) {
      // With the same main number, any difference in the text leads here, even a lower version.
      // Whether there is something to download is left to update.check().
      this.showNews();
      await this.bringUpToDate(update, list?.packageUrl[version] ?? list?.packageUrl.default ?? '');
    } else {
      this.gotoScene('ViewLogin');
    }
  }

  /** Sends the player to the app store. The old version can't go on, so the message comes back whenever it is closed. */
  private offerStore(): void {
    Alert.alertTxt('tip_198', () => {
      Func.openUrl(addresses.store);
      this.offerStore();
    });
  }

  private showNews(): void {
    this.updateNode.active = true;
    HttpManager.getMessage(`${Cfg_Ver.URL_VERSION()}${i18nMgr.getLanguage()}.txt`, (text) => {
      // The answer isn't awaited, so it may come after the scene and its label are gone. A failed
      // request leaves the news empty.
      if (this.desLabel.isValid) this.desLabel.string = text === HttpManager.failed ? '' : text;
    });
  }

  private async bringUpToDate(update: GameUpdate, packageUrl: string): Promise<void> {
    RecodeData.sendRecodeById(176);
    const isReady = await update.follow(packageUrl);
    RecodeData.sendRecodeById(isReady ? 178 : 177);
    if (!isReady) {
      this.say('tip_666');
      return;
    }
    const found = await update.check();
    this.end(ends[`check ${found}`]);
    // For the other results, end() has already done all that is to be done.
    if (found !== 'newVersion') return;
    // Has to be set before download() starts, or its first reports would be missed.
    update.progress = (done, total) => this.showProgress(done, total);
    const outcome = await update.download();
    this.end(ends[`download ${outcome}`]);
    if (outcome === 'done') update.restart('HotUpdateSearchPathsNew');
  }

  private end({ point, text, goesOn }: End): void {
    if (point) RecodeData.sendRecodeById(point);
    if (text) this.say(text);
    if (goesOn) this.gotoScene('ViewLogin');
  }

  private showProgress(done: number, total: number): void {
    // For example, 1572864 of 6291456 bytes are shown as 1.50MB/6.00MB, 25.0% and a bar at 0.25.
    // While the total is 0, the texts stay empty and the bar stands at 0, which avoids a division
    // by zero.
    const [got, all] = [done, total].map((bytes) => (bytes / megabyte).toFixed(2));
    this.say(total > 0 ? `${got}MB/${all}MB` : '');
    this.txtPer.string = total > 0 ? `${((100 * done) / total).toFixed(1)}%` : '';
    this.pro.progress = total > 0 ? done / total : 0;
  }

  private gotoScene(name: string): void {
    this.say('tip_184');
    RecodeData.sendRecodeById(186);
    this.load(name);
  }

  /**
   * Kept apart from gotoScene() so that a retry doesn't send point 186 again. Retries go on
   * without a limit, three seconds after each failure, and each one starts the bar from zero.
   */
  private load(name: string): void {
    const { pro } = this;
    pro.progress = 0;
    const progress = (done: number, total: number) => {
      if (pro.isValid) pro.progress = done / total;
    };
    scenes.preload(name, progress, (error) => {
      if (!error) scenes.load(name);
      else {
        startScreen.leave();
        this.scheduleOnce(() => this.load(name), askAgainAfter);
      }
    });
  }

  /** Shows a text: a key, or a text that is the same in every language. */
  private say(text: string): void {
    // Texts go through the i18nLabel on the same node and not to the Label itself. If there is
    // none, the text is dropped.
    const label = this.tips.getComponent(i18nLabel);
    if (label) label.string = text;
  }
}
