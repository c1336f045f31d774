/*
 * Shows links under a caption for each group. Groups appear in the order of their first link and
 * links keep their given order, so any sorting is up to the caller.
 */
import type { CSSProperties } from 'react';
import { pageStyles } from './pageStyles';

type Link = { group: string; title: string; href: string };

export const LinkList = ({ links }: { links: Link[] }) => (
  <div style={styles.groups}>
    {[...Map.groupBy(links, ({ group }) => group)].map(([group, inGroup]) => (
      <section key={group} style={styles.group}>
        <h2 style={pageStyles.caption}>{group}</h2>
        <ul style={styles.list}>
          {inGroup.map(({ title, href }) => (
            <li key={href}>
              <a href={href} style={pageStyles.link}>
                {title}
              </a>
            </li>
          ))}
        </ul>
      </section>
    ))}
  </div>
);

/**
 * The number of columns follows from the available width, and breakInside keeps a caption together
 * with its links.
 */
const styles = {
  groups: { columns: '160px' },
  group: { breakInside: 'avoid', paddingBottom: 16 },
  list: { lineHeight: 2, margin: 0, padding: 0, listStyle: 'none' },
} satisfies Record<string, CSSProperties>;
