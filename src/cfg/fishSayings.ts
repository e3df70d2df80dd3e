import type { TextKey } from '#cache/names';

/** A sentence that a fish can say. */
export interface FishSaying {
  id: number;
  /** Which fish can say it, as in `CfgFish`: 1 is small, 2 medium and 3 large fish. Each higher number stands for a single kind. */
  type: number;
  /** The key of the text. */
  msgtips: string;
}

/** In the order of their ids, which begin with 1. */
const sayings: readonly (readonly [type: number, text: TextKey])[] = [
  [1, 'CfgMsgnTIPS1001'],
  [1, 'CfgMsgnTIPS1002'],
  [1, 'CfgMsgnTIPS1003'],
  [1, 'CfgMsgnTIPS1004'],
  [1, 'CfgMsgnTIPS1005'],
  [1, 'CfgMsgnTIPS1006'],
  [1, 'CfgMsgnTIPS1007'],
  [1, 'CfgMsgnTIPS1008'],
  [1, 'CfgMsgnTIPS1009'],
  [1, 'CfgMsgnTIPS1010'],
  [1, 'CfgMsgnTIPS1011'],
  [1, 'CfgMsgnTIPS1012'],
  [1, 'CfgMsgnTIPS1013'],
  [1, 'CfgMsgnTIPS1014'],
  [1, 'CfgMsgnTIPS1015'],
  [1, 'CfgMsgnTIPS1016'],
  [1, 'CfgMsgnTIPS1017'],
  [1, 'CfgMsgnTIPS1018'],
  [1, 'CfgMsgnTIPS1019'],
  [1, 'CfgMsgnTIPS1020'],
  [2, 'CfgMsgnTIPS1021'],
  [2, 'CfgMsgnTIPS1022'],
  [2, 'CfgMsgnTIPS1023'],
  [2, 'CfgMsgnTIPS1024'],
  [2, 'CfgMsgnTIPS1025'],
  [2, 'CfgMsgnTIPS1026'],
  [2, 'CfgMsgnTIPS1027'],
  [2, 'CfgMsgnTIPS1028'],
  [2, 'CfgMsgnTIPS1029'],
  [2, 'CfgMsgnTIPS1030'],
  [2, 'CfgMsgnTIPS1031'],
  [2, 'CfgMsgnTIPS1032'],
  [2, 'CfgMsgnTIPS1033'],
  [2, 'CfgMsgnTIPS1034'],
  [3, 'CfgMsgnTIPS1035'],
  [3, 'CfgMsgnTIPS1036'],
  [3, 'CfgMsgnTIPS1037'],
  [3, 'CfgMsgnTIPS1038'],
  [3, 'CfgMsgnTIPS1039'],
  [3, 'CfgMsgnTIPS1040'],
  [3, 'CfgMsgnTIPS1041'],
  [3, 'CfgMsgnTIPS1042'],
  [3, 'CfgMsgnTIPS1043'],
  [3, 'CfgMsgnTIPS1044'],
  [4, 'CfgMsgnTIPS1045'],
  [5, 'CfgMsgnTIPS1046'],
  [6, 'CfgMsgnTIPS1047'],
  [7, 'CfgMsgnTIPS1048'],
  [8, 'CfgMsgnTIPS1049'],
  [9, 'CfgMsgnTIPS1050'],
  [1, 'CfgMsgnTIPS1051'],
  [1, 'CfgMsgnTIPS1052'],
  [1, 'CfgMsgnTIPS1053'],
  [1, 'CfgMsgnTIPS1054'],
];

/** All sentences by their ids. */
export const fishSayings: Readonly<Record<number, FishSaying>> = Object.fromEntries(
  sayings.map(([type, msgtips], i) => [i + 1, { id: i + 1, type, msgtips }]),
);
