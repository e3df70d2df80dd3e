import { styledFont } from '#art/text';

/** The font for numbers that change while the player fires. Its letters are white, so that the game can give them any colour. */
export default styledFont('0123456789,.+-x:/%KM', 34, { fill: '#ffffff', ink: '#04122b', outline: 0.1 });
