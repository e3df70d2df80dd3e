import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';

/** Shows one of several children: of those whose names are in `names`, only `shown` is active. Children with other names aren't changed. */
export class Faces extends Component {
  names: readonly string[] = [];

  private face = '';

  get shown(): string {
    return this.face;
  }
  set shown(name: string) {
    this.face = name;
    this.turn();
  }

  /** Sets the text of all children at once, in their labels named "words". */
  set string(text: string) {
    for (const label of this.node.getComponentsInChildren(Label)) if (label.node.name === 'words') label.string = text;
  }

  override onLoad(): void {
    this.turn();
  }

  private turn(): void {
    for (const child of this.node.children) if (this.names.includes(child.name)) child.active = child.name === this.face;
  }
}
