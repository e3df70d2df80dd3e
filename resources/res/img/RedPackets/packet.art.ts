/*
 * Draws a red packet, 6 below the middle, with two glints over it.
 */
import { picture, place } from '#art/draw';
import { glint } from '#art/items';
import { redPacket } from '#art/redPacket';

export default { packet: picture(150, 180, place(0, 6, redPacket()) + glint(47, -46, 11) + glint(-48, 50, 8)) };
