type Section = { heading?: string; text: string };
export type WebsitePage = { title: string; sections: Section[] };

const connection: WebsitePage = {
  title: 'When there is no connection',
  sections: [
    { text: 'Check that your phone is online: open any website in your browser.' },
    {
      text: 'If that works, close the app and open it again. It loads everything anew, and nothing that you have saved is lost.',
    },
    {
      text: 'If only this app can’t connect, our server may be down for a short while. Please try again in a few minutes.',
    },
  ],
};

/** The pages of the organisation's website that the app links to, by the last part of their path. */
export const websitePages: Record<string, WebsitePage> = {
  about: {
    title: 'About Norvale',
    sections: [
      {
        text: 'Norvale makes an app for people who want to live healthily, and for the researchers who want to find out what helps. You record your habits, answer a survey now and then, and meet others who do the same.',
      },
      {
        heading: 'Small steps',
        text: 'We believe that small steps taken often change more than big plans. So the app asks for little: a glass of water, a short walk, an early night.',
      },
      {
        heading: 'Your data is yours',
        text: 'Studies see what you record only if you have joined them, and you can leave a study at any time.',
      },
      {
        heading: 'This is a demo',
        text: 'The people, studies and coaches in this copy of the app are made up. What you enter is stored on the computer that runs the demo, and is sent nowhere else.',
      },
    ],
  },
  'content-guidelines': {
    title: 'Content guidelines',
    sections: [
      {
        text: 'Circles are for people who help each other. These rules hold for everything that you post there: texts, pictures, files and links.',
      },
      {
        heading: 'Be kind',
        text: 'Disagree with ideas, not with people. We remove insults, threats, and whatever puts people down for who they are or what they look like.',
      },
      {
        heading: 'Share what you have tried',
        text: 'Tell others what worked for you, and what didn’t. Don’t tell them to stop a treatment or to change their medication. That’s a matter for them and their doctor.',
      },
      {
        heading: 'Keep secrets safe',
        text: 'Don’t post other people’s names, pictures or health details without asking them first.',
      },
      {
        heading: 'No advertising, no harmful links',
        text: 'Don’t sell anything in a circle. Links to malware or to pages that steal passwords are refused.',
      },
      {
        heading: 'If something is wrong',
        text: 'Open the menu of a post and report it. We will look at it, and the author isn’t told who has reported it.',
      },
    ],
  },
  'mobile-app-support': {
    title: 'Help and Tutorials',
    sections: [
      {
        text: 'Your home screen is made of tiles. Your study chooses which of them you see. Pull the screen down to bring them up to date.',
      },
      {
        heading: 'The four columns',
        text: 'They show how much you have moved, paused, eaten well and slept today. Tap the plus sign below a column to add to it. A star means that you have reached today’s target. Tap the column itself to see your week.',
      },
      {
        heading: 'My Trackers',
        text: 'Each circle counts one habit, such as water or steps. Tap it to enter today’s amount, set your own target and see your week. Swipe sideways for more trackers. The gear lets you choose which ones to show, and in which order.',
      },
      {
        heading: 'Today',
        text: 'This is what your study would like you to do: a survey, an article or a consent form. The red number tells you how many of them are left.',
      },
      {
        heading: 'Pages of your study',
        text: 'The tiles below it come from your study. They can show your progress, your next visits or walks near you.',
      },
      {
        heading: 'Talk to a Coach',
        text: 'Choose a coach, and call right away or book a time that suits you. You see the price before you book.',
      },
      {
        heading: 'Circles',
        text: 'A circle is a group with a common interest, such as walking or cooking. Read what others have written, answer them, or post something yourself.',
      },
      {
        heading: 'Learning Library',
        text: 'Here are short articles and videos about food, sleep, exercise and habits.',
      },
      {
        heading: 'Support',
        text: 'Write to us if something doesn’t work, or if you have a question about your study.',
      },
    ],
  },
  'safe-browsing-advisory': {
    title: 'Why a link was refused',
    sections: [
      {
        text: 'Some pages try to install harmful software or to steal passwords. Before a post appears, we compare its links with a list of such pages.',
      },
      { text: 'If your link was refused by mistake, post without it and tell us through the Support tile.' },
    ],
  },
  'connection-android': connection,
  'connection-ios': connection,
  'username-taken': {
    title: 'Choosing a username',
    sections: [
      { text: 'Every username exists only once. If yours is taken, add a number, a middle initial or your town.' },
      { text: 'If you already have an account, you don’t need a new one. Sign in, or ask for a new password.' },
    ],
  },
  'fast-times': {
    title: 'Start and end of a fast',
    sections: [
      {
        text: 'A fast starts after your last meal and ends with the next one. Both times must be in the past, and the start must come first.',
      },
      { text: 'If you forgot to start or end a fast, open it and correct the times.' },
    ],
  },
  'automatic-time': {
    title: 'Setting the time automatically',
    sections: [
      { text: 'A fast is measured by your phone’s clock, so the clock has to be right.' },
      {
        text: 'Open your phone’s settings, look for “Date and time”, and switch on the automatic time. Then return to the app and try again.',
      },
    ],
  },
  'invitation-gone': {
    title: 'An invitation that no longer works',
    sections: [
      {
        text: 'Invitations can be withdrawn, and most of them end after a while. Ask the person who invited you to send a new one.',
      },
    ],
  },
  'exercise-faq': {
    title: 'Questions about exercise',
    sections: [
      {
        heading: 'How much is enough?',
        text: 'Half an hour a day is a good target. If that’s too much, start with ten minutes. Any exercise is better than none.',
      },
      {
        heading: 'What counts?',
        text: 'Everything that makes you breathe faster, from brisk walking to dancing. Add something for your muscles twice a week.',
      },
      { heading: 'Do I need a rest day?', text: 'After a hard workout, yes. An easy walk is fine on every day.' },
    ],
  },
  'mindfulness-faq': {
    title: 'Questions about mindfulness',
    sections: [
      {
        heading: 'What is it?',
        text: 'Noticing what is happening right now, without judging it: your breath, the sounds around you, a thought that comes and goes.',
      },
      {
        heading: 'My thoughts wander. Am I doing it wrong?',
        text: 'No. Everybody’s thoughts wander. Noticing it and coming back is the exercise.',
      },
      {
        heading: 'How long should I practise?',
        text: 'Start with three minutes. A little every day helps more than an hour once a month.',
      },
    ],
  },
  'nutrition-faq': {
    title: 'Questions about food',
    sections: [
      {
        heading: 'What is a serving?',
        text: 'What fits in your hand: an apple, a handful of nuts, or a small bowl of beans or salad.',
      },
      {
        heading: 'Do frozen and tinned vegetables count?',
        text: 'Yes. Choose tins without added sugar or salt, or rinse what is in them.',
      },
      {
        heading: 'Is anything forbidden?',
        text: 'No. What you eat on most days matters more than what you eat on some.',
      },
    ],
  },
};

/** One page for all devices, since connecting them differs only on the makers' own pages. */
export const wearablesPage: WebsitePage = {
  title: 'Connecting a device or an app',
  sections: [
    {
      text: 'Open Settings, then Sync Data, and tap the name of your device. Its maker asks you to sign in and to choose what to share. After that, new values arrive by themselves.',
    },
    {
      heading: 'If values are missing',
      text: 'First open the maker’s own app, so that it can fetch the latest values from your device. They can take a few hours to reach us.',
    },
    { heading: 'If you change your mind', text: 'You can disconnect a device at any time, in the same place.' },
  ],
};

/** Stands for the remaining pages, which only a real organisation could write. */
export const otherPage: WebsitePage = {
  title: 'Norvale',
  sections: [{ text: 'In this demo, the page behind this link has no text of its own.' }],
};
