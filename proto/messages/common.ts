/*
 * Maps message names to command pairs and bodies: `satisfies` checks the rows, while `as const`
 * keeps their exact numbers and names for the types.
 */
import type { MessageRow } from '../messages';

export const common = {
  BroastcastMessage: [0, 3, 'BroastcastMessage', 'BroastcastMessage'],
  LoginResp: [151, 0, 'LoginGameReq', 'LoginResp'],
  LogoutResp: [151, 1, 'LogoutResp', 'LogoutResp'],
  SpecialLoginResp: [151, 30, 'LoginGameReq', 'LoginResp'],
  OperateError: [99, 0, 'OperateError', 'OperateError'],
} as const satisfies Record<string, MessageRow>;
