/*
 * Renders a marked template with elements that the caller chooses, so the splitting by `runsOf`
 * can be used with any styling.
 */
import type { ComponentType, ReactNode } from 'react';
import { type LinkTarget, runsOf } from './linkTemplate';

type Props = {
  /** Links are marked like this: "Read our {{terms}}terms{{/terms}}." */
  templateString: string;
  linkTarget: LinkTarget;
  TextElem: ComponentType<{ text: string }>;
  /**
   * Only gets runs that have a URL; a marked name without one goes to `TextElem`.
   */
  LinkElem: ComponentType<{ text: string; href: string }>;
  RootElem: ComponentType<{ children: ReactNode }>;
};

export const TemplateLinkText = ({ templateString, linkTarget, TextElem, LinkElem, RootElem }: Props) => (
  <RootElem>
    {runsOf(templateString, linkTarget).map(({ text, href }, index) =>
      href === undefined ? <TextElem key={index} text={text} /> : <LinkElem key={index} text={text} href={href} />,
    )}
  </RootElem>
);
