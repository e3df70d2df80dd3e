/** How a period of the lucky bags' draw is called: its day, and its number on that day. */
export const periodName = ({ Date: day = '', Number: number = 0 }: { Date?: string; Number?: number }): string => `${day}-${number}`;
