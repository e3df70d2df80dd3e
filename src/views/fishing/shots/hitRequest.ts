import { GreatFish } from '#rules/GreatFish';

/** The messages that tell the server about a hit. */
type Request = 'GameCrash' | 'FiveColourFishCrashReq' | 'WorldBossCrashReq' | 'WorldBossXuanWuCrashReq' | 'DragonFishCrashReq';

interface Row {
  readonly from: number;
  readonly to: number;
  readonly request: Request;
  /** Whether the message is only for the player's own bullets. For other players' bullets the usual message is sent. */
  readonly isOwn?: true;
}

/** Kinds of fish whose hits are sent in a message of their own. */
const rows: readonly Row[] = [
  { from: GreatFish.ColorfulToad, to: GreatFish.ColorfulToad, request: 'FiveColourFishCrashReq', isOwn: true },
  { from: GreatFish.ThunderDragon, to: GreatFish.ThunderDragon, request: 'DragonFishCrashReq' },
  { from: GreatFish.WhiteTiger, to: GreatFish.WhiteTiger, request: 'WorldBossCrashReq' },
  { from: GreatFish.BlackTortoise, to: GreatFish.SunRat, request: 'WorldBossXuanWuCrashReq' },
];

export function hitRequest(kind: number, isOwnBullet: boolean): Request {
  return rows.find(({ from, to, isOwn }) => kind >= from && kind <= to && (isOwnBullet || !isOwn))?.request ?? 'GameCrash';
}
