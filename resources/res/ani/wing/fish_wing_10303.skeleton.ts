import { leathery } from '#art/cannons/plumage';

/** A bat's wing. */
export default leathery(['#2a1050', '#6a2ab0', '#b06af0'], '#4a4464', '#ff3c5a');
