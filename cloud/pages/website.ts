/*
 * Holds the texts of the website's pages as plain data, without any HTML. The routes in
 * `documents.ts` choose a page: by name from `websitePages`, `wearablesPage` for whatever device
 * is named in the path, and `otherPage` when a name has no entry. The texts pass through `t` once,
 * when the module loads, and through `translated` when a page is requested, so a new text needs
 * the `t` around it like the others. Adding an entry is enough to publish a page: the key `about`
 * answers `/pages/about`, and no route has to change.
 */
import { t } from '../texts';

/**
 * Becomes an optional h2 and exactly one paragraph. Without a heading, or with an empty one, the
 * h2 is left out. Both strings are escaped when the page is built, so tags would show up as
 * characters, and Markdown isn't converted as it is for the agreements. A line break in `text`
 * shows as a space; for a second paragraph under the same heading, add a section that has only a
 * text. For example, the four sections of `about`, the first without a heading, give four
 * paragraphs and three h2.
 */
type Section = { heading?: string; text: string };
/**
 * The title appears both in the browser's title and as the h1, and the sections follow in the
 * order of the array, all in one card. Write the title as plain text, since `layout` escapes it.
 * The pages are kept in a Record with string keys, so the compiler doesn't notice a misspelt key:
 * the page would be there under the wrong name, and the right address would show `otherPage`
 * instead of an error. Keys therefore have to match the links letter by letter.
 */
export type WebsitePage = { title: string; sections: Section[] };

/**
 * Used under two keys, `connection-android` and `connection-ios`. Both refer to this one object,
 * so a change here shows on both pages, and the advice has to fit both systems. If one of them
 * needs its own steps, give it an object of its own. The sections have no headings, so the page is
 * a title with three paragraphs, and their order matters: first the phone, then the app, then the
 * server, with the second and third each building on the check before. It has to be declared
 * before `websitePages`, which reads it as soon as the module loads; a `const` can't be read
 * earlier.
 */
const connection: WebsitePage = {
  title: t('When there is no connection'),
  sections: [
    { text: t('Check that your phone is online: open any website in your browser.') },
    {
      text: t(
        'If that works, close the app and open it again. It loads everything anew, and nothing that you have saved is lost.',
      ),
    },
    {
      text: t(
        'If only this app can’t connect, our server may be down for a short while. Please try again in a few minutes.',
      ),
    },
  ],
};

/** The pages of the organisation's website that the app links to, by the last part of their path. */
export const websitePages: Record<string, WebsitePage> = {
  about: {
    title: t('About Norvale'),
    sections: [
      {
        text: t(
          'Norvale makes an app for people who want to live healthily, and for the researchers who want to find out what helps. You record your habits, answer a survey now and then, and meet others who do the same.',
        ),
      },
      {
        heading: t('Small steps'),
        text: t(
          'We believe that small steps taken often change more than big plans. So the app asks for little: a glass of water, a short walk, an early night.',
        ),
      },
      {
        heading: t('Your data is yours'),
        text: t('Studies see what you record only if you have joined them, and you can leave a study at any time.'),
      },
      {
        heading: t('This is a demo'),
        text: t(
          'The people, studies and coaches in this copy of the app are made up. What you enter is stored on the computer that runs the demo, and is sent nowhere else.',
        ),
      },
    ],
  },
  'content-guidelines': {
    title: t('Content guidelines'),
    sections: [
      {
        text: t(
          'Circles are for people who help each other. These rules hold for everything that you post there: texts, pictures, files and links.',
        ),
      },
      {
        heading: t('Be kind'),
        text: t(
          'Disagree with ideas, not with people. We remove insults, threats, and whatever puts people down for who they are or what they look like.',
        ),
      },
      {
        heading: t('Share what you have tried'),
        text: t(
          'Tell others what worked for you, and what didn’t. Don’t tell them to stop a treatment or to change their medication. That’s a matter for them and their doctor.',
        ),
      },
      {
        heading: t('Keep secrets safe'),
        text: t('Don’t post other people’s names, pictures or health details without asking them first.'),
      },
      {
        heading: t('No advertising, no harmful links'),
        text: t('Don’t sell anything in a circle. Links to malware or to pages that steal passwords are refused.'),
      },
      {
        heading: t('If something is wrong'),
        text: t(
          'Open the menu of a post and report it. We will look at it, and the author isn’t told who has reported it.',
        ),
      },
    ],
  },
  'mobile-app-support': {
    title: t('Help and Tutorials'),
    sections: [
      {
        text: t(
          'Your home screen is made of tiles. Your study chooses which of them you see. Pull the screen down to bring them up to date.',
        ),
      },
      {
        heading: t('The four columns'),
        text: t(
          'They show how much you have moved, paused, eaten well and slept today. Tap the plus sign below a column to add to it. A star means that you have reached today’s target. Tap the column itself to see your week.',
        ),
      },
      {
        heading: t('My Trackers'),
        text: t(
          'Each circle counts one habit, such as water or steps. Tap it to enter today’s amount, set your own target and see your week. Swipe sideways for more trackers. The gear lets you change their order.',
        ),
      },
      {
        heading: t('Today'),
        text: t(
          'This is what your study would like you to do: a survey, an article or a consent form. The red number tells you how many of them are left.',
        ),
      },
      {
        heading: t('Pages of your study'),
        text: t(
          'The tiles below it come from your study. They can show your progress, your next visits or walks near you.',
        ),
      },
      {
        heading: t('Talk to a Coach'),
        text: t(
          'Choose a coach, and call right away or book a time that suits you. You see the price before you book.',
        ),
      },
      {
        heading: t('Circles'),
        text: t(
          'A circle is a group with a common interest, such as walking or cooking. Read what others have written, answer them, or post something yourself.',
        ),
      },
      {
        heading: t('Learning Library'),
        text: t('Here are short articles and videos about food, sleep, exercise and habits.'),
      },
      {
        heading: t('Support'),
        text: t('Write to us if something doesn’t work, or if you have a question about your study.'),
      },
    ],
  },
  'safe-browsing-advisory': {
    title: t('Why a link was refused'),
    sections: [
      {
        text: t(
          'Some pages try to install harmful software or to steal passwords. Before a post appears, we compare its links with a list of such pages.',
        ),
      },
      { text: t('If your link was refused by mistake, post without it and tell us through the Support tile.') },
    ],
  },
  'connection-android': connection,
  'connection-ios': connection,
  'username-taken': {
    title: t('Choosing a username'),
    sections: [
      { text: t('Every username exists only once. If yours is taken, add a number, a middle initial or your town.') },
      { text: t('If you already have an account, you don’t need a new one. Sign in, or ask for a new password.') },
    ],
  },
  'fast-times': {
    title: t('Start and end of a fast'),
    sections: [
      {
        text: t(
          'A fast starts after your last meal and ends with the next one. Both times must be in the past, and the start must come first.',
        ),
      },
      { text: t('If you forgot to start or end a fast, open it and correct the times.') },
    ],
  },
  'automatic-time': {
    title: t('Setting the time automatically'),
    sections: [
      { text: t('A fast is measured by your phone’s clock, so the clock has to be right.') },
      {
        text: t(
          'Open your phone’s settings, look for “Date and time”, and switch on the automatic time. Then return to the app and try again.',
        ),
      },
    ],
  },
  'invitation-gone': {
    title: t('An invitation that no longer works'),
    sections: [
      {
        text: t(
          'Invitations can be withdrawn, and most of them end after a while. Ask the person who invited you to send a new one.',
        ),
      },
    ],
  },
  'exercise-faq': {
    title: t('Questions about exercise'),
    sections: [
      {
        heading: t('How much is enough?'),
        text: t(
          'Half an hour a day is a good target. If that’s too much, start with ten minutes. Any exercise is better than none.',
        ),
      },
      {
        heading: t('What counts?'),
        text: t(
          'Everything that makes you breathe faster, from brisk walking to dancing. Add something for your muscles twice a week.',
        ),
      },
      { heading: t('Do I need a rest day?'), text: t('After a hard workout, yes. An easy walk is fine on every day.') },
    ],
  },
  'mindfulness-faq': {
    title: t('Questions about mindfulness'),
    sections: [
      {
        heading: t('What is it?'),
        text: t(
          'Noticing what is happening right now, without judging it: your breath, the sounds around you, a thought that comes and goes.',
        ),
      },
      {
        heading: t('My thoughts wander. Am I doing it wrong?'),
        text: t('No. Everybody’s thoughts wander. Noticing it and coming back is the exercise.'),
      },
      {
        heading: t('How long should I practise?'),
        text: t('Start with three minutes. A little every day helps more than an hour once a month.'),
      },
    ],
  },
  'nutrition-faq': {
    title: t('Questions about food'),
    sections: [
      {
        heading: t('What is a serving?'),
        text: t('What fits in your hand: an apple, a handful of nuts, or a small bowl of beans or salad.'),
      },
      {
        heading: t('Do frozen and tinned vegetables count?'),
        text: t('Yes. Choose tins without added sugar or salt, or rinse what is in them.'),
      },
      {
        heading: t('Is anything forbidden?'),
        text: t('No. What you eat on most days matters more than what you eat on some.'),
      },
    ],
  },
};

/** One page for all devices, since connecting them differs only on the makers' own pages. */
export const wearablesPage: WebsitePage = {
  title: t('Connecting a device or an app'),
  sections: [
    {
      text: t(
        'Open Settings, then Sync Data, and tap the name of your device. Its maker asks you to sign in and to choose what to share. After that, new values arrive by themselves.',
      ),
    },
    {
      heading: t('If values are missing'),
      text: t(
        'First open the maker’s own app, so that it can fetch the latest values from your device. They can take a few hours to reach us.',
      ),
    },
    { heading: t('If you change your mind'), text: t('You can disconnect a device at any time, in the same place.') },
  ],
};

/** Stands for the remaining pages, which only a real organisation could write. */
export const otherPage: WebsitePage = {
  title: t('Norvale'),
  sections: [{ text: t('In this demo, the page behind this link has no text of its own.') }],
};
