import { gold } from '#art/cannons/parts';
import { honoured } from '#art/cannons/plumage';

/** The wings from VIP level 9 on: fire and gold. */
export default honoured(['#c8102c', '#ff8a1e', '#fff6b0'], gold, '#2ad0ff');
