import type { Fields } from './answers';
import type { ChannelSDK } from './ChannelSDK';
import type { Report } from './SDKBase';

/** How the address of the game's page proves who plays. */
export interface SignedLink {
  /** What is signed: "{name}" stands for a value of the page's query, "{key}" for the channel's key, "{app}" for the game there. */
  readonly text: string;
  /** The values that name the player, and how they are called. */
  readonly user: string;
  readonly nick?: string;
  /** The value that holds the sign, where it isn't `sign`. */
  readonly sign?: string;
  readonly isUpperCase?: boolean;
  /** Seconds; then the channel is asked for a new link. */
  readonly lasts?: number;
  /** What the player hears whose link was changed; nothing on some channels. */
  readonly refusal?: string;
}

/** What the channel may hear of the player. */
export interface Me {
  readonly id: number;
  readonly name: string;
  readonly level: number;
  readonly vip: number;
  /** The highest multiple. */
  readonly power: number;
  readonly gold: number;
  readonly isNew: boolean;
  /** Since the registration. */
  readonly days: number;
}

export type Query = Record<string, string | number>;

/** What single channels want remembered from one call to the next. */
export interface Kept {
  /** The link was right when the game started. */
  mayLogIn?: boolean;
  age?: number;
  openid?: string;
  session?: string;
  gameName?: string;
  /** The channel's own record of the player. */
  user?: Fields;
  /** The last order, until it was reported as paid. */
  order?: Fields | null;
  /** The channel was told that the player is there. */
  isAnnounced?: boolean;
}

/** What is special about a channel; in all else it is like the others. */
export interface ChannelRow {
  /** With the player's name there it makes the account's name here. "{name}" stands for a value of the page's query. */
  readonly prefix?: string;
  /** The name that the channel knows the game by, where it is no setting. */
  readonly app?: string | number;
  /** What the channel's page offers the game, by its name there. Without one it is the page's own functions. */
  readonly host?: string;
  /** It is a class that the game makes an object of, with these. */
  readonly makes?: readonly unknown[];
  readonly link?: SignedLink;
  /** The value of the page's query that names the player, where the game can't check the link. */
  readonly user?: string;
  /** The path of its orders, and what they say besides who buys which goods. Without a path the game's own payment serves; an empty one orders nothing. */
  readonly order?: string;
  readonly asks?: (sdk: ChannelSDK, me: Me) => Query;
  /** The answer is the order itself, and doesn't hold it as its `data`. */
  readonly isBare?: boolean;
  /** Whether an order's answer is a good one. */
  readonly accepts?: (answer: Fields) => boolean;
  /** Keeps what a later report tells of the order. */
  readonly remembers?: (sdk: ChannelSDK, data: Fields) => void;
  /** Gives the channel the order, which it has paid for. */
  readonly pays?: (sdk: ChannelSDK, order: Fields, me: Me) => void;
  /** What it does on the reports that concern it. */
  readonly hears?: { readonly [Name in Report['sdkName']]?: (sdk: ChannelSDK, me: Me, report: Report) => void };
  /** What differs on single channel codes. */
  readonly on?: Readonly<Record<number, ChannelRow>>;

  readonly start?: (sdk: ChannelSDK) => void;
  readonly login?: (sdk: ChannelSDK) => void;
  readonly logOut?: (sdk: ChannelSDK) => void;
  /** Asks for the player's real name. */
  readonly checksName?: (sdk: ChannelSDK) => void;
  readonly shares?: (sdk: ChannelSDK, done?: () => void) => void;
  readonly opens?: (sdk: ChannelSDK, address: string) => void;
}
