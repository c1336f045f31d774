import type { Person } from '../rows';

export const maya: Person = {
  id: 'd41c7a2',
  username: 'demo',
  email: 'maya.lindqvist@example.org',
  confirmed: true,
  givenName: 'Maya',
  familyName: 'Lindqvist',
  createdAt: '2024-03-11T08:24:10.000Z',
  summary: 'Early riser, slow runner, keen cook. Here to build habits that last.',
};

export const jonas: Person = {
  id: '7be09f4',
  username: 'jonas',
  email: 'jonas.okafor@example.org',
  confirmed: true,
  givenName: 'Jonas',
  familyName: 'Okafor',
  createdAt: '2024-06-02T17:05:44.000Z',
  summary: 'Cyclist and father of two. Trying to sleep more.',
};
