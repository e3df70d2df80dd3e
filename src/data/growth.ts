import type { ResponseOf } from '#proto/messages';
import { taskStates } from '#rules/states';

type Growth = ResponseOf<'PlusInfoReq'>['ShareTaskData'];

/** The value of `OpType` that requests a newcomer's growth. Many features share that message. */
export const growthInfo = 12;

/** Whether the player can claim a reward for their growth. */
export const hasGrown = (tasks: Growth): boolean => tasks.some(({ TaskState }) => TaskState === taskStates.claimable);

/** The code with which a player invites friends: the player's number, filled up with zeros to eight digits. */
export const inviteCode = (player: number): string => `${player}`.padStart(8, '0');
