import { TaskWeek } from '#views/tasks/TaskWeek';
import { taskPage } from './TaskDay';

/** The week's tasks. */
export default taskPage(TaskWeek, 'tip_479', 'tip_480');

export { answers } from './TaskDay';
