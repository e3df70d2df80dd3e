import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** The font for the seconds until a rocket starts. */
export default styledFont('0123456789', 46, { fill: down('#ffffff', '#fff0a0 45%', '#ffb52e'), ink: '#6b1404', outline: 0.12 });
