import { type Kind, type Room, robots, rooms } from '../server/room/balance/tables';
import { firstHour, tenHours } from './balance/growth';
import { cheats, longRuns, tenMinutes } from './balance/luck';
import { promisesOfTheGuide, promisesOfTheLobby, promisesOfTheQuests } from './balance/promises';
import { conclude } from './balance/report';
import { playMillion } from './balance/sea';
import { guests } from './balance/visits';

// Plays millions of shots with the numbers of the rooms, and fails if a goal is missed. Takes the seed of the random numbers as an
// argument.
console.log(`A million shots in each room, four at the table: ${robots.tempers.slice(0, 4).map(({ name }) => name)}`);
const hits = new Map<Room, Kind[][]>(rooms.map((room) => [room, playMillion(room)]));
tenMinutes(hits);
longRuns(hits);
cheats(hits);
promisesOfTheLobby();
promisesOfTheGuide();
promisesOfTheQuests();
firstHour(hits);
tenHours(hits);
guests(hits.get(rooms[1] as Room) ?? []);
conclude();
