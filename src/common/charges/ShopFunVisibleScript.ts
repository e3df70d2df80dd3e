import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import { ShopFunControler } from './ShopFunControler';

/** With this `funType` the node stays visible, and only its button is disabled. */
const staysShown = 1;

/** Sits on buttons that lead to goods for money. Where nothing is sold for money, it hides them. */
export class ShopFunVisibleScript extends Component {
  funType = 0;

  override onLoad(): void {
    if (!ShopFunControler.checkIsNeedContr()) return;
    const button = this.getComponent(Button);
    if (this.funType !== staysShown) this.node.active = false;
    else if (button) button.interactable = false;
  }
}
