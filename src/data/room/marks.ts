import type { ResponseOf } from '#proto/messages';

type Boxes = ResponseOf<'LuckBoxDeadInfoResp'>['luckBoxCfg'];

// Values that one part of the room sets and another one reads.

const marks = {
  /** The kinds of fish that count in the contest of this room. */
  phoneBills: [] as readonly { KindID?: number; FishScore?: number }[],
  /** The boxes of each game that the player still has to play. */
  boxes: [] as Boxes[],
};

export function setPhoneBillFish(list: readonly { KindID?: number; FishScore?: number }[]): void {
  marks.phoneBills = list;
}

/** The fish that count in the contest, with their points. */
export const phoneBillFish = (): readonly { KindID?: number; FishScore?: number }[] => marks.phoneBills;

export function checkPhoneBillFish(kind: number): boolean {
  return marks.phoneBills.some(({ KindID }) => KindID === kind);
}

/** The boxes of the player's next game, or null if the server hasn't sent any. */
export const getLuckBoxDeadInfo = (): Boxes | null => marks.boxes[0] ?? null;

/** Adds the boxes of a game, or forgets all boxes. */
export function onLuckBoxDeadInfoResp(message: ResponseOf<'LuckBoxDeadInfoResp'> | null): void {
  if (!message) marks.boxes = [];
  else if (message.luckBoxCfg.length > 0) {
    forgetLuckBoxes(message.luckBoxCfg);
    marks.boxes.push(message.luckBoxCfg);
  }
}

/** Forgets the boxes of a game that is over: by default of the oldest one. */
export function forgetLuckBoxes(boxes = marks.boxes[0]): void {
  marks.boxes = marks.boxes.filter(([first]) => first?.OnlyCode !== boxes?.[0]?.OnlyCode);
}
