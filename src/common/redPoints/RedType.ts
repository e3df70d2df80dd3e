/** The buttons that carry a red point, and for each the type whose state the point shows. */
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

/** All types. Each festival has one type for everything in it. The last two are lit by other types: see `LitPoints`. */
export type RedTypeName = (typeof RedType)[keyof typeof RedType] | 'carnival' | 'moon' | 'freeBtn' | 'signIns';
