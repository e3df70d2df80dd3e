import { dots, down, lines, picture } from '#art/draw';
import { ink } from '#art/items';

const ring = (half: number, round: number) => {
  const [a, b] = [half - round, half];
  return `M${-a} ${-b}L${a} ${-b}Q${b} ${-b} ${b} ${-a}L${b} ${a}Q${b} ${b} ${a} ${b}L${-a} ${b}Q${-b} ${b} ${-b} ${a}L${-b} ${-a}Q${-b} ${-b} ${-a} ${-b}Z`;
};

/** The frame over a portrait. The game moves it two to the left and down, because of its shadow. */
export default {
  headiconbg: picture(
    90,
    90,
    lines(ring(39.5, 15), [ink, 7], [down('#fff6b0', '#ffc83a 45%', '#c0700f'), 3.6]) +
      dots('-33,-33 33,-33 -33,33 33,33', ink, 9) +
      dots('-33,-33 33,-33 -33,33 33,33', '#fff0a0', 5),
    [47, 43],
  ),
};
