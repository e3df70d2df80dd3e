/*
 * On loading, asks the server for the number of invited friends and their records, and shows both.
 * A missing count appears as 0. The share button hands over to `invite`.
 */
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';
import type { Friend } from './MyInviteItemScr';
import { invite } from './share';

/** Lists the players who have entered this player's code. */
export class MyInviteScr extends PageBase {
  readonly num1Label!: Label;
  readonly list!: Rows<Friend>;

  override onLoad(): void {
    this.asks('CheckRedPacketsInfo', ({ ShareUserCount = 0, Info }) => {
      this.num1Label.string = `${ShareUserCount}`;
      this.list.fill(Info);
    });
  }

  onShareBtnClicked(): void {
    invite();
  }
}
