/** The three artifacts, from kind 1 on. `prefix` is the beginning of the names of the skeleton's animations. */
export const artifacts = [
  { title: 'game_1625', name: 'game_1629', src: 'res/ani/artifact/bowl', prefix: 'B', light: 0xffc93c },
  { title: 'game_1626', name: 'game_1628', src: 'res/ani/artifact/gourd', prefix: 'A', light: 0xff9a5a },
  { title: 'game_1627', name: 'game_1630', src: 'res/ani/artifact/purse', prefix: 'C', light: 0xd48aff },
] as const;
