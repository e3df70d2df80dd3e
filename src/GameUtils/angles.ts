interface Place {
  x: number;
  y: number;
}

/** Returns the direction from one place to another, in degrees clockwise: 0 is straight up, and the result is below 360. */
export function getAngleByPos(from: Place, to: Place): number {
  const angle = radian2angle(Math.atan2(to.x - from.x, to.y - from.y));
  return angle < 0 ? angle + 360 : angle;
}

/** Limits a cannon's angle to the upper half of the circle. */
export function limitAngleRange(angle: number): number {
  if (angle > 90 && angle <= 180) return 85;
  return angle > 180 && angle < 270 ? 275 : angle;
}

export function rad(degrees: number): number {
  return (Math.PI / 180) * degrees;
}

export function radian2angle(radians: number): number {
  return (180 / Math.PI) * radians;
}
