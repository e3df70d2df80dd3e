import { line } from '#art/draw';
import { scales } from '#art/fish/marks';
import { egg } from '#art/heroes/egg';

/** The egg of the flame kirin. */
export default egg({
  ink: '#3a1430',
  colour: '#ffb83a',
  iris: '#e0582a',
  marks: scales([-120, -300], [130, 10], 34, '#c8501490') + line('M-120 -60Q0 -20 120 -60', '#f0402e', 12),
});
