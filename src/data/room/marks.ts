import type { ResponseOf } from '#proto/messages';

type Boxes = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];

// Values that one part of the room sets and another one reads.

const marks = {
  /** The kinds of fish that count in the contest of this room. */
  phoneBills: [] as readonly { KindID?: number; FishScore?: number }[],
  boxes: [] as Boxes | null,
};

export function setPhoneBillFish(list: readonly { KindID?: number; FishScore?: number }[]): void {
  marks.phoneBills = list;
}

/** The fish that count in the contest, with their points. */
export const phoneBillFish = (): readonly { KindID?: number; FishScore?: number }[] => marks.phoneBills;

export function checkPhoneBillFish(kind: number): boolean {
  return marks.phoneBills.some(({ KindID }) => KindID === kind);
}

export const getLuckBoxDeadInfo = (): Boxes | null => marks.boxes;
export function onLuckBoxDeadInfoResp(message: ResponseOf<'LuckBoxDeadInfoResp'> | null): void {
  marks.boxes = message?.luckBoxCfg ?? null;
}
