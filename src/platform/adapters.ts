import { ChannelSDK } from './ChannelSDK';
import { shells } from './channels/shells';
import { channels } from './channels/table';
import { SDKBase } from './SDKBase';
import { ShellSDK } from './ShellSDK';

/** The side of the channel with that platform code. Without one the game runs in an edition of its own. */
export function createAdapter(platform: number): SDKBase {
  const [shell, channel] = [shells[platform], channels[platform]];
  if (shell) return new ShellSDK(shell);
  if (channel) return new ChannelSDK(channel);
  const own = new SDKBase();
  own.init();
  return own;
}
