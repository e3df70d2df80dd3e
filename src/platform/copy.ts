import { host } from '#engine/host/Host';
import { alertTxt } from '../common/mgr/overlays';

/** Puts a text where the player can paste it from, and says so. */
export async function copy(text: string): Promise<void> {
  const { native } = host;
  native?.call('Copy', text);
  if (native || (await host.copy(text))) alertTxt('tip_copy');
}
