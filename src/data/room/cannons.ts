import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { LS } from '#GameUtils/LS';
import { getCannonWing } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import { SpecialGame } from '#rules/room/SpecialGame';
import { BagData } from '../BagData';
import { CaiShenData } from '../CaiShenData';
import { CannonData } from '../CannonData';
import { ConfigTables } from '../ConfigTables';
import { FuncCfg } from '../FuncCfg';
import { PlayerRecord } from '../PlayerRecord';
import { UserConfigData } from '../UserConfigData';
import { chkPlayerZhaDanTou } from './bombHeads';
import { getMaxCannon, getMinCannon, isByOrCPL, isTimeTemple } from './kinds';
import { getPlayerData, isOwnChair } from './seats';
import { getSpecialGameType } from './specialGames';
import { type Chair, state } from './state';

/** What a chair may have instead of its cannon. These fire no ordinary bullets, and nobody owns them. */
export enum SpecialCannon {
  Rocket = 30,
  Laser = 40,
  /** Throws bomb heads, and the rain of fire. */
  Launcher = 60,
}
const gameCannons: Readonly<Record<number, SpecialCannon>> = {
  [SpecialGame.Laser]: SpecialCannon.Laser,
  [SpecialGame.Rocket]: SpecialCannon.Rocket,
  [SpecialGame.FireRain]: SpecialCannon.Launcher,
};
/** The lowest multiple in the most expensive rooms. */
const topRoomMultiple = 10_000;

let raisedTo100 = false;
let autoUnlock = false;

/** The cannon of a chair, or null before the scene is known. */
export function getPaoId(chair: Chair): number | null {
  return state.scene?.BulletType[chair ?? -1] ?? null;
}

/** The cannon that is shown for a chair. It may be a `SpecialCannon`. */
export function getSpecialPaoId(chair: Chair): number | null {
  return chkPlayerZhaDanTou(chair) ? SpecialCannon.Launcher : (gameCannons[getSpecialGameType(chair)] ?? getPaoId(chair));
}

/** Puts a cannon and wings on a chair. Messages pack both into one number. */
export function setPaoId(chair: Chair, id: number): void {
  if (chair === null || chair === undefined) return;
  const [packed, wing] = getCannonWing(id);
  const cannon = packed === ItemId.DoubleBarrel ? 0 : packed;
  setWingId(chair, wing);
  if (state.scene) state.scene.BulletType[chair] = cannon;
  if (!isOwnChair(chair)) return;
  CannonData.setPaoId(cannon);
  LS.set(G.last_general_paoId + PlayerRecord.UserID(), cannon);
}

export function setWingId(chair: number, wing: number): void {
  if (state.scene) state.scene.wings[chair] = wing;
  if (!isOwnChair(chair)) return;
  // The next room begins with these wings.
  CannonData.setWingId(wing);
  LS.set(G.last_wing + PlayerRecord.UserID(), wing);
}

/** The wings of a chair, or null. For the player's own chair this checks that they haven't expired. */
export function getWingId(chair: Chair): number | null {
  if (!isOwnChair(chair)) return state.scene?.wings[chair ?? -1] || null;
  const own = Number(LS.get(G.last_wing + PlayerRecord.UserID(), ''));
  return own && BagData.chkItemValid(own) ? own : null;
}

/** The multiple of a chair. It begins with the room's lowest one. */
export function getPaoTimes(chair: Chair): number {
  const multiples = state.scene?.BulletTimes;
  if (!multiples?.length) return 0;
  const multiple = multiples[chair ?? -1] || (state.room?.MinCannon ?? 0);
  // The multiple of an empty chair must stay 0.
  if (getPlayerData(chair)) setPaoTimes(chair, multiple);
  return multiple;
}

export function setPaoTimes(chair: Chair, multiple: number): void {
  const multiples = state.scene?.BulletTimes;
  if (multiples?.length && chair !== null && chair !== undefined) multiples[chair] = multiple;
}

/** Whether somebody sits on the chair. */
export function checkIsExit(chair: Chair): boolean {
  return (state.scene?.BulletTimes[chair ?? -1] ?? 0) !== 0;
}

/** The multiples that the player may choose from, the highest first. */
export function changlePaoTimes(): number[] {
  if (isTimeTemple()) {
    const steps = ConfigTables.find('CfgTempleOfTime').map(({ Times }) => Times);
    return steps.filter((step) => step <= PlayerRecord.TimeCannon()).reverse();
  }
  const isTopRoom = isByOrCPL() && state.room?.Level === 4;
  const lowest = isTopRoom ? topRoomMultiple : (getMinCannon() ?? 0);
  const highest = Math.min(getMaxCannon() ?? Infinity, PlayerRecord.Cannon());
  const steps = ConfigTables.find(UserConfigData.transferCfgUnLockConnon()).map(({ multiple }) => multiple);
  const usual = steps.filter((step) => step >= lowest && step <= highest);
  const blessed = isTopRoom ? blessings().map((more) => highest + more) : [];
  return [...usual, ...blessed].sort((a, b) => b - a);
}

/** Remembers whether the player's multiple was raised from 10 to 100 in this room. */
export function setCannon10To100(raised = true): void {
  raisedTo100 = raised;
}

export function chkCannon10To100(): boolean {
  return raisedTo100;
}

/** Switches the automatic unlocking of new multiples. A window may switch it off; it is switched on again when all windows have closed. */
export function setAutoUnlockCannon(on: boolean): void {
  if (gamestate.chkCanSendInFishing()) autoUnlock = on;
}

export function autoUnlockCannonState(): 0 | 1 {
  return autoUnlock ? 1 : 0;
}

/** By how much the god of wealth may raise the highest multiple, in steps up to his current level. */
function blessings(): number[] {
  const steps = (FuncCfg.getDefineValue('Caishenpaobei')?.Value5 ?? []) as number[];
  return steps.filter((step) => step > 0 && step <= CaiShenData.getExtraMultiple());
}
