/**
 * The colours of a group of windows. Apart from these, themes differ only in two pictures: the plate of the title, and the ornament in the
 * corner.
 */
export interface Theme {
  /** The outline of the frame and the title. */
  ink: string;
  /** The metal of the frame. */
  rim: string;
  /** The coloured band in the frame's metal. */
  band: string;
  /** The window's background, at its top and at its bottom. */
  pane: string;
  deep: string;
  /** Rows, cards, and tabs that aren't chosen. */
  row: string;
  /** Panels and bars, and the outline of the texts on them. */
  well: string;
  /** The light edges. */
  edge: string;
  /** Less important texts. */
  soft: string;
  /** The title's plate and the chosen tab, and the outline of the letters on them. */
  plate: string;
  letter: string;
  /** The glow behind important things. */
  light: string;
}

export const themes = {
  /** Store, bag, tasks, mail, settings. */
  everyday: {
    ink: '#4a2205',
    rim: '#f5ae34',
    band: '#1c59b0',
    pane: '#2f74c8',
    deep: '#143468',
    row: '#1b4a8c',
    well: '#0a1f42',
    edge: '#7cc4ff',
    soft: '#c4e0ff',
    plate: '#f5ae34',
    letter: '#6b3208',
    light: '#6fd0ff',
  },
  /** Sign-in, holidays, limited sales. */
  festival: {
    ink: '#4a1204',
    rim: '#ffbe3c',
    band: '#c81e1e',
    pane: '#d63a2a',
    deep: '#7c0f1c',
    row: '#9a1a22',
    well: '#4c0812',
    edge: '#ffb27a',
    soft: '#ffe0b4',
    plate: '#e8382a',
    letter: '#6e0a10',
    light: '#ffc85a',
  },
  /** VIP, season pass, cards, funds, cannons. */
  vip: {
    ink: '#3a1848',
    rim: '#ffc65a',
    band: '#7a2ad0',
    pane: '#8448d8',
    deep: '#341470',
    row: '#56289c',
    well: '#220a4c',
    edge: '#d8a4ff',
    soft: '#ead4ff',
    plate: '#a84af2',
    letter: '#4a1084',
    light: '#e89aff',
  },
  /** Wheels, hunts, pools, bosses, exchange. */
  treasure: {
    ink: '#3a1a08',
    rim: '#e8a23c',
    band: '#12805a',
    pane: '#9a6236',
    deep: '#4a2814',
    row: '#17604a',
    well: '#08291f',
    edge: '#86e0b0',
    soft: '#d6f5dc',
    plate: '#1fae74',
    letter: '#07432c',
    light: '#ffd86a',
  },
  /** Winter events, cups and ranks. */
  ice: {
    ink: '#1a3a6c',
    rim: '#b8dcf6',
    band: '#4fb4f0',
    pane: '#b4e4ff',
    deep: '#4f9ad8',
    row: '#2f7cc4',
    well: '#143f78',
    edge: '#e0f6ff',
    soft: '#dcf2ff',
    plate: '#6cc4f6',
    letter: '#1a4e90',
    light: '#ffffff',
  },
} satisfies Record<string, Theme>;

export type ThemeName = keyof typeof themes;
