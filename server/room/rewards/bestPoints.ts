import { keptToday } from '../../accounts/keptToday';

/** The best points of the day for each event of the dragon girl's sea: her own, the god of wealth's, the blessed beast's. */
export const bestPoints = keptToday('bestPoints', () => ({ DrakanScore: 0, MammonScore: 0, DragonScore: 0 }));
