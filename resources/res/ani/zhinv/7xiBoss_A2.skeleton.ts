/*
 * Hands `strikeOver` a pink colour, a rose and hearts, this time for the animation named 'great'.
 */
import { picture, place } from '../../../../tools/art/draw';
import { hearts, rose } from '../../../../tools/art/effects/emblems/things';
import { strikeOver } from '../../../../tools/art/effects/strikeOver';

/**
 * Both things are shrunk to 0.7 and share one picture size.
 */
const small = (drawing: string) => picture(90, 90, place(0, 0, drawing, { scale: 0.7 }));

/** The weaver throws all that she has. */
export default strikeOver({ colour: '#ffa0c0', things: [small(rose), small(hearts)] }, { animation: 'great' });
