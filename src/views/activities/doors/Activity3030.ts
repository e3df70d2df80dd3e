/*
 * Asks the server for one news item when the page loads, and puts its title and text into the two
 * labels.
 */
import { PageBase } from '#common/page/PageBase';
import type { Label } from '#engine/text/Label';

/** Shows news that the server sends. */
export class Activity3030 extends PageBase {
  readonly titleLabel!: Label;
  readonly desLabel!: Label;

  override onLoad(): void {
    this.asks('GetactivityNewsInfoReq', ({ Title = '', content = '' }) => {
      this.titleLabel.string = Title;
      this.desLabel.string = content;
    });
  }
}
