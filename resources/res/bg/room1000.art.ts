/*
 * Draws a ruined temple and loose columns from one column function, which takes the colours of the
 * depth it is used at. The temple is composed around its own foot, with negative y upwards, and
 * then placed as one piece. The scene stacks its strings from back to front, so the far temple is
 * followed by middle columns, the sand and a fallen column near the viewer.
 */
import { across, blend, down, glow, line, outlined, oval, picture, place, shape } from '../../../tools/art/draw';
import { bush, dome, fan, grass, tubes } from '../../../tools/art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '../../../tools/art/fish/sea';

/** A temple of a drowned city, in the blue of the evening. */
const colours = {
  marble: '#c9cdf0',
  groove: '#3a3f86',
  gold: '#ffd36a',
  rose: '#e06ab0',
  teal: '#38c0b4',
  violet: '#8a5ee0',
  dark: '#1d1850',
  stone: '#6f74ba',
  shadow: '#161a54',
};
const near = hazed(colours, '#2a5cb4', 0.28);
const middle = hazed(colours, '#2a5cb4', 0.5);
const far = hazed(colours, '#2a5cb4', 0.68);

/** A fluted column, 420 high; a broken one has lost its head. */
function column({ marble, groove, dark }: typeof colours, broken = false) {
  // The capital fills y -400 to -430, just above the whole shaft. A broken column leaves it out
  // and ends in a jagged edge between -372 and -408. The flutes stop at -355, so they fit both
  // kinds of shaft.
  const head = 'M-38 -400H38V-414H-38ZM-48 -414H48V-430H-48Z';
  // Three colours across the width, from light on the left to the groove colour on the right, make
  // the flat shape look round.
  const paint = across(blend(marble, '#ffffff', 0.3), marble, groove);
  return (
    outlined(broken ? 'M-30 0H30L28 -372L12 -380L3 -394L-15 -388L-27 -408Z' : 'M-30 0H30L26 -400H-26Z', paint, dark, 4) +
    line('M-18 -30L-16 -355M-6 -30L-5 -355M6 -30L5 -355M18 -30L16 -355', `${groove}a0`, 4) +
    outlined(`M-45 0H45V-21H-45Z${broken ? '' : head}`, across(marble, blend(marble, groove, 0.6)), dark, 4)
  );
}

/**
 * Shared by the steps, the beam and the gable, so that they look cut from the same stone.
 */
const stone = down(far.marble, blend(far.marble, far.groove, 0.5));
/**
 * The scale of 0.52 fits the columns to the beam: 430 * 0.52 is about 224, which from y -46
 * reaches -270, where the beam begins. A change to one of these numbers needs the others to
 * follow. The beam is added after the columns and the broken stump, which at scale 0.3 ends far
 * below it.
 */
const temple =
  outlined('M-250 0H250V-24H-250ZM-232 -24H232V-46H-232Z', stone, far.dark, 3) +
  shape('M-190 -46H190V-110L168 -130L164 -180L140 -200L134 -260H-190Z', down(far.groove, blend(far.groove, far.marble, 0.3))) +
  oval(0, -110, 130, 130, glow('#a8ecff90', '#a8ecff00')) +
  outlined('M-42 -46V-160Q0 -222 42 -160V-46Z', down('#8fdcf4', '#4f9ade'), far.dark, 3) +
  [-196, -118, -62, 62, 118].map((x) => place(x, -46, column(far), { scale: 0.52 })).join('') +
  place(196, -46, column(far, true), { scale: 0.3 }) +
  outlined('M-232 -270H150L162 -282L156 -302H-232Z', stone, far.dark, 3) +
  outlined('M-246 -302L-30 -386L16 -374L42 -352L70 -352L96 -322L130 -318L142 -302Z', stone, far.dark, 3) +
  oval(-30, -336, 20, 20, far.gold) +
  oval(-30, -336, 12, 12, far.groove);

/**
 * Standing columns come before the sand, which buries their feet. The one at x 1270 has its base
 * between about 805 and 822, and the sand there starts near 798. The column turned by 82 degrees
 * comes after the sand, so it lies on top.
 */
const drawing =
  water(['#4aa0ee', '#2a68cc 35%', '#2546a0 68%', '#1a2a70'], '#d8ecff', 860) +
  ridge(33, 740, 380, down('#3f78d0', '#2a54ac'), 50, 0.55) +
  place(860, 790, temple) +
  shafts(15, 8, '#dcecff', 0.8) +
  place(330, 820, column(middle, true)) +
  place(450, 826, column(middle, true), { scale: 0.58 }) +
  place(1270, 822, column(middle, true), { scale: 0.82 }) +
  place(1390, 830, column(middle), { scale: 1.15 }) +
  place(250, 690, bush(4, 120, middle.violet, middle.dark)) +
  place(230, 850, rock(2, 300, 170, middle.stone, middle.shadow)) +
  shape('M-10 826C240 780 520 816 800 804C1080 796 1340 790 1610 820L1610 910L-10 910Z', down('#8fa6e0', '#4560b4 55%', '#22307c')) +
  pool(560, 838, 260, '#eaf4ff80') +
  pool(840, 850, 340, '#eaf4ff70') +
  place(1130, 880, column(near, true), { angle: 82, scale: 0.48 }) +
  place(50, 740, fan(3, 210, near.rose, near.dark)) +
  place(180, 770, tubes(7, 140, near.teal, near.dark)) +
  place(70, 930, rock(41, 380, 230, near.stone, near.shadow)) +
  place(290, 890, dome(2, 130, near.violet, near.dark)) +
  place(380, 900, grass(2, 130, 7, near.teal, near.shadow)) +
  place(1550, 760, bush(7, 190, near.rose, near.dark)) +
  place(1540, 930, rock(12, 340, 220, near.stone, near.shadow)) +
  place(1400, 896, grass(5, 140, 7, near.teal, near.shadow)) +
  dusk('#141c5c');

export default { room1000: picture(1600, 900, drawing, [0, 0]) };
