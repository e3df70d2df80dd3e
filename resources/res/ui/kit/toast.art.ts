import { Canvas, gold, night } from '#art/ui';

/** The background of a short text that is shown over everything else. */
function toast(): string {
  const art = new Canvas(140, 84);
  return art
    .rect(0, 3, 140, 81, 40, '#020c1f', 'opacity=".35"')
    .rect(1, 1, 138, 79, 39, '#4a2205')
    .rect(3, 3, 134, 75, 37, art.ramp(gold))
    .rect(6.5, 6.5, 127, 68, 34, '#1a1206')
    .rect(8.5, 8.5, 123, 64, 32, art.ramp(night))
    .toString();
}

export default { toast: toast() };
