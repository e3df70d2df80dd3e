import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** The pale red font for the damage that other players do to a boss. */
export default styledFont('+-0123456789,.xKM', 52, {
  fill: down('#ffffff 8%', '#f4c8cc 45%', '#b86a78'),
  ink: '#3a1426',
  outline: 0.11,
});
