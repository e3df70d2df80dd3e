/** The season's event, by the theme of its pages: the picture of its currency, a cannon and wings to win, and its texts. */
const themes = {
  summer: { number: 1, cannon: 10227, wing: 10314 },
  autumn: { number: 2, cannon: 10253, wing: 10309 },
  winter: { number: 3, cannon: 10220, wing: 10317 },
  spring: { number: 4, cannon: 10226, wing: 10335 },
} as const;

const byQuarter = ['winter', 'spring', 'summer', 'autumn'] as const;

/** As clients read it from their channel. */
export function seasonTheme(now: number): (number | string)[] {
  const name = byQuarter[Math.floor(((new Date(now).getMonth() + 1) % 12) / 3)] ?? 'summer';
  const { number, cannon, wing } = themes[name];
  return [number, number, cannon, wing, `carnival_${name}_token`, `carnival_${name}_about`, `carnival_${name}`, `carnival_${name}_shop`];
}
