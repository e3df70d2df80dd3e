/** For each colour of buttons: the outline of the letters, and the colour of their lower edge. */
export const ink = { green: 0x14560f, yellow: 0x7a3605, blue: 0x0b3c86, red: 0x6b0d10 };
export const shine = { green: 0xd3ffb0, yellow: 0xffe9a0, blue: 0xb4e2ff, red: 0xffd0b8 };

/** The outline of letters in windows, and the colour of less important texts. Themes replace both with their own colours. */
export const dark = 0x071a38;
export const soft = 0xbfdcff;
