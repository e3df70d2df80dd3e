import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import { ShopFunControler } from './ShopFunControler';

/** Of a node that `funType` 1 keeps on show, only the button rests. */
const staysShown = 1;

/** On a way into what is sold for money: where nothing is, it isn't there. */
export class ShopFunVisibleScript extends Component {
  funType = 0;

  override onLoad(): void {
    if (!ShopFunControler.checkIsNeedContr()) return;
    const button = this.getComponent(Button);
    if (this.funType !== staysShown) this.node.active = false;
    else if (button) button.interactable = false;
  }
}
