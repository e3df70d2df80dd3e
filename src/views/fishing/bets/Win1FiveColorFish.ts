import { toadBet } from '#rules/room/bets';
import { BetWindow } from './BetWindow';

/** The window with bets on which of five elements the toad belongs to. */
export class Win1FiveColorFish extends BetWindow {
  protected readonly kind = toadBet;

  override onLoad(): void {
    super.onLoad();
    this.hears('FiveColourAwardResp', () => {
      this.closeChart();
      this.close();
    });
  }
}
