/*
 * Turns a compact table of introductions into full Person rows and offers lookups for other seeds.
 * The people list is built once, while the module loads, so the tables of moods and differences
 * have to stand above it. A row is made from the introduction, then a mood picked by position,
 * then the differences for that username.
 */
import type { Person } from '../rows';

/**
 * The since value is a bare date such as "2024-03-11", because a fixed time of day is appended to
 * it later.
 */
type Introduction = [username: string, givenName: string, familyName: string, since: string, summary: string];

/**
 * Order matters: the position picks the mood, and code that walks through people meets them in
 * this order. Given names must stay unique, since they form the picture path and byName stops at
 * the first match.
 */
const introductions: Introduction[] = [
  ['demo', 'Maya', 'Lindqvist', '2024-03-11', 'Early riser, slow runner, keen cook. Here to build habits that last.'],
  ['jonas', 'Jonas', 'Okafor', '2024-06-02', 'Cyclist and father of two. Trying to sleep more.'],
  ['priya', 'Priya', 'Raman', '2023-11-20', 'Dietitian. Happy to answer questions about plants on your plate.'],
  ['tomas', 'Tomas', 'Novak', '2025-01-08', 'Fasting 16:8 since January. Coffee is black.'],
  ['amara', 'Amara', 'Diallo', '2024-09-15', 'Yoga teacher, night owl in recovery.'],
  ['elena', 'Elena', 'Petrova', '2024-02-27', 'Walking ten thousand steps with a very patient dog.'],
  ['noah', 'Noah', 'Bennett', '2025-04-19', 'Desk job, new knees, weekend hikes.'],
  ['mei', 'Mei', 'Tanaka', '2023-08-03', 'Swims before work. Reads about sleep, then sleeps.'],
  ['samuel', 'Samuel', 'Reyes', '2025-02-14', 'Learning to cook beans forty ways.'],
  ['hanna', 'Hanna', 'Virtanen', '2024-12-01', 'Sauna, ski, repeat.'],
  ['kofi', 'Kofi', 'Mensah', '2024-05-22', 'Drummer. Ten quiet minutes a day keep me sane.'],
  ['ines', 'Ines', 'Carvalho', '2025-06-30', 'Nurse on shifts. Small steps, most days.'],
  ['leo', 'Leo', 'Marchetti', '2025-03-02', 'Runs with a pram. The passenger sets the pace.'],
  ['sofia', 'Sofia', 'Alvarez', '2024-10-09', 'Gardener. Grows more courgettes than anybody can eat.'],
  ['arjun', 'Arjun', 'Mehta', '2025-05-12', 'Takes the stairs, all eleven floors.'],
  ['yara', 'Yara', 'Haddad', '2024-07-21', 'Student, climber, keeper of a water bottle.'],
  ['oskar', 'Oskar', 'Berg', '2025-07-14', 'Retired teacher. Camera shy.'],
  ['chloe', 'Chloe', 'Dubois', '2024-04-03', 'Dances in the kitchen while the soup cooks.'],
  ['daniel', 'Daniel', 'Kim', '2025-01-27', 'Lunch breaks are for walking.'],
  ['fatima', 'Fatima', 'Noor', '2024-11-16', 'Pharmacist. Early to bed, at last.'],
  ['victor', 'Victor', 'Stone', '2025-08-05', 'Has an opinion on every diet.'],
  ['greta', 'Greta', 'Holm', '2025-02-23', 'Rows on the lake from April to October.'],
  ['lucas', 'Lucas', 'Ferreira', '2024-08-30', 'Football on Sundays, stretching on Mondays.'],
  ['nadia', 'Nadia', 'Kowalski', '2025-05-28', 'Swapped the evening scroll for a book.'],
  ['theo', 'Theo', 'Walker', '2025-06-11', 'New to all of this, and counting.'],
];

/**
 * Dealt out in turn by index. The closing undefined leaves every fourth person without a mood:
 * tomas at index 3, mei at index 7, while amara at index 4 starts again with the first.
 */
const moods: Person['mood'][] = [
  { createdAt: '2026-01-05T07:10:00.000Z', moodType: 'GOOD' },
  { createdAt: '2026-01-05T06:40:00.000Z', emoji: '🚲', content: 'Rode to work' },
  { createdAt: '2026-01-04T20:15:00.000Z', moodType: 'AWESOME' },
  undefined,
];

/**
 * Keyed by username and spread last, so these values win. An explicit undefined still overwrites,
 * which is how oskar loses his picture. Blocking is set in both directions around Maya: she blocks
 * victor, and greta blocks her.
 */
const differences: Record<string, Partial<Person>> = {
  demo: { blocked: ['victor'] },
  greta: { blocked: ['demo'] },
  oskar: { picture: undefined },
};

export const people = introductions.map(
  ([username, givenName, familyName, since, summary], index): Person => ({
    // The profile shows the id as the user name.
    id: username,
    username,
    email: `${givenName}.${familyName}@example.org`.toLowerCase(),
    confirmed: true,
    givenName,
    familyName,
    createdAt: `${since}T08:24:10.000Z`,
    picture: `/pictures/people/${givenName.toLowerCase()}`,
    summary,
    providers: ['Cognito'],
    mood: moods[index % moods.length],
    ...differences[username],
  }),
);

/**
 * Looks up the given name, not the id, and minds the case: byName('Maya') finds the person whose
 * id is "demo", while byName('demo') throws. The error makes a misspelt name fail at once instead
 * of passing on undefined.
 */
export function byName(name: string): Person {
  const person = people.find(({ givenName }) => givenName === name);
  if (!person) throw new Error(`Nobody is called ${name}`);
  return person;
}

/**
 * Must equal the username in the first introduction, since usernames serve as ids.
 */
export const mayaId = 'demo';
export const jonasId = 'jonas';
