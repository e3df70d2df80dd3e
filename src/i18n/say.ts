import type { Label } from '#engine/text/Label';
import { i18nLabel } from './i18nLabel';
import type { Named } from './i18nMgr';

/** Shows the text of a key in a label. The label is updated when the player changes the language. */
export function say<Key extends string>(label: Label, key: Named<Key>, ...params: (string | number)[]): void {
  (label.getComponent(i18nLabel) ?? label.node.addComponent(i18nLabel)).init(key, params);
}
