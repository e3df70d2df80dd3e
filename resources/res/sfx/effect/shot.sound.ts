import { shot } from '../../../../tools/sound/shots';

/** The puff of air that belongs to the shot of every cannon. */
export default shot([]);
