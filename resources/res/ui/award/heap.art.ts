import { picture } from '../../../../tools/art/draw';
import { heap } from '../../../../tools/art/treasure';

export default { heap: picture(640, 250, heap(290, 170, 5), [320, 215]) };
