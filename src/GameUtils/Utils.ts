import { compileStr, uncompileStr } from './LS';
import { formatNumShow, fullNumber } from './numbers';
import { getShortName } from './texts';
import { shallowCloneObj } from './values';

/** Functions for stored values, copies, numbers and short names under one name, for callers outside of this repository. */
export const Utils = { compileStr, uncompileStr, formatNumShow, formatNumberJoinSymbol: fullNumber, getShortName, shallowCloneObj };
