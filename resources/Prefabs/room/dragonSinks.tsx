import { dragonLine, sample } from './dragonWakes';

/** Announces that the dragon has left. */
export default dragonLine('lsb', 'dragon_sinks', 0.3, 1.76);

export { sample };
