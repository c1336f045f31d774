/*
 * Renders the form's row for circle admins, with a removable entry for each current admin and each
 * pending invitation. Pressing an entry's button asks for confirmation first, and only then calls
 * the removeAdmin or deleteInvitation callback from the props. The component keeps no list of its
 * own, so an entry disappears only when the parent passes new data.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { confirmDestructive } from '@/common/helpers';
import { AppColors, H5, Margin, P1 } from '@/common/theme';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { CircleAdmin } from '../../about/AdminSection';
import { type CircleMemberView, circleMemberView } from '../../about/circleAboutPresenter';
import { CircleMembershipPresenter } from '../../membership/presenters';
import { CircleFormRow } from '../form/CircleFormRow';
import type { CircleToEditQuery } from '../form/circleToEdit.generated';

type Props = {
  /**
   * Called when the row itself is pressed; the remove buttons have handlers of their own.
   */
  onPress: () => void;
  /** Undefined while the circle is being created. */
  data?: CircleToEditQuery;
  /**
   * Disables all the remove buttons together, not just the one that was pressed.
   */
  isBusy?: boolean;
  /**
   * Without this callback a confirmed removal does nothing, and the same goes for
   * deleteInvitation.
   */
  removeAdmin?: (userId: string) => Promise<void>;
  deleteInvitation?: (email: string) => Promise<void>;
};

/** Invites further admins, and lists those besides the owner and the pending invitations. */
export function CircleFormAdminsRow({ onPress, data, isBusy, removeAdmin, deleteInvitation }: Props) {
  // The hook has to run before the early return, since React needs the same hooks on every render.
  const { circleAdmins } = useFeatures('circleAdmins');
  if (!circleAdmins) return null;

  const admins = CircleMembershipPresenter({ circle: data?.circle }).getAdminsExcludingOwner();
  // No data, or a circle without invitations, gives an empty list, so the length and map below
  // need no checks.
  const invitations = data?.managingGroupsInvitations?.edges ?? [];

  async function remove({ userId }: CircleMemberView) {
    const isConfirmed = await confirmDestructive(
      t('remove-admin-confirmation-title', {
        defaultValue: 'Are you sure you want to remove this Administrator?',
      }),
      t('remove-admin-description-alert', {
        defaultValue: 'The user will still be a member of the Circle but will not have Administrator status',
      }),
      t('remove-destructive-action-button', { defaultValue: 'Remove' }),
    );
    // CircleMemberView allows a missing userId, so it is tested before the call.
    if (isConfirmed && userId) await removeAdmin?.(userId);
  }

  // An invitation is withdrawn by its e-mail address; its id serves only as the React key.
  async function revoke(email: string) {
    const isConfirmed = await confirmDestructive(
      t('delete-pending-invitation-title', { defaultValue: 'Are you sure you want to remove this invite?' }),
      '',
      t('remove-destructive-action-button', { defaultValue: 'Remove' }),
    );
    if (isConfirmed) await deleteInvitation?.(email);
  }

  // The list is left out when both counts are 0, and a single pending invitation is enough to show
  // it. The comparison with 0 matters: a bare sum of 0 would be rendered as text, which React
  // Native does not allow directly inside a View.
  return (
    <CircleFormRow text={t('invite-circle-admins', { defaultValue: 'Invite Circle Admins' })} onPress={onPress}>
      {admins.length + invitations.length > 0 && (
        <View style={styles.list}>
          {admins.map(({ node }) => {
            // One view serves the label, the entry and the removal, so the name read out belongs
            // to the admin who is removed.
            const member = circleMemberView(node);
            return (
              <Removable
                key={node.userId}
                label={t('remove-circle-admin-status', {
                  defaultValue: 'Remove {{user}} as a Circle Admin',
                  user: member.preferredName,
                })}
                disabled={isBusy}
                onRemove={() => remove(member)}
              >
                <CircleAdmin user={member} />
              </Removable>
            );
          })}
          {invitations.map(({ node: { id, email } }) => (
            <Removable
              key={id}
              label={t('delete-circle-admin-invite-by-email', {
                defaultValue: 'Delete pending invitation for {{email}}',
                email,
              })}
              disabled={isBusy}
              onRemove={() => revoke(email ?? '')}
            >
              <H5>{email}</H5>
              <P1>{t('pending', { defaultValue: 'Pending' })}</P1>
            </Removable>
          ))}
        </View>
      )}
    </CircleFormRow>
  );
}

type RemovableProps = { label: string; disabled?: boolean; onRemove: () => Promise<void>; children: ReactNode };

/**
 * Puts any content beside a remove button. The button holds nothing but an icon, so label is what
 * a screen reader announces and should name the person or address. The promise of onRemove is not
 * awaited here; blocking further presses during the work is left to disabled.
 */
const Removable = ({ label, disabled, onRemove, children }: RemovableProps) => (
  <View style={styles.row}>
    <View style={styles.content}>{children}</View>
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={() => void onRemove()}
      style={[styles.remove, disabled && styles.faded]}
    >
      <X size={18} color={AppColors.text.gray} />
    </TouchableOpacityDebounced>
  </View>
);

/**
 * The button measures 44 by 44 around an icon of 18, which makes it easier to hit. flex: 1 on the
 * content lets it take the remaining width and keeps the buttons aligned at the end of the rows.
 */
const styles = StyleSheet.create({
  list: { gap: Margin.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Margin.medium },
  content: { flex: 1 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.3 },
});
