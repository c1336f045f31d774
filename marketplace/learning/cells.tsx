/*
 * Draws the cards of the library's carousels. Three memoised cells, for articles, videos and
 * partner videos, each turn their own kind of item into the plain props of one shared `Cell`. That
 * `Cell` takes its sizes and title component from `looks` by kind. The spoken label for articles
 * and videos is shared with the rows of the full list.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { ShadowCard } from '@/common/cards';
import { LoadingImage } from '@/common/loading';
import { B2, fontSizes, H6, Margin } from '@/common/theme';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';
import type { LesMillsVideoFragment } from '../partnerVideos.generated';
import type { EducationItem } from './learningLists';

/** `position` counts from 1. */
export type CellProps<Item> = { item: Item; position: number; onPress?: (item: Item) => void };

/** Read out by screen readers. */
export const educationLabel = (type: EducationContentType, index: number, title: string) =>
  type === 'article'
    ? t('Article {{index}}: {{title}}', { index, title })
    : t('Video {{index}}: {{title}}', { index, title });

/**
 * `memo` compares props by identity, so a new page leaves existing cells alone as long as `item`
 * and `onPress` are the same objects. The arrow made here for `onPress` doesn't matter to that
 * check, since it is created inside.
 */
export const LearningArticleCell = memo(({ item, position, onPress }: CellProps<EducationItem>) => {
  const title = item.title ?? '';
  return (
    <Cell
      kind="article"
      id={item.id}
      title={title}
      picture={item.thumbnail}
      label={educationLabel('article', position, title)}
      onPress={onPress && (() => onPress(item))}
    />
  );
});

/**
 * Unlike an article, a video without a title gets a fallback, which is both shown and read out.
 */
export const LearningVideoCell = memo(({ item, position, onPress }: CellProps<EducationItem>) => {
  const title = videoTitle(item);
  return (
    <Cell
      kind="video"
      id={item.id}
      title={title}
      picture={item.thumbnail}
      label={educationLabel('video', position, title)}
      onPress={onPress && (() => onPress(item))}
    />
  );
});

/**
 * The placeholder picture is used when the thumbnails are null or empty, or when the first has no
 * medium size. The card shares the "video" look, and with it the `learningLibrary.video.` prefix
 * of the test ID.
 */
export const PartnerVideoCell = memo(({ item, position: index, onPress }: CellProps<LesMillsVideoFragment>) => {
  const title = videoTitle(item);
  return (
    <Cell
      kind="video"
      id={item.id}
      title={title}
      picture={item.thumbnails?.[0]?.medium ?? settings.videoPlaceholder}
      label={t('les-mills-video-index-title', { defaultValue: 'Les Mills {{index}}: {{title}}', index, title })}
      onPress={onPress && (() => onPress(item))}
    />
  );
});

/**
 * `||` rather than `??`, so that an empty title gets the fallback as well as a null one.
 */
const videoTitle = ({ title }: { title: string | null }) => title || t('Title');

/**
 * Used both to cut titles off and to reserve their height, so the two can't drift apart. At a font
 * size of 14, for example, the reserved height is 3 * 1.5 * 14 = 63.
 */
const titleLines = 3;

// Each card has room for a title of three lines, so that all cards of a row are equally high.
const looks = {
  article: {
    card: { width: 209 },
    picture: { width: 182, height: 101 },
    Title: H6,
    title: { minHeight: titleLines * 1.5 * fontSizes.regular },
  },
  video: {
    card: { width: 135 },
    picture: { width: 111, height: 74 },
    Title: B2,
    title: { minHeight: titleLines * 1.5 * fontSizes.small },
  },
};

type Props = {
  /**
   * Picks the look and is also part of the card's test ID, so renaming a key of `looks` changes
   * the IDs that tests search for.
   */
  kind: keyof typeof looks;
  id: string;
  title: string;
  /**
   * With null, the card has no picture and keeps no space for one.
   */
  picture: string | null;
  label: string;
  onPress?: () => void;
};

function Cell({ kind, id, title, picture, label, onPress }: Props) {
  // `Title` is taken out because it is a component; what remains in `look` is styles.
  const { Title, ...look } = looks[kind];
  return (
    <TouchableOpacityDebounced
      testID={`learningLibrary.${kind}.${id}`}
      accessibilityRole="imagebutton"
      accessibilityLabel={label}
      onPress={onPress}
    >
      <ShadowCard style={[styles.card, look.card]}>
        {picture && (
          <LoadingImage source={{ uri: picture }} resizeMode="cover" containerStyle={[styles.picture, look.picture]} />
        )}
        <Title numberOfLines={titleLines} style={look.title}>
          {title}
        </Title>
      </ShadowCard>
    </TouchableOpacityDebounced>
  );
}

const styles = StyleSheet.create({
  card: { gap: Margin.half, paddingBottom: Margin.mini, borderRadius: 10 },
  picture: { alignSelf: 'center', borderRadius: 6 },
});
