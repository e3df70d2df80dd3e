import type { TextKey } from '#cache/names';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';

/** The lowest level of a room that has matches. */
const first = 2;

/** The first prize of a match in the player's room, and the number of places that get a prize. */
export function prizeHere(level = GameSceneData.getCacheRoomInfo()?.Level ?? first): { text: TextKey; places: number } {
  const rows = FuncCfg.getDefineValue('HuaFei_RankList')?.Value5 as [text: TextKey, places: number][];
  const [text, places] = rows[Math.min(Math.max(0, level - first), rows.length - 1)] ?? ['game_505', 0];
  return { text, places };
}
