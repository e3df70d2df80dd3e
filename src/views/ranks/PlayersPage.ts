import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';

/** A page with players, whose cards a tap opens. */
export abstract class PlayersPage extends PageBase {
  async onPlayer({ id = 0 }: { readonly id?: number }): Promise<void> {
    const player = await this.ask('RankUserInfoReq', { TargetUserID: id });
    Mgr.showWin2('Win1UserInfo', (_window, card) => (card.playerInfo = player), 'Win1/');
  }
}
