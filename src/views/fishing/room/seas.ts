import { GameSceneData } from '../../../data/room/GameSceneData';

/** The seas that a room can change to. */
export const SceneType = { DEFULT: 0, KULOU: 1, DRAGON: 2 } as const;
export type SceneType = (typeof SceneType)[keyof typeof SceneType];

interface MusicRow {
  readonly room: string;
  /** All levels without one of their own if it is left out. */
  readonly level?: number;
  /** null: what was heard before goes on. */
  readonly track: string | null;
}

/** What is heard in each room; the first row that fits. */
const music: readonly MusicRow[] = [
  { room: 'by', level: 1, track: 'bg/bgm_3' },
  { room: 'by', level: 2, track: 'bg/bgm_4' },
  { room: 'by', level: 3, track: 'bg/bgm_2' },
  { room: 'cpl', level: 1, track: 'bg/bgm_3' },
  { room: 'cpl', level: 2, track: 'bg/bgm_4' },
  { room: 'cpl', level: 3, track: 'bg/bgm_2' },
  { room: 'temple', level: 1, track: 'bg/bgm_machine' },
  { room: 'temple', track: 'bg/xyjb_bgm' },
  { room: 'riches', track: 'bg/battle_bgm' },
  { room: 'deepsea', track: 'dragon_bgm' },
  { room: 'bootybay', track: null },
  { room: 'jewel', track: null },
];
const usualTrack = 'bg/bgm_1';
/** Of the seas that a room changes to; null where something else plays. */
const changed: Readonly<Record<number, string | null>> = { [SceneType.KULOU]: 'bg/scene1/bgm1', [SceneType.DRAGON]: null };

/** The music of the room that the player is in; null to leave it as it is. */
export function musicOf(scene: SceneType): string | null {
  if (scene !== SceneType.DEFULT) return changed[scene] ?? null;
  const row = music.find(({ room, level }) => GameSceneData.isRoom(room, level));
  return row ? row.track : usualTrack;
}
