import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** The font for a player's VIP level, which is shown beside the portrait. */
export default styledFont('0123456789', 34, { fill: down('#fffde0 10%', '#ffe23c 45%', '#ff9a14'), ink: '#3a1260', outline: 0.12 });
