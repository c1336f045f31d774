/*
 * Adapts one catalogue entry to a `ListItemInfo` row: it looks up the title for the type, puts the
 * selection state into the accessibility label and links to further reading. The row expands only
 * if it is selected and its content has both a description and a URL.
 */
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import type { FullEducationContentFragment } from '../codingSearch.generated';
import { ListItemInfo } from './ListItemInfo';

type Props = {
  display: string;
  educationContent: FullEducationContentFragment | null;
  isSelected: boolean;
  onSelect: () => void;
  onDeselect?: () => void;
  testID: string;
};

/** A type of entry that the user can choose. While it is selected, it also shows an explanation. */
export function CatalogueRow({ display, educationContent, isSelected, ...row }: Props) {
  // `educationContent` may be null. Both fields are then undefined, so the row stays collapsed
  // even when selected.
  const { description, url } = educationContent ?? {};
  // Serves both as the button's title and as an argument for the link's UTM parameters.
  const learnMore = t('learn-more-button', { defaultValue: 'Learn More' });
  const title = getInternationalizedTitleByType(display);
  return (
    <ListItemInfo
      {...row}
      title={title}
      accessibilityLabel={t('{{title}} activity {{selected}}', {
        title,
        selected: isSelected ? t('selected') : t('unselected'),
      })}
      isSelected={isSelected}
      isExpanded={isSelected && Boolean(description && url)}
      infoText={description ?? undefined}
      infoCallToAction={url ? learnMore : undefined}
      onInfoPress={() => url && openURL(addUTMParams(url, learnMore))}
    />
  );
}
