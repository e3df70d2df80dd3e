import { honoured } from '#art/cannons/plumage';

/** The wings of VIP level 7: amethyst and silver. */
export default honoured(['#5a2ab8', '#b48cff', '#ffffff'], '#c8d4ea', '#3fc8ff');
