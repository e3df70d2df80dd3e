import { compileStr, uncompileStr } from './LS';
import { formatNumShow, fullNumber } from './numbers';
import { getShortName } from './texts';
import { shallowCloneObj } from './values';

/** Stored values, copies, numbers and short names under one name. */
export const Utils = { compileStr, uncompileStr, formatNumShow, formatNumberJoinSymbol: fullNumber, getShortName, shallowCloneObj };
