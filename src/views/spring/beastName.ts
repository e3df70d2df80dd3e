import { FuncCfg } from '#data/FuncCfg';
import { i18nMgr } from '#i18n/i18nMgr';

/** The beast's name at a step of its growth. */
export const beastName = (kind: number, step: number): string =>
  i18nMgr._getLabel('beast_level', [i18nMgr._getLabel(FuncCfg.getFishCfg(kind)?.fishName ?? ''), step]);
