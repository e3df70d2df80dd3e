import type { Label } from '#engine/text/Label';
import { i18nLabel } from './i18nLabel';
import type { Named } from './i18nMgr';

/** Shows a text by its key, in whatever language the player chooses. */
export function say<Key extends string>(label: Label, key: Named<Key>, ...params: (string | number)[]): void {
  (label.getComponent(i18nLabel) ?? label.node.addComponent(i18nLabel)).init(key, params);
}
