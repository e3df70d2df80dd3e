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
  { from: 319, to: 319, request: 'FiveColourFishCrashReq', isOwn: true },
  { from: 1810, to: 1810, request: 'DragonFishCrashReq' },
  { from: 6100, to: 6100, request: 'WorldBossCrashReq' },
  { from: 6200, to: 6270, request: 'WorldBossXuanWuCrashReq' },
];

export function hitRequest(kind: number, isOwnBullet: boolean): Request {
  return rows.find(({ from, to, isOwn }) => kind >= from && kind <= to && (isOwnBullet || !isOwn))?.request ?? 'GameCrash';
}
