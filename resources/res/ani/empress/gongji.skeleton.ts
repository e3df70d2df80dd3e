import { ball, oval, picture, place } from '../../../../tools/art/draw';
import { shell } from '../../../../tools/art/effects/emblems/things';
import { strikeOver } from '../../../../tools/art/effects/strikeOver';

const pearl = picture(50, 50, oval(0, 0, 21, 21, '#5a2a68') + oval(0, 0, 17, 17, ball('#ffffff', '#fff0fa 45%', '#d8a0d8')));

/** The palace strikes with pearls and shells; "2" is the queen's last strike. */
export default strikeOver(
  { colour: '#ff9ae0', things: [pearl, picture(80, 80, place(0, 0, shell, { scale: 0.7 })), pearl] },
  { '1': 'usual', '2': 'great' },
);
