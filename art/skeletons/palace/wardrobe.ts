type Tones = readonly [light: string, middle: string, dusk: string];

/** The clothes of the lady of the palace. */
export interface Dress {
  level: 1 | 2 | 3;
  /** The colours of the outer robe and of the silk under it. */
  robe: Tones;
  lining: Tones;
  trim: string;
  scarf: Tones;
  hair: Tones;
  iris: readonly string[];
  jewel: readonly [colour: string, dusk: string];
}

export const wardrobe: Record<Dress['level'], Dress> = {
  // A girl of the sea.
  1: {
    level: 1,
    robe: ['#e0fff6', '#4fdccb', '#14789c'],
    lining: ['#ffffff', '#e0f6ff', '#8ac0ea'],
    trim: '#fff2b0',
    scarf: ['#fff0f6', '#ff9ec6', '#d0508e'],
    hair: ['#9cc4ff', '#3f5cc8', '#1b2468'],
    iris: ['#0d5a8a', '#2fb8e0 60%', '#a8fff4'],
    jewel: ['#ff9ac8', '#c02a78'],
  },
  // A princess.
  2: {
    level: 2,
    robe: ['#f2d8ff', '#a765ee', '#4a1d9c'],
    lining: ['#ffffff', '#ffe0f4', '#e89acb'],
    trim: '#ffd95a',
    scarf: ['#e8fff8', '#6fe6dc', '#1f8aa8'],
    hair: ['#e8a0d8', '#7a2a88', '#340f4c'],
    iris: ['#5a1a90', '#b04af0 60%', '#ffb0ff'],
    jewel: ['#5ff0ff', '#1a78d0'],
  },
  // The empress.
  3: {
    level: 3,
    robe: ['#ffc0a8', '#e6283f', '#82092e'],
    lining: ['#fffbe0', '#ffe08a', '#e0962e'],
    trim: '#ffe066',
    scarf: ['#fff6c8', '#ffc23a', '#d0661a'],
    hair: ['#9a6ac0', '#3c1c58', '#170a2a'],
    iris: ['#8a1a1a', '#ff7a2a 60%', '#ffe88a'],
    jewel: ['#ff5a7a', '#a80838'],
  },
};
