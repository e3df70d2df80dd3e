import { down, line, picture, shape } from '#art/draw';
import { hoop, metal, rect, stretched, white } from '#art/windows/materials';

const ink = '#4a2205';

/** The golden frame around the most important thing on a page. The pane behind it is a separate picture. */
const prize = picture(
  96,
  96,
  `<path fill-rule="evenodd" fill="${ink}" d="M24 0H72Q96 0 96 24V72Q96 96 72 96H24Q0 96 0 72V24Q0 0 24 0ZM24 12Q12 12 12 24V70Q12 82 24 82H72Q84 82 84 70V24Q84 12 72 12Z"/>` +
    `<path fill-rule="evenodd" fill="${metal('#ffbe3c', ink)}" d="M24 2H72Q94 2 94 24V69Q94 91 72 91H24Q2 91 2 69V24Q2 2 24 2ZM24 10Q10 10 10 24V70Q10 84 24 84H72Q86 84 86 70V24Q86 10 72 10Z"/>` +
    hoop(3, 3, 90, 87, 21, white, 0.5, 1.6),
  [0, 0],
);

/** The pane is drawn in shades of grey, because its node gives it a colour. */
const pane = picture(80, 80, rect(0, 0, 80, 80, 16, stretched(440, 80, 20)(0, [0, '#ffffff'], [0.45, '#b4b4b4'], [1, '#585858'])), [0, 0]);

/** The frame of the day whose reward can be claimed. */
const today = picture(
  80,
  80,
  rect(0, 0, 80, 80, 20, '#6a2c05') +
    rect(2, 2, 76, 75, 18, metal('#ffd04a', '#6a2c05')) +
    rect(8, 8, 64, 63, 12.5, stretched(190, 80, 24)(8, [0, '#fff8d8'], [0.6, '#ffdf80'], [1, '#ffb84a'])),
  [0, 0],
);

/** The strip with the name of that day. */
const todayHead = picture(
  60,
  40,
  rect(0, 0, 60, 40, 13, '#8a1014') +
    rect(1.5, 1.5, 57, 36, 11.5, down('#ff8a6a', '#e8382a 50%', '#b81c1c')) +
    rect(8, 4, 44, 8, 4, white, 'opacity=".3"'),
  [0, 0],
);

/** The speech bubble of a character. */
const speech = picture(
  66,
  66,
  rect(0, 2, 66, 64, 27, '#06122c', 'opacity=".4"') +
    rect(0, 0, 66, 63, 26, ink) +
    rect(3, 3, 60, 57, 23, metal('#ffc83a', ink)) +
    rect(6.5, 6.5, 53, 50, 19.5, ink) +
    rect(8.5, 8.5, 49, 46, 18, down('#ffffff', '#fff6dc')),
  [0, 0],
);
/** The tip of the speech bubble, which points down to the left. Its upper end is hidden under the bubble's edge. */
const speechTail = picture(
  46,
  42,
  shape('M0 0L46 0Q30 24 4 42Q12 20 0 0Z', ink) +
    shape('M5 0L41 0Q27 20 9 35Q14 16 5 0Z', '#f0a52c') +
    line('M10 0L35 0', ink, 3) +
    shape('M10 0L35 0Q24 14 14 24Q15 10 10 0Z', '#fff6dc'),
  [0, 0],
);

/** The button with a price, while the player can't pay it. */
const priceOff = picture(
  92,
  50,
  rect(1, 1, 90, 48, 23, '#1c2234') +
    rect(4, 4, 84, 42, 20, '#39435c') +
    rect(4, 4, 84, 37.5, 20, down('#c2cadb', '#8a96b0 50%', '#5c6884')) +
    rect(14, 7.5, 64, 14, 7, white, 'opacity=".3"'),
  [0, 0],
);

export default { prize, prize_pane: pane, today, today_head: todayHead, speech, speech_tail: speechTail, price_off: priceOff };
