import type { ResponseOf } from '../../../proto/messages';

type Boxes = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];

// Small things that one part of the room tells another.

const marks = {
  /** Kinds that pay phone bills in this room. */
  phoneBills: [] as readonly { KindID?: number }[],
  boxes: [] as Boxes | null,
};

export function setPhoneBillFish(list: readonly { KindID?: number }[]): void {
  marks.phoneBills = list;
}

export function checkPhoneBillFish(kind: number): boolean {
  return marks.phoneBills.some(({ KindID }) => KindID === kind);
}

export const getLuckBoxDeadInfo = (): Boxes | null => marks.boxes;
export function onLuckBoxDeadInfoResp(message: ResponseOf<'LuckBoxDeadInfoResp'> | null): void {
  marks.boxes = message?.luckBoxCfg ?? null;
}
