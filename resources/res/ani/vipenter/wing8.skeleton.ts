import { gold } from '#art/cannons/parts';
import { honoured } from '#art/cannons/plumage';

/** The wings of VIP level 8: amethyst and gold. */
export default honoured(['#7a1fc0', '#ff7ad0', '#fff0b0'], gold, '#b04af2');
