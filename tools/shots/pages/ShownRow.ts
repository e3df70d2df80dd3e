/*
 * Fills a row's nodes from a record: show hands over one entry at a time, put finds the nodes by
 * name, and fill picks the component that suits the value's type.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Awards } from '#common/items/awardItems';
import { ComHeadItem } from '#common/items/ComHeadItem';
import { setSpriteFrame } from '#common/utils/loading';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { Faces } from '#GamePrefab/Faces';

export type Shown = Record<string, string | number | boolean | Awards>;

/** Stands for the script of a row that is only looked at: each value goes to the nodes of its name. */
export class ShownRow extends RowBase<Shown> {
  show(data: Shown): void {
    for (const [name, value] of Object.entries(data)) put(this.node, name, value);
  }
}

/**
 * Goes on below a match too, so nodes that share a name all get the value. The row's own node is
 * never matched.
 */
function put(node: Node, name: string, value: Shown[string]): void {
  for (const child of node.children) {
    if (child.name === name) fill(child, value);
    put(child, name, value);
  }
}

function fill(node: Node, value: Shown[string]): void {
  const [faces, label, sprite, bar] = [
    node.getComponent(Faces),
    node.getComponent(Label),
    node.getComponent(Sprite),
    node.getComponent(ProgressBar),
  ];
  if (typeof value === 'string') {
    // The order decides where a node has several of these. A number never reaches a Label, so a
    // count must be given as a string.
    if (faces) faces.shown = value;
    else if (label) label.string = value;
    else if (sprite) setSpriteFrame(sprite, value);
  } else if (typeof value === 'boolean') node.active = value;
  else if (typeof value === 'object') node.getComponent(ItemStrip)?.fill(value);
  else if (bar) bar.progress = value as number;
  else node.getComponent(ComHeadItem)?.setHead(value as number);
}
