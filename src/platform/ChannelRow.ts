import type { Fields } from './answers';
import type { ChannelSDK } from './ChannelSDK';
import type { Report } from './SDKBase';

/** How the address of the game's page proves who the player is. */
export interface SignedLink {
  /**
   * The text that is signed. "{name}" stands for a parameter of the page's address, "{key}" for the channel's key, and "{app}" for the
   * channel's name for the game.
   */
  readonly text: string;
  /** The parameters with the player's id and name. */
  readonly user: string;
  readonly nick?: string;
  /** The parameter with the signature; `sign` by default. */
  readonly sign?: string;
  readonly isUpperCase?: boolean;
  /** For how many seconds the link is valid. After that, the page is loaded again to get a new one. */
  readonly lasts?: number;
  /** The text that the player sees if the link is wrong. Some channels show none. */
  readonly refusal?: string;
}

/** What the game tells the channel about the player. */
export interface Me {
  readonly id: number;
  readonly name: string;
  readonly level: number;
  readonly vip: number;
  /** The highest cannon multiple. */
  readonly power: number;
  readonly gold: number;
  readonly isNew: boolean;
  /** The number of days since the registration. */
  readonly days: number;
}

export type Query = Record<string, string | number>;

/** Values that some channels need to remember between calls. */
export interface Kept {
  /** Whether the link was valid when the game started. */
  mayLogIn?: boolean;
  /** Whether the channel has confirmed the player's real name. */
  isVerified?: boolean;
  openid?: string;
  session?: string;
  gameName?: string;
  /** The player's data as the channel has sent it. */
  user?: Fields;
  /** The last order, until it was reported as paid. */
  order?: Fields | null;
  /** Whether the channel was told that the player is in the game. */
  isAnnounced?: boolean;
}

/** Everything that differs between channels. All fields are optional; without them, a channel works like the others. */
export interface ChannelRow {
  /**
   * Put before the channel's id of a player to make the account's name in the game. "{name}" stands for a parameter of the page's address.
   */
  readonly prefix?: string;
  /** The channel's name for the game, if it isn't one of the settings. */
  readonly app?: string | number;
  /** The name of the global object that the channel's page offers to the game. By default, the game uses the page's global functions. */
  readonly host?: string;
  /** If the page offers a class instead of an object: the arguments with which the game creates the object. */
  readonly makes?: readonly unknown[];
  readonly link?: SignedLink;
  /** The parameter of the page's address that names the player, if the game can't check the link. */
  readonly user?: string;
  /** The path for orders on the payment backend. Without it, the game's own payment is used; if it is empty, nothing can be ordered. */
  readonly order?: string;
  /** Returns the fields of an order in addition to the player and the goods. */
  readonly asks?: (sdk: ChannelSDK, me: Me) => Query;
  /** Whether the answer itself is the order, instead of containing it as `data`. */
  readonly isBare?: boolean;
  /** Whether the answer to an order means success. */
  readonly accepts?: (answer: Fields) => boolean;
  /** Remembers data of an order that a later report needs. */
  readonly remembers?: (sdk: ChannelSDK, data: Fields) => void;
  /** Passes the order to the channel, where the player pays for it. */
  readonly pays?: (sdk: ChannelSDK, order: Fields, me: Me) => void;
  /** What the channel does for each kind of report. */
  readonly hears?: { readonly [Name in Report['sdkName']]?: (sdk: ChannelSDK, me: Me, report: Report) => void };
  /** Differences for certain channel codes. */
  readonly on?: Readonly<Record<number, ChannelRow>>;

  readonly start?: (sdk: ChannelSDK) => void;
  readonly login?: (sdk: ChannelSDK) => void;
  readonly logOut?: (sdk: ChannelSDK) => void;
  /** Asks the player for the real name. */
  readonly checksName?: (sdk: ChannelSDK) => void;
  readonly shares?: (sdk: ChannelSDK, done?: () => void) => void;
  readonly opens?: (sdk: ChannelSDK, address: string) => void;
}
