/*
 * Hands `strikeOver` a pink colour and two small pictures, a rose and hearts, for the animation
 * named 'usual'.
 */
import { picture, place } from '#art/draw';
import { hearts, rose } from '#art/effects/emblems/things';
import { strikeOver } from '#art/effects/strikeOver';

const small = (drawing: string) => picture(90, 90, place(0, 0, drawing, { scale: 0.7 }));

/** The weaver girl throws roses and hearts. */
export default strikeOver({ colour: '#ffa0c0', things: [small(rose), small(hearts)] }, { animation: 'usual' });
