import { WinBase } from '#common/windows/WinBase';
import { UserConfigData } from '#data/UserConfigData';
import { Func } from '#GameUtils/Func';

/** Offers the game's app. The server's setting may be its address, or a sentence that contains it. */
export class Win1DownAPK extends WinBase {
  onDownload(): void {
    const [address] = /https?:\/\/\S+/i.exec(String(UserConfigData.findCfg('ClewDownUrl', ''))) ?? [];
    if (address) Func.openUrl(address);
    this.close();
  }
}
