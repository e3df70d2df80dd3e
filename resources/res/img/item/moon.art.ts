/*
 * Draws the moon festival's items, with one crescent shared by the bottle and the ticket at
 * different scales, so a change to it shows in both. The mooncake, the rabbit, the coin and the
 * ticket are drawn elsewhere and only coloured, placed and scaled here.
 */
import { ball, clipped, line, place, shape, smooth } from '#art/draw';
import { moonRabbit } from '#art/effects/emblems/animals';
import { coin, glint, icon, ink, star, thing, ticket } from '#art/items';
import { mooncake } from '#art/mooncake';

const crescent = 'M5 -13Q-9 -12 -10 1Q-9 13 4 13Q10 13 13 8Q1 9 -1 0Q-1 -9 5 -13Z';

/** A small bottle of moonlight, which gives experience for the festival's pass. */
const body = smooth('-9,-18 -9,-18 9,-18 9,-18 11,-9 25,4 30,20 22,36 0,41 -22,36 -30,20 -25,4 -11,-9');
/**
 * The liquid is clipped to the bottle. Its surface is a wave around y 12, up to 8 on the left and
 * down to 16 on the right. The collar comes after the glass and hides its upper edge at y -18.
 */
const vial =
  line(body, ink, 8) +
  shape(body, ball('#f2f4ff', '#a8b0ff 50%', '#5a48c8')) +
  clipped(body, shape('M-40 12Q-20 4 0 12T40 12L40 50L-40 50Z', ball('#fff8c0', '#ffc62e 45%', '#e8751a'))) +
  place(1, 22, shape(crescent, '#fffbe0'), { scale: 0.98 }) +
  line('M-21 12Q-24 20 -20 28', '#ffffffd0', 4.4) +
  thing('-13,-24 -13,-24 13,-24 13,-24 13,-15 13,-15 -13,-15 -13,-15', '#ffc62e', 3) +
  thing('-8,-37 8,-37 10,-24 10,-24 -10,-24 -10,-24', '#b8703a', 3) +
  shape(star(5), '#ffffff');

/** The items of the full moon festival: experience, golden mooncakes, garden tickets, points. */
export default {
  item_10774: icon(vial + glint(22, -16, 8) + glint(-26, -10, 6)),
  item_10775: icon(place(0, 3, mooncake({ colour: '#ffb020' }), { scale: 0.66 }) + glint(24, -24, 9)),
  item_10776: icon(ticket('#5a48d8', place(0, 0, shape(crescent, '#a8560c'), { scale: 0.78 })) + glint(30, -26, 7)),
  item_10777: icon(coin('#8a4ad8', place(0, 4, moonRabbit, { scale: 0.62 }))),
};
