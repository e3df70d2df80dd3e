import { honoured } from '#art/cannons/plumage';

/** Of the seventh level: amethyst and silver. */
export default honoured(['#5a2ab8', '#b48cff', '#ffffff'], '#c8d4ea', '#3fc8ff');
