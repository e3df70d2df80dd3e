import { host } from '#engine/host/Host';

/** What the game has agreed with the channel whose page it runs in. Each channel only sets what it needs. */
export interface ChannelSettings {
  /** The channel's name for the game. */
  readonly app?: string;
  /** The secret key for signing messages between the game and the channel. */
  readonly key?: string;
  /** The origins of the page around the game, and of the outermost page. */
  readonly parent?: string;
  readonly top?: string;
  /** The channel's own servers, without a slash at the end. They take reports, confirm logins, and take payments. */
  readonly reports?: string;
  readonly logins?: string;
  readonly payments?: string;
  /** The scheme of links that open the channel's app, such as "app://". */
  readonly appLinks?: string;
  /** Exact origins to which players may be sent back if their login link is refused. */
  readonly returns?: readonly string[];
  /** The picture that is shown when players share the game. */
  readonly sharePicture?: string;
  /** Used as the login's answer when there is no server to ask. */
  readonly sampleLogin?: string;
}

/** Returns the current channel's settings. They come from the channel's page, so that no build contains the keys of all channels. */
export const channelSettings = (): ChannelSettings => (host.globals.CHANNEL as ChannelSettings | undefined) ?? {};
