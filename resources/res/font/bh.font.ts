import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** For what the hits of other players take from a boss. Pale red. */
export default styledFont('+-0123456789,.xKM', 52, {
  fill: down('#ffffff 8%', '#f4c8cc 45%', '#b86a78'),
  ink: '#3a1426',
  outline: 0.11,
});
