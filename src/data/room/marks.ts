import type { ResponseOf } from '../../../proto/messages';

type Alchemy = ResponseOf<'AlchemyCfgResp'>;
type Boxes = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];
type SceneChange = ResponseOf<'ChangeSceneResp'>;

// Small things that one part of the room tells another.

const marks = {
  /** Kinds that pay phone bills in this room. */
  phoneBills: [] as readonly { KindID?: number }[],
  /** Tips over fish that show now. */
  tips: 0,
  /** How often the sea king was entered; -1 when nobody has said. */
  seaKing: -1,
  yearBeast: null as object | null,
  alchemy: null as Alchemy | null,
  boxes: [] as Boxes | null,
  sceneChange: null as SceneChange | null,
  autoBomb: 0,
};

export function setPhoneBillFish(list: readonly { KindID?: number }[]): void {
  marks.phoneBills = list;
}

export function checkPhoneBillFish(kind: number): boolean {
  return marks.phoneBills.some(({ KindID }) => KindID === kind);
}

export const getFishTipCount = (): number => marks.tips;
export function setFishTipCount(change: number): void {
  marks.tips = Math.max(0, marks.tips + change);
}

export const getNMWangComeInTimes = (): number => marks.seaKing;
export function setNMWangComeInTimes(times: number): void {
  marks.seaKing = times;
}

export const getNianCfg = (): object | null => marks.yearBeast;
export function setNianCfg(config: object | null): void {
  marks.yearBeast = config;
}

export const getAlchemyCfg = (): Alchemy | null => marks.alchemy;
export function onAlchemyCfgResp(config: Alchemy | null): void {
  marks.alchemy = config;
}

export const getLuckBoxDeadInfo = (): Boxes | null => marks.boxes;
export function onLuckBoxDeadInfoResp(message: ResponseOf<'LuckBoxDeadInfoResp'> | null): void {
  marks.boxes = message?.luckBoxCfg ?? null;
}

export function onChangeSceneResp(change: SceneChange): void {
  marks.sceneChange = change;
}

/** Fish of that kind stay through the change of scenes. */
export function isRetainFish(kind: number): boolean {
  return marks.sceneChange?.RetainFishID.includes(kind) ?? false;
}

/** Whether bombs drop by themselves; 0 for no. */
export const autoUseBoom = (): number => marks.autoBomb;
export function setAutoUseBoom(value: number): void {
  marks.autoBomb = value;
}
