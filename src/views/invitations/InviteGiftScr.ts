import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { inviteCode } from '#data/growth';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { SDKManager } from '#platform/SDKManager';
import { ItemId } from '#rules/ItemId';
import { growthText } from './growthText';
import { invite } from './share';

/** The types of awards: for a friend's progress, for the first sharing of the day, and for entering a friend's code. */
const [friendGrows, shares, entersCode] = [5, 98, 99];

/** Awards of at least this amount are highlighted. */
const great = 4000;

/** The gold for entering a friend's code. */
export const codeGold = (): number => FuncCfg.getShareAwardData(entersCode).reduce((sum, { Award }) => sum + (Award[0]?.[1] ?? 0), 0);

/** All awards for a friend's progress. */
export const growthAwards = () => FuncCfg.getShareAwardData(friendGrows);

/** Shows the player's code, what a friend gets for entering it, and the awards for the friend's progress. */
export class InviteGiftScr extends PageBase {
  readonly idLabel!: Label;
  readonly numLabel!: Label;
  readonly daily!: ItemStrip;
  readonly list!: Rows<Winnable>;

  override onLoad(): void {
    this.idLabel.string = inviteCode(PlayerRecord.UserID());
    this.numLabel.string = fullNumber(codeGold());
    const [, count] = UserConfigData.findCfg('shareEject');
    this.daily.fill(FuncCfg.getShareAwardData(shares).map(({ Award }) => [Award[0]?.[0] ?? 0, count]));
    this.list.fill(
      growthAwards().map((row) => ({
        award: row.Award,
        text: growthText(row),
        great: row.Award.some(([id, n]) => id === ItemId.Tickets && n >= great),
      })),
    );
  }

  onShareBtnClicked(): void {
    invite();
  }

  onCopyBtnClicked(): void {
    void SDKManager.Copy(inviteCode(PlayerRecord.UserID()));
  }
}
