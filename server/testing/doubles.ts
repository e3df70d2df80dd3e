/**
 * Finds rewards that a player got twice: lists of what was claimed may contain everything only once. Returns the places where that isn't
 * so.
 */
export function doubles(value: unknown, path = ''): string[] {
  if (Array.isArray(value))
    return /claimed|opened|taken|codes|signed|bought/.test(path) && new Set(value).size < value.length
      ? [`twice in ${path}: ${value}`]
      : [];
  return value && typeof value === 'object' ? Object.entries(value).flatMap(([key, part]) => doubles(part, `${path}.${key}`)) : [];
}
