/** The speed of bullets, and the units that messages use for it. */
export const bullets = {
  /** How far a bullet flies in one frame. */
  BulletSpeed: 20,
  /** The number of frames per second for which these values are meant. */
  FRAMERATE: 60,
  /** Turns the distance per frame into the speed that messages contain. */
  BulletSpeedConverTo: 1000 / 17,
  /** Turns degrees into the radians that messages contain. */
  // biome-ignore lint/suspicious/noApproximativeNumericConstant: the server calculates with this value of pi
  BulletAngleConverTo: 3.1415 / 180,
} as const;
