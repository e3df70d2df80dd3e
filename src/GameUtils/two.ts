/** With a leading 0 below 10. */
export function two(value: number): string {
  return String(value).padStart(2, '0');
}
