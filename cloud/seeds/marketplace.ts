import type { App, Seed } from '../rows';
import { mayaId } from './people';

const app = (id: string, name: string, description: string): App => ({
  id,
  name,
  description,
  authorDisplay: 'Norvale',
  image: `/pictures/scenes/${id}`,
  url: `/pages/${id}`,
});

const apps = [
  app('recipe-box', 'Recipe Box', 'Quick dinners with plenty of plants.'),
  app('sleep-sounds', 'Sleep Sounds', 'Rain, waves and wind to fall asleep to.'),
  app('step-planner', 'Step Planner', 'Plans a walk that fits your day.'),
];

export const marketplace: Seed = {
  apps,
  installedApps: [{ id: `${mayaId} recipe-box`, userId: mayaId, appId: 'recipe-box' }],
  modules: [
    ...apps.map(({ id, name, description }) => ({ id: `module-${id}`, title: name, description, tags: [], appId: id })),
    {
      id: 'module-better-sleep',
      title: 'Better Sleep in Four Weeks',
      description: 'One small change to your evenings each week.',
      tags: ['sleep'],
      programSlug: 'better-sleep-in-four-weeks',
    },
    {
      id: 'module-first-5k',
      title: 'Your First 5K',
      description: 'From walking to running in eight weeks, with a coach.',
      tags: ['activity'],
      entitlements: ['premium'],
      monthlyPrice: 499,
      programSlug: 'first-5k',
    },
    {
      id: 'module-draft',
      title: 'Mindful Mornings',
      description: 'A draft that only testers see.',
      tags: [],
      isTest: true,
      programSlug: 'mindful-mornings',
    },
  ],
  activities: [
    {
      id: 'same-bedtime',
      userId: mayaId,
      title: 'Pick a bedtime',
      text: 'Choose a time that you can keep on most nights, weekends included.',
      done: true,
    },
    {
      id: 'sleep-window',
      userId: mayaId,
      title: 'Read: Find your sleep window',
      text: 'A short article about why regular hours help you sleep.',
      contentId: 'education-sleep-window',
    },
    {
      id: 'wind-down',
      userId: mayaId,
      title: 'Watch: Wind down with us',
      text: 'Try these soft stretches tonight, just before you go to bed.',
      contentId: 'education-wind-down',
    },
  ],
};
