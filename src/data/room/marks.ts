import type { ResponseOf } from '#proto/messages';

type Boxes = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];

// Small things that one part of the room tells another.

const marks = {
  /** Kinds that count in the match which runs in this room. */
  phoneBills: [] as readonly { KindID?: number; FishScore?: number }[],
  boxes: [] as Boxes | null,
};

export function setPhoneBillFish(list: readonly { KindID?: number; FishScore?: number }[]): void {
  marks.phoneBills = list;
}

/** With the points that each brings. */
export const phoneBillFish = (): readonly { KindID?: number; FishScore?: number }[] => marks.phoneBills;

export function checkPhoneBillFish(kind: number): boolean {
  return marks.phoneBills.some(({ KindID }) => KindID === kind);
}

export const getLuckBoxDeadInfo = (): Boxes | null => marks.boxes;
export function onLuckBoxDeadInfoResp(message: ResponseOf<'LuckBoxDeadInfoResp'> | null): void {
  marks.boxes = message?.luckBoxCfg ?? null;
}
