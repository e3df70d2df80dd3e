import type { ResponseOf } from '#proto/messages';

type Growth = ResponseOf<'PlusInfoReq'>['ShareTaskData'];

/** The value of `OpType` that requests a newcomer's growth. Many features share that message. */
export const growthInfo = 12;

export const [grown, growing] = [1, 2];

/** Whether the player can claim a reward for their growth. */
export const hasGrown = (tasks: Growth): boolean => tasks.some(({ TaskState }) => TaskState === grown);

/** The code with which a player invites friends: the player's number, filled up with zeros to eight digits. */
export const inviteCode = (player: number): string => `${player}`.padStart(8, '0');
