import { down } from '../draw';
import type { Metal } from './numbers';

/** Paint for polished metal, which reflects a horizon: light at the top, then the colour, and light again at the bottom. */
const shiny = (light: string, colour: string, dark: string) => down('#ffffff', `${light} 42%`, `${dark} 47%`, `${colour} 78%`, light);

export const goldMetal: Metal = { fill: shiny('#ffe94a', '#ffc21e', '#ff9f0a'), rim: '#fffbd8', side: '#c8580a', ink: '#5a1602' };
export const silverMetal: Metal = { fill: shiny('#e4eefa', '#c4d6ec', '#9ab4d4'), rim: '#ffffff', side: '#5a78a8', ink: '#14244a' };
export const fireMetal: Metal = { fill: shiny('#ffe03a', '#ffa81e', '#ff6a14'), rim: '#fff6c8', side: '#c81e14', ink: '#5a0408' };
export const iceMetal: Metal = { fill: shiny('#b8f4ff', '#6ad4ff', '#3aa8f5'), rim: '#ffffff', side: '#1a5ac8', ink: '#06205a' };
export const jadeMetal: Metal = { fill: shiny('#d8ff8a', '#8ae84a', '#4ac83a'), rim: '#fbffe0', side: '#12803a', ink: '#04381c' };
export const violetMetal: Metal = { fill: shiny('#ffc8ff', '#e88aff', '#c05af0'), rim: '#ffffff', side: '#6a1ab8', ink: '#2a0650' };
