import { bull } from '../../../../tools/sound/creatures';

/** The bull king scrapes the ground with his hoof. */
export default bull('A2 . A2 . D3 _');
