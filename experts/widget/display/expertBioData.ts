/*
 * Merges the details that a host supplies with those of the selected expert, field by field and
 * with the host's first. An empty string from the host counts as not given.
 */
import type { Expert, WidgetState } from '../state';

/** What a host may show in place of the selected expert's own details. */
export type ExpertBioProps = { expertBioName?: string; expertBioText?: string; expertBioImage?: string };

const scheduleBioText = 'Connect with an expert\nto answer your questions!';

export const getExpertFromWidgetData = ({ widgetState }: { widgetState: WidgetState }) =>
  widgetState.expertiseSourceData;

const getExpertImage = ({ expertBioImage }: ExpertBioProps, expert: Expert | null) => ({
  avatarUrl: expertBioImage || expert?.image?.url || undefined,
});

/**
 * The general invitation appears only when no expert is selected. A selected expert without a bio
 * gets an empty text instead.
 */
export const getExpertBioData = (props: ExpertBioProps, expert: Expert | null) => ({
  name: props.expertBioName || expert?.name || '',
  bio: props.expertBioText || (expert ? (expert.bio ?? '') : scheduleBioText),
  ...getExpertImage(props, expert),
  rating: expert?.rating ?? { average: null, count: 0 },
});
