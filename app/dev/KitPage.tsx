/*
 * Renders the UI kit in a browser: the states of one component or the list of all, in a chosen
 * theme, direction and width. The address holds all of this state, with the page's name in the
 * path and the options in the query. Both are read once, when the module loads, so the header's
 * options are plain links that load a new address.
 */
import type { CSSProperties } from 'react';
import {
  ActivityPillarTheme,
  AppColors,
  FastingPillarTheme,
  MindfulPillarTheme,
  NutritionPillarTheme,
  OvraTheme,
  type PillarTheme,
  SleepPillarTheme,
  ThemeContext,
} from '@/common/theme';
import { type Direction, LayoutDirection } from '@/platform/views/layoutDirection';
import { ToastHost } from '@/platform/views/toastHost';
import { type Page, pages } from './kitPages';
import { LinkList } from './LinkList';
import { pageStyles } from './pageStyles';

/**
 * The keys are both the labels in the header and the values in the address.
 */
const themes: Record<string, PillarTheme> = {
  Ovra: OvraTheme,
  Activity: ActivityPillarTheme,
  Fasting: FastingPillarTheme,
  Mindful: MindfulPillarTheme,
  Nutrition: NutritionPillarTheme,
  Sleep: SleepPillarTheme,
};

/** The options in the page's header. The first value of each is the default. */
const choices = {
  theme: Object.keys(themes),
  direction: ['ltr', 'rtl'] satisfies Direction[],
  width: ['full', '360', '390'],
};
type Choice = keyof typeof choices;

const query = new URLSearchParams(location.search);
/**
 * The default applies only if the query lacks the option. An unknown value is returned as it is,
 * and KitPage then falls back to OvraTheme or to ltr.
 */
const chosen = (choice: Choice) => query.get(choice) ?? choices[choice][0] ?? '';

/**
 * Keeps the current options except the changed ones, which win because they are spread last. With
 * theme=Sleep&width=360, changing width to full gives theme=Sleep&width=full. An empty page name
 * links to the list.
 */
function linkTo(page: string, changed: Partial<Record<Choice, string>> = {}) {
  const parameters = new URLSearchParams({ ...Object.fromEntries(query), ...changed });
  return `/kit${page && `/${page}`}?${parameters}`;
}

/**
 * The path /kit/Button splits into an empty string, "kit" and "Button", hence index 2. Names can
 * contain a space, which the address encodes.
 */
const pageName = decodeURIComponent(location.pathname.split('/')[2] ?? '');
/**
 * Undefined for an unknown name as well as for none, and both show the list.
 */
const page = pages.find(({ name }) => name === pageName);

/** The states of one component, or the list of all components. */
export function KitPage() {
  const width = chosen('width');
  // The iframe loads this same page with width=full, so it skips this branch and doesn't nest
  // another iframe.
  if (width !== 'full')
    return (
      <main style={pageStyles.page}>
        <Head />
        {/* The components read the window's width, so render them in an iframe of that width. */}
        <iframe
          title={page?.name ?? 'All components'}
          src={linkTo(pageName, { width: 'full' })}
          style={{ ...styles.frame, width: Number(width) }}
        />
      </main>
    );
  const theme = themes[chosen('theme')] ?? OvraTheme;
  // Within the iframe, window.top is the outer page, which already shows the header, so it is left
  // out here.
  return (
    <LayoutDirection direction={chosen('direction') === 'rtl' ? 'rtl' : 'ltr'}>
      <ThemeContext value={theme}>
        <main style={pageStyles.page}>
          {window.top === window && <Head />}
          {page ? <States {...page} /> : <List />}
        </main>
        <ToastHost />
      </ThemeContext>
    </LayoutDirection>
  );
}

const Head = () => (
  <nav style={styles.head}>
    <a href={linkTo('')} style={{ ...pageStyles.link, fontWeight: 600 }}>
      All components
    </a>
    <Options choice="direction" />
    <Options choice="width" />
    <Options choice="theme" />
  </nav>
);

/**
 * For values that aren't chosen, aria-current is undefined rather than false, which omits the
 * attribute.
 */
const Options = ({ choice }: { choice: Choice }) => (
  <span style={styles.options}>
    {choices[choice].map((value) => (
      <a
        key={value}
        href={linkTo(pageName, { [choice]: value })}
        aria-current={value === chosen(choice) || undefined}
        style={{ ...styles.option, ...(value === chosen(choice) && styles.chosen) }}
      >
        {value}
      </a>
    ))}
  </span>
);

const List = () => <LinkList links={pages.map(({ group, name }) => ({ group, title: name, href: linkTo(name) }))} />;

/**
 * Calling states here gets the elements of the opened component only; the list needs just names
 * and groups.
 */
const States = ({ name, states }: Page) => (
  <>
    <h1 style={pageStyles.title}>{name}</h1>
    {Object.entries(states()).map(([state, element]) => (
      <section key={state} aria-label={state} style={styles.state}>
        <h2 style={pageStyles.caption}>{state}</h2>
        <div style={styles.box}>{element}</div>
      </section>
    ))}
  </>
);

const styles = {
  head: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingBottom: 16 },
  options: { display: 'flex', padding: 2, borderRadius: 8, background: AppColors.backgroundLightGray },
  option: { padding: '5px 7px', borderRadius: 6, fontSize: 12, color: AppColors.subtitleGray, textDecoration: 'none' },
  chosen: { background: AppColors.white, color: AppColors.text.dark, fontWeight: 600 },
  frame: { height: '90%', border: `1px solid ${AppColors.mediumGray}` },
  state: { paddingBottom: 20 },
  box: { display: 'flex', flexDirection: 'column', position: 'relative' },
} satisfies Record<string, CSSProperties>;
