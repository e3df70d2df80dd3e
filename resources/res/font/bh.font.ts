import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** Pale red: what the hits of others take. */
export default styledFont('+-0123456789,.xKM', 52, {
  fill: down('#ffffff 8%', '#f4c8cc 45%', '#b86a78'),
  ink: '#3a1426',
  outline: 0.11,
});
