import type { Label } from '#engine/text/Label';
import type { TextKey } from '../../.cache/names';
import { i18nLabel } from './i18nLabel';

/** Shows a text by its key, in whatever language the player chooses. A key that is written down must exist; a table's is any. */
export function say<Key extends string>(
  label: Label,
  key: Key & (string extends Key ? string : TextKey),
  ...params: (string | number)[]
): void {
  (label.getComponent(i18nLabel) ?? label.node.addComponent(i18nLabel)).init(key, params);
}
