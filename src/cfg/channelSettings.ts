import { host } from '#engine/host/Host';

/** What the game has agreed on with the channel whose page it runs in. Each stands only where that channel needs it. */
export interface ChannelSettings {
  /** The name that the channel knows the game by. */
  readonly app?: string;
  /** Signs what passes between them. */
  readonly key?: string;
  /** Origins of the page around the game, and of the outermost one. */
  readonly parent?: string;
  readonly top?: string;
  /** The channel's own servers, without a slash at the end: they take reports, confirm logins, and take payments. */
  readonly reports?: string;
  readonly logins?: string;
  readonly payments?: string;
  /** How links of the channel's app begin, as in "app://". */
  readonly appLinks?: string;
  /** Where a player may be sent whose link is refused, as exact origins. */
  readonly returns?: readonly string[];
  /** The picture of what players share. */
  readonly sharePicture?: string;
  /** What the login's answer is taken to be where nobody can be asked. */
  readonly sampleLogin?: string;
}

/** Each channel's page tells its own, so that no build holds the keys of all. */
export const channelSettings = (): ChannelSettings => (host.globals.CHANNEL as ChannelSettings | undefined) ?? {};
