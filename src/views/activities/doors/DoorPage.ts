import { Mgr } from '#common/Mgr';
import { Component } from '#engine/Component';

const doors = {
  game: () => Mgr.quickGame(),
  /** Opens the second tab of the gift shop. */
  gifts: () =>
    Mgr.showWin1('Win1GiftShop', (_window, shop) => {
      shop.showIndex = 1;
    }),
  roses: () => Mgr.showWin1('Win1QixiView'),
};

/** A page that describes something elsewhere in the game and leads there. */
export class DoorPage extends Component {
  to: keyof typeof doors = 'game';

  onGo(): void {
    doors[this.to]();
  }
}
