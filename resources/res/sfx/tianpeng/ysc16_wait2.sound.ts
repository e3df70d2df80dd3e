import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal mutters. */
export default pig('D3 E3 . D3 . B2 A2');
