import { shot } from '../../../../tools/sound/shots';

/** The part of the shot that all cannons share: a burst of air. */
export default shot([]);
