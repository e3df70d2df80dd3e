import { alertTxt } from '#common/navigation/overlays';
import { host } from '#engine/host/Host';

/** Puts a text where the player can paste it from, and says so. False when the device doesn't allow it. */
export async function copy(text: string): Promise<boolean> {
  const { native } = host;
  native?.call('Copy', text);
  const isCopied = native !== null || (await host.copy(text));
  if (isCopied) alertTxt('tip_copy');
  return isCopied;
}
