import type { Node } from '../Node';
import type { TouchEvent } from '../touch/TouchEvent';
import { Button } from './Button';
import { ToggleGroup } from './ToggleGroup';

/** A button that is on or off. Only taps call its handlers, also a tap on the toggle that is already chosen in its group. */
export class Toggle extends Button {
  private checked = false;
  private mark: Node | null = null;

  get isChecked(): boolean {
    return this.checked;
  }
  set isChecked(value: boolean) {
    this.checked = value;
    if (this.mark) this.mark.active = value;
    if (value) this.turnOthersOff();
  }

  /** The node that is shown while the toggle is on. */
  get checkMark(): Node | null {
    return this.mark;
  }
  set checkMark(node: Node | null) {
    this.mark = node;
    if (node) node.active = this.checked;
  }

  /** The nearest group that the toggle lies in. */
  get group(): ToggleGroup | null {
    for (let up = this.node?.parent; up; up = up.parent) {
      const group = up.getComponent(ToggleGroup);
      if (group) return group;
    }
    return null;
  }

  override onLoad(): void {
    super.onLoad();
    if (this.checked) this.turnOthersOff();
  }

  protected override tapped(event: TouchEvent): void {
    if (!this.checked) this.isChecked = true;
    else if (this.group?.allowNone !== false) this.isChecked = false;
    super.tapped(event);
  }

  private turnOthersOff(): void {
    const group = this.group;
    if (!group) return;
    for (const other of group.node.getComponentsInChildren(Toggle)) {
      if (other !== this && other.checked && other.group === group) other.isChecked = false;
    }
  }
}
