import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { assets } from '#engine/assets/Assets';
import { lookOf } from '../fish/looks';
import { bulletPicture } from '../shots/arms';
import { loadNet } from '../shots/NetPictures';

/** The kinds of fish that are in every sea. */
const everywhere = [1, 2, 3, 4, 5, 6, 7, 8];

/** Loads what a room shows first, while the loading window is still open. Everything else is loaded when it is needed. */
export async function preloadRoom(room: { GameName?: string; Level?: number }): Promise<void> {
  const sea = assets.request('atlas', `res/bg/${FuncCfg.getSea(room)?.name ?? ''}`);
  await Promise.all([sea, ...ownCannon(), ...everywhere.map((kind) => fish(kind, room.GameName === 'temple'))]);
}

function ownCannon(): Promise<unknown>[] {
  const cannon = CannonData.getPaoId();
  const look = CannonData.getCannonCfg(cannon);
  return [
    assets.request('frame', bulletPicture(cannon, PlayerRecord.Cannon())),
    ...(look ? [assets.request('skeleton', look.AniPath)] : []),
    loadNet(cannon),
  ];
}

async function fish(kind: number, inTemple: boolean): Promise<void> {
  const row = FuncCfg.getFishCfg(kind);
  const look = row && lookOf(row, inTemple);
  if (look && 'atlas' in look) await assets.request('strip', `${look.atlas}/${look.stem}`);
}
