import { lowerCase, t } from '@/core/i18n';
import type { Priority } from '@/graphql/schemaTypes.generated';
import { showAlert } from '@/platform/views/dialogs';
import type { CreatePostParams } from '../routes';

export const postPriorityLabel = (priority?: Priority) =>
  priority === 'ANNOUNCEMENT' ? t('Announcement') : t('header-share-custom-mood-key', { defaultValue: 'Post' });

/** Closes the create-post screen, after a confirmation if that would discard changes. */
export function confirmCancel({ isDirty, post, priority }: Partial<CreatePostParams> = {}, close: () => void) {
  if (!isDirty) return close();
  const postPriority = lowerCase(postPriorityLabel(priority));
  const [title, message] = post
    ? [
        t('Cancel editing {{postPriority}}?', { postPriority }),
        t('Are you sure you want to cancel editing this {{postPriority}}?', { postPriority }),
      ]
    : [
        t('Cancel creating {{postPriority}}?', { postPriority }),
        t('Are you sure you want to cancel creating this {{postPriority}}?', { postPriority }),
      ];
  // Here the cancel-style button discards the text, so neither Enter nor Escape may press it.
  showAlert(
    title,
    message,
    [
      { text: t('Yes, cancel'), style: 'cancel', onPress: close },
      { text: t('No'), style: 'default', isPreferred: true },
    ],
    { cancelable: true },
  );
}
