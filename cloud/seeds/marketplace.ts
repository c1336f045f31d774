/*
 * Builds the constant seed for a marketplace: apps, the one that Maya has installed, modules, and
 * her activities. The apps list is used twice, once as it is and once to derive a module for each
 * app, so an app added there shows up in both. The other modules point to a program by its slug
 * instead of an app.
 */
import type { App, Seed } from '../rows';
import { t } from '../texts';
import { mayaId } from './people';

/**
 * The id also decides the picture and the page: "recipe-box" gives /pictures/scenes/recipe-box and
 * /pages/recipe-box, so both must exist under that name.
 */
const app = (id: string, name: string, description: string): App => ({
  id,
  name,
  description,
  authorDisplay: 'Norvale',
  image: `/pictures/scenes/${id}`,
  url: `/pages/${id}`,
});

const apps = [
  app('recipe-box', t('Recipe Box'), t('Quick dinners with plenty of plants.')),
  app('sleep-sounds', t('Sleep Sounds'), t('Rain, waves and wind to fall asleep to.')),
  app('step-planner', t('Step Planner'), t('Plans a walk that fits your day.')),
];

/**
 * Rows refer to each other by plain strings. The appId of the installed row has to match an id in
 * apps, and the row's own id joins user and app, as in "demo recipe-box".
 */
export const marketplace: Seed = {
  apps,
  installedApps: [{ id: `${mayaId} recipe-box`, userId: mayaId, appId: 'recipe-box' }],
  modules: [
    ...apps.map(({ id, name, description }) => ({ id: `module-${id}`, title: name, description, tags: [], appId: id })),
    {
      id: 'module-better-sleep',
      title: t('Better Sleep in Four Weeks'),
      description: t('One small change to your evenings each week.'),
      tags: ['sleep'],
      programSlug: 'better-sleep-in-four-weeks',
    },
    {
      id: 'module-first-5k',
      title: t('Your First 5K'),
      description: t('From walking to running in eight weeks, with a coach.'),
      tags: ['activity'],
      entitlements: ['premium'],
      monthlyPrice: 499,
      programSlug: 'first-5k',
    },
    {
      id: 'module-draft',
      title: t('Mindful Mornings'),
      description: t('A draft that only testers see.'),
      tags: [],
      isTest: true,
      programSlug: 'mindful-mornings',
    },
  ],
  activities: [
    {
      id: 'same-bedtime',
      userId: mayaId,
      title: t('Pick a bedtime'),
      text: t('Choose a time that you can keep on most nights, weekends included.'),
      done: true,
    },
    {
      id: 'sleep-window',
      userId: mayaId,
      title: t('Read: Find your sleep window'),
      text: t('A short article about why regular hours help you sleep.'),
      contentId: 'education-sleep-window',
    },
    {
      id: 'wind-down',
      userId: mayaId,
      title: t('Watch: Wind down with us'),
      text: t('Try these soft stretches tonight, just before you go to bed.'),
      contentId: 'education-wind-down',
    },
  ],
};
