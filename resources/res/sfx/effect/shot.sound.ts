import { shot } from '../../../../tools/sound/shots';

/** A cannon's shot, whatever the cannon: a push of air. */
export default shot([]);
