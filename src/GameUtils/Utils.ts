import { compileStr, uncompileStr } from './LS';
import { getShortName } from './texts';
import { shallowCloneObj } from './values';

/** Stored values, copies and short names under one name. */
export const Utils = { compileStr, uncompileStr, getShortName, shallowCloneObj };
