/*
 * Exports what the shared hallButtons makes for Indonesian.
 */
import { hallButtons } from '#art/lobby/buttons';

export default hallButtons('id');
