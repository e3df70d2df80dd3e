import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';

/** Of its node's children whose names are among `names`, only the one named `shown` is there. The others are always. */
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

  /** The words on every face. */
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
