import { Dice } from '../random';

/** Invented teams of invented leagues, by sport. */
const LEAGUES = [
  {
    sportName: 'Football',
    regionName: 'Auria',
    tournamentName: 'Premier Division',
    teams: [
      'Harbour Rovers',
      'FC Lindenhall',
      'Saltmarsh United',
      'Dynamo Brisk',
      'Oldbridge Town',
      'Real Valdora',
    ],
  },
  {
    sportName: 'Cricket',
    regionName: 'Summerland',
    tournamentName: 'Twenty Cup',
    teams: ['Monsoon Kings', 'Coral City', 'Red Fort Riders', 'Bay of Tigers'],
  },
  {
    sportName: 'Tennis',
    regionName: 'World',
    tournamentName: 'Garden Open',
    teams: ['L. Marchetti', 'A. Okoye', 'J. Sørland', 'P. Quintana'],
  },
  {
    sportName: 'Basketball',
    regionName: 'Nordria',
    tournamentName: 'Winter League',
    teams: ['Polar Giants', 'Ember City', 'Lakeside Owls', 'Granite Bears'],
  },
  {
    sportName: 'Ice Hockey',
    regionName: 'Nordria',
    tournamentName: 'Frost Series',
    teams: ['Northern Lights', 'Iron Pucks', 'Snow Foxes', 'Harbour Blades'],
  },
];

const MINUTE_MS = 60_000;

/** Today's events. The odds move every few seconds, as they do. */
export function sportEvents() {
  const hour = Math.floor(Date.now() / (60 * MINUTE_MS)) * 60 * MINUTE_MS;
  return LEAGUES.flatMap(({ teams, ...league }, leagueIndex) =>
    teams.slice(0, -1).map((participant1, index) => {
      const participant2 = teams[index + 1] ?? '';
      const dice = new Dice(`${participant1}${Math.floor(Date.now() / 8000)}`);
      const isLive = index === 0;
      const hasDraw = league.sportName === 'Football';
      const odds = () => dice.between(1.2, 4.8).toFixed(2);
      return {
        eventId: 4000 + leagueIndex * 20 + index,
        eventName: `${participant1} vs ${participant2}`,
        sportService: isLive ? 'live' : 'prematch',
        ...league,
        participant1,
        participant2,
        startTime: new Date(hour + (isLive ? -30 : 60 + index * 45) * MINUTE_MS).toISOString(),
        outcomes: [
          { name: participant1, odds: odds() },
          ...(hasDraw ? [{ name: 'X', odds: odds() }] : []),
          { name: participant2, odds: odds() },
        ],
      };
    }),
  );
}
