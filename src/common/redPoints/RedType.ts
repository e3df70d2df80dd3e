/** Buttons that carry a red point, and the type whose state it shows. */
export const RedType = {
  mailBtn: 'mail',
  btnChkin: 'sign',
  yucun: 'yucun',
  qiri: 'qiri',
  authName: 'authName',
  phoneBlind: 'phoneBlind',
  redPack: 'redPack',
  vipPower: 'vipPower',
  growthFund: 'growthFund',
  task: 'task',
  active: 'active',
  hzjActive: 'hzjActive',
  newPlayerActive: 'newPlayerActive',
  SaiJiBtn: 'sjZL',
  qrcodeDown: 'qrcodeDown',
  qixicg: 'qixicg',
  xsdzz: 'xsdzz',
  qlsf: 'qlsf',
  caiShenBtn: 'caiShenBtn',
  ArtifactBtn: 'ArtifactBtn',
} as const;

/** Festivals have one for the whole of them. The last two are lit by others: see `LitPoints`. */
export type RedTypeName = (typeof RedType)[keyof typeof RedType] | 'carnival' | 'moon' | 'freeBtn' | 'signIns';
