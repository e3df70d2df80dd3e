import { GreatFish } from '#rules/GreatFish';

/** A message that tells the server of a hit. */
type Request = 'GameCrash' | 'FiveColourFishCrashReq' | 'WorldBossCrashReq' | 'WorldBossXuanWuCrashReq' | 'DragonFishCrashReq';

interface Row {
  readonly from: number;
  readonly to: number;
  readonly request: Request;
  /** Only of own bullets; the others' go the usual way. */
  readonly isOwn?: true;
}

/** Fish that the server wants to hear of in another way than of the rest, by their kinds. */
const rows: readonly Row[] = [
  { from: GreatFish.ColorfulToad, to: GreatFish.ColorfulToad, request: 'FiveColourFishCrashReq', isOwn: true },
  { from: GreatFish.ThunderDragon, to: GreatFish.ThunderDragon, request: 'DragonFishCrashReq' },
  { from: GreatFish.WhiteTiger, to: GreatFish.WhiteTiger, request: 'WorldBossCrashReq' },
  { from: GreatFish.BlackTortoise, to: GreatFish.SunRat, request: 'WorldBossXuanWuCrashReq' },
];

export function hitRequest(kind: number, isOwnBullet: boolean): Request {
  return rows.find(({ from, to, isOwn }) => kind >= from && kind <= to && (isOwnBullet || !isOwn))?.request ?? 'GameCrash';
}
