/*
 * Describes the topic picker as a multiple-choice field and returns the route that opens it, ready
 * to be pushed. The maximum of three appears in `limit` and in the texts of the question and the
 * alert, so a new maximum has to be changed in all of them.
 */
import { FieldType, fieldModalRoute } from '@/common/fields';
import { SelectType } from '@/common/lists';
import { t } from '@/core/i18n';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';
import { circleFocusOptions } from '../../model/circleFocusItems';

/**
 * Clearing has its own callback, so the caller can store something other than an empty list; the
 * form stores null.
 */
type Params = {
  value: readonly CircleTopicFocus[];
  onSave: (topics: CircleTopicFocus[]) => void;
  onClear: () => void;
};

/** The choice of a circle's topics. */
export const circleFocusRoute = ({ value, onSave, onClear }: Params) =>
  fieldModalRoute({
    headerRightTitle: t('clear-header-right-title', { defaultValue: 'Clear' }),
    field: {
      type: FieldType.select,
      selectType: SelectType.Multiple,
      id: 'circle-focus',
      title: t('Circle Focus'),
      question: t(
        'Select a topic (up to 3) that you’d like the circle to have a focus on. This will also help members find your circle via search.',
      ),
      limit: 3,
      limitAlertMessage: t(
        '3 topics is the maximum allowed for your Circle focus. You’ll have to remove items you’ve already selected before you can add more.',
      ),
      options: circleFocusOptions,
      value,
      onSave,
      onClear,
    },
  });
