/** How bullets fly, and how messages tell it. */
export const bullets = {
  /** Way of a bullet in one frame. */
  BulletSpeed: 20,
  /** Frames a second that motion by frames assumes. */
  FRAMERATE: 60,
  /** From the way in a frame to the speed that messages carry. */
  BulletSpeedConverTo: 1000 / 17,
  /** From degrees to the radians that messages carry. */
  // biome-ignore lint/suspicious/noApproximativeNumericConstant: the server reckons with this pi
  BulletAngleConverTo: 3.1415 / 180,
} as const;
