import { alertTxt } from '#common/navigation/overlays';
import { host } from '#engine/host/Host';

/** Copies a text to the clipboard and tells the player. Returns false if the device doesn't allow it. */
export async function copy(text: string): Promise<boolean> {
  const { native } = host;
  native?.call('Copy', text);
  const isCopied = native !== null || (await host.copy(text));
  if (isCopied) alertTxt('tip_copy');
  return isCopied;
}
