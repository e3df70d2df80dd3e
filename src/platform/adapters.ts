import { ChannelSDK } from './ChannelSDK';
import { shells } from './channels/shells';
import { channels } from './channels/table';
import { SDKBase } from './SDKBase';
import { ShellSDK } from './ShellSDK';

/** Creates the adapter for a platform code. If no channel has this code, the game runs in its own web edition. */
export function createAdapter(platform: number): SDKBase {
  const [shell, channel] = [shells[platform], channels[platform]];
  if (shell) return new ShellSDK(shell);
  if (channel) return new ChannelSDK(channel);
  const own = new SDKBase();
  own.init();
  return own;
}
