/** The picture of a kind of fish. 0 stands for any kind. */
export const fishPicture = (kind: number): string => `res/img/newPlayerJumpFishery/fishIcon/${kind || 'any'}`;
