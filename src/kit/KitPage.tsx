/*
 * Draws the development pages of the UI kit under `/kit`, with the component named in the path and
 * the theme, direction and width in the query. The address is the only state: links carry the
 * current settings along and change one of them, and following a link loads the page anew. For a
 * fixed width the page shows itself again inside a frame of that width.
 */
import type { CSSProperties } from 'react';
import {
  ActivityPillarTheme,
  AppColors,
  FastingPillarTheme,
  MindfulPillarTheme,
  NutritionPillarTheme,
  OvraTheme,
  SleepPillarTheme,
  ThemeContext,
} from '@/common/theme';
import { type Direction, LayoutDirection } from '@/platform/layoutDirection';
import { ToastHost } from '@/platform/toastHost';
import { pages } from './pages';

/**
 * The keys serve both as link labels and as values of `theme` in the address.
 */
const themes = {
  Ovra: OvraTheme,
  Activity: ActivityPillarTheme,
  Fasting: FastingPillarTheme,
  Mindful: MindfulPillarTheme,
  Nutrition: NutritionPillarTheme,
  Sleep: SleepPillarTheme,
};

/**
 * The first value of each list is the default when the address names none.
 */
const choices = {
  theme: Object.keys(themes),
  direction: ['ltr', 'rtl'] satisfies Direction[],
  width: ['full', '360', '390'],
};
type Choice = keyof typeof choices;

/**
 * Read once per page load. This suffices because the links are plain anchors, not in-page
 * navigation.
 */
const query = new URLSearchParams(location.search);
/**
 * Values from the address are not checked against `choices`, so users of the result need their own
 * fallback.
 */
const chosen = (choice: Choice) => query.get(choice) ?? choices[choice][0] ?? '';

/**
 * `changed` comes last and so wins. At `?width=360`, `linkTo('Button', { theme: 'Sleep' })` gives
 * `/kit/Button?width=360&theme=Sleep`; an empty page gives `/kit?width=360`.
 */
function linkTo(page: string, changed: Partial<Record<Choice, string>> = {}) {
  const parameters = new URLSearchParams({ ...Object.fromEntries(query), ...changed });
  return `/kit${page && `/${page}`}?${parameters}`;
}

/**
 * `/kit/Button` splits into an empty string, `kit` and `Button`, so the name is at index 2. Plain
 * `/kit` yields an empty name.
 */
const page = decodeURIComponent(location.pathname.split('/')[2] ?? '');

/** The states of one component, or the list of all components. */
export function KitPage() {
  const width = chosen('width');
  // The framed address has the width `full`, so the inner page skips this branch and the nesting
  // ends after one level.
  if (width !== 'full')
    return (
      <main style={styles.page}>
        <Head />
        {/* The components ask for the window's width, so they get a window. */}
        <iframe title={page} src={linkTo(page, { width: 'full' })} style={{ ...styles.frame, width: Number(width) }} />
      </main>
    );
  // An unknown theme name falls back to `OvraTheme`.
  const theme = themes[chosen('theme') as keyof typeof themes] ?? OvraTheme;
  // The links are left out inside the frame, where `window.top` is another window, because the
  // outer page already shows them.
  return (
    <LayoutDirection direction={chosen('direction') === 'rtl' ? 'rtl' : 'ltr'}>
      <ThemeContext value={theme}>
        <main style={styles.page}>
          {window.top === window && <Head />}
          {pages.has(page) ? <States /> : <List />}
        </main>
        <ToastHost />
      </ThemeContext>
    </LayoutDirection>
  );
}

/**
 * `|| undefined` drops `aria-current` from the links that are not chosen, instead of writing it as
 * false.
 */
const Head = () => (
  <nav style={styles.head}>
    <a href={linkTo('')}>All components</a>
    {Object.entries(choices).map(([choice, values]) => (
      <span key={choice} style={styles.choice}>
        {values.map((value) => (
          <a
            key={value}
            href={linkTo(page, { [choice]: value })}
            aria-current={value === chosen(choice as Choice) || undefined}
            style={{ fontWeight: value === chosen(choice as Choice) ? 700 : 400 }}
          >
            {value}
          </a>
        ))}
      </span>
    ))}
  </nav>
);

const List = () => (
  <ul style={styles.list}>
    {[...pages.keys()].map((name) => (
      <li key={name}>
        <a href={linkTo(name)}>{name}</a>
      </li>
    ))}
  </ul>
);

const States = () => (
  <>
    <h1 style={styles.title}>{page}</h1>
    {Object.entries(pages.get(page)?.() ?? {}).map(([name, element]) => (
      <section key={name} aria-label={name}>
        <h2 style={styles.state}>{name}</h2>
        <div style={styles.box}>{element}</div>
      </section>
    ))}
  </>
);

/**
 * The CSS `font` shorthand is invalid without a family, so each use has to repeat this one.
 */
const face = '-apple-system, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

/**
 * `position: 'relative'` on `box` makes absolutely positioned content of a state measure from its
 * own box.
 */
const styles = {
  page: { height: '100%', overflowY: 'auto', boxSizing: 'border-box', padding: 12, font: `14px ${face}` },
  head: { display: 'flex', flexWrap: 'wrap', gap: '8px 20px', paddingBottom: 12 },
  choice: { display: 'flex', gap: 8 },
  frame: { height: '90%', border: `1px solid ${AppColors.mediumGray}` },
  list: { columns: '160px', lineHeight: 2, margin: 0, padding: 0, listStyle: 'none' },
  title: { font: `600 20px ${face}`, margin: '0 0 12px' },
  state: { font: `12px ${face}`, color: AppColors.subtitleGray, margin: '16px 0 6px' },
  box: { display: 'flex', flexDirection: 'column', position: 'relative' },
} satisfies Record<string, CSSProperties>;
