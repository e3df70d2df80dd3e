import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal yawns. */
export default pig('A3 _ _ _ D3 _');
