import { place } from '#art/draw';
import { dragon } from '#art/effects/emblems/animals';
import { bolt } from '#art/effects/emblems/things';
import { summons } from '#art/effects/summons';

/** Calls the thunder dragon. */
export default summons({
  words: { zh_CN: '雷神龙降临', zh_TW: '雷神龍降臨', en: "Thor's Dragon!", id: 'Naga Thor!' },
  emblem: place(-38, -8, bolt, { scale: 0.6, angle: -16 }) + place(38, -8, bolt, { scale: 0.6, angle: 16 }) + dragon,
  colour: '#1f6af0',
  light: '#c8ecff',
});
