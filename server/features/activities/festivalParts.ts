import type { AnswerOf } from '#proto/answers';
import type { Draft, ResponseOf } from '#proto/messages';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';

/** A part of a festival. Clients ask for it by its number. */
interface Part {
  info(player: Player): Draft<ResponseOf<'DoubleDanInfoReq'>>;
  /** Pays the reward with that id, or tells why not. */
  award(player: Player, id: number, kind: number): AnswerOf<'DoubleDanGetAwardReq'>;
  /** Further kinds of rewards that this part pays, besides its own number. */
  readonly kinds?: readonly number[];
}

const parts = new Map<number, Part>();

/** To be called by a feature when its module loads. */
export function ownPart(id: number, part: Part): void {
  parts.set(id, part);
}

/** Answers the messages that several festivals share. */
export default {
  messages: {
    DoubleDanInfoReq: (player, { InfoType = 0 }) => ({ ...parts.get(InfoType)?.info(player), InfoType }),
    DoubleDanGetAwardReq(player, { OptType = 0, ListID = 0 }) {
      const [, part] = [...parts].find(([id, { kinds = [] }]) => id === OptType || kinds.includes(OptType)) ?? [];
      return part?.award(player, ListID, OptType) ?? { ResCode: 'early' };
    },
  },
} satisfies Feature;
