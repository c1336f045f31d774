import { lowerCase, t } from '@/core/i18n';
import type { Priority } from '@/graphql/schemaTypes.generated';
import { showAlert } from '@/platform/views/dialogs';
import type { CreatePostParams } from '../routes';

export const postPriorityLabel = (priority?: Priority) =>
  priority === 'ANNOUNCEMENT'
    ? t('feb4d2dfe1b2a637fdfd9e397cc4735f', { defaultValue: 'Announcement' })
    : t('header-share-custom-mood-key', { defaultValue: 'Post' });

/** Closes the create-post screen, after a confirmation if that would discard changes. */
export function confirmCancel({ isDirty, post, priority }: Partial<CreatePostParams> = {}, close: () => void) {
  if (!isDirty) return close();
  const postPriority = lowerCase(postPriorityLabel(priority));
  const [title, message] = post
    ? [
        t('bc2c0fb3e9ec64590f366ed1c277ad88', { defaultValue: 'Cancel editing {{postPriority}}?', postPriority }),
        t('67b19019d9245c2eaf519e2aeaa336b8', {
          defaultValue: 'Are you sure you want to cancel editing this {{postPriority}}?',
          postPriority,
        }),
      ]
    : [
        t('4ad3c1da1351fcf7fcf546f1962b1c07', { defaultValue: 'Cancel creating {{postPriority}}?', postPriority }),
        t('b5d6e70ade78c07f359b9ede0c4e40fc', {
          defaultValue: 'Are you sure you want to cancel creating this {{postPriority}}?',
          postPriority,
        }),
      ];
  // Here the cancel-style button discards the text, so neither Enter nor Escape may press it.
  showAlert(
    title,
    message,
    [
      { text: t('cdf3fd6592ee065952aec0bb84ecf8d6', { defaultValue: 'Yes, cancel' }), style: 'cancel', onPress: close },
      { text: t('bafd7322c6e97d25b6299b5d6fe8920b', { defaultValue: 'No' }), style: 'default', isPreferred: true },
    ],
    { cancelable: true },
  );
}
