import { Component } from '#engine/Component';
import type { WindowName } from '../mgr/names';
import { hasWindow } from '../mgr/windows';

/** Hides a button whose window is still to come. */
export class NeedsWindow extends Component {
  window!: WindowName;

  override onLoad(): void {
    if (!hasWindow(this.window)) this.node.active = false;
  }
}
