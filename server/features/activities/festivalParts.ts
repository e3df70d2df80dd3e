import type { AnswerOf } from '#proto/answers';
import type { Draft, ResponseOf } from '#proto/messages';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';

/** A part of a festival, which answers for its own number. */
interface Part {
  info(player: Player): Draft<ResponseOf<'DoubleDanInfoReq'>>;
  /** By the number of what is claimed. */
  award(player: Player, id: number, kind: number): AnswerOf<'DoubleDanGetAwardReq'>;
  /** More kinds of awards than its number. */
  readonly kinds?: readonly number[];
}

const parts = new Map<number, Part>();

/** For a feature, when its module loads. */
export function ownPart(id: number, part: Part): void {
  parts.set(id, part);
}

/** Several festivals share these messages. */
export default {
  messages: {
    DoubleDanInfoReq: (player, { InfoType = 0 }) => ({ ...parts.get(InfoType)?.info(player), InfoType }),
    DoubleDanGetAwardReq(player, { OptType = 0, ListID = 0 }) {
      const [, part] = [...parts].find(([id, { kinds = [] }]) => id === OptType || kinds.includes(OptType)) ?? [];
      return part?.award(player, ListID, OptType) ?? { ResCode: 'early' };
    },
  },
} satisfies Feature;
