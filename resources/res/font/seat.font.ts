import { styledFont } from '#art/text';

/** Numbers that change while the player fires. They take any colour. */
export default styledFont('0123456789,.+-x:/%KM', 34, { fill: '#ffffff', ink: '#04122b', outline: 0.1 });
