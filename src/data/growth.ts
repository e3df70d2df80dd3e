import type { ResponseOf } from '#proto/messages';

type Growth = ResponseOf<'PlusInfoReq'>['ShareTaskData'];

/** What a newcomer's growth is asked for by: many features share that message. */
export const growthInfo = 12;

export const [grown, growing] = [1, 2];

/** Something that the player has grown to waits to be claimed. */
export const hasGrown = (tasks: Growth): boolean => tasks.some(({ TaskState }) => TaskState === grown);

/** The code with which a player invites friends: the player's number, with zeros in front of the short ones. */
export const inviteCode = (player: number): string => `${player}`.padStart(8, '0');
