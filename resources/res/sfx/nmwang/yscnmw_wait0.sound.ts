import { bull } from '../../../../tools/sound/creatures';

/** The bull king scrapes his hoof. */
export default bull('A2 . A2 . D3 _');
