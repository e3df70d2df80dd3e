import { inset, picture, place } from '#art/draw';
import calls from '../../ui/room/calls.art';

/** An item that calls a boss. It has the same picture as its button in the room. */
const summons = (name: keyof typeof calls) => picture(96, 96, place(0, 0, inset(calls[name] ?? '', 's'), { scale: 1.1 }));

export default {
  item_10804: summons('call_rocker'),
  item_10809: summons('call_queen'),
  item_10890: summons('call_dragon'),
};
