/*
 * Fills the shared IconStatus layout with a fixed waiting text, while the caller supplies the icon
 * and test ID, so phone and video bookings show the same message with their own drawing.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '../../widget/text';
import { IconStatus } from './IconStatus';

/** Shown while a scheduled conversation is being booked. */
export function CreatingAppointment({ testID, icon }: { testID: string; icon: ReactNode }) {
  const { t } = useTranslation();
  return (
    <IconStatus
      testID={testID}
      title={t('creatingAppointment', { defaultValue: 'Creating Appointment...' })}
      icon={icon}
    >
      {t('waitForConfirmation', {
        defaultValue: 'Wait just a moment while we confirm the scheduled conversation',
      })}
    </IconStatus>
  );
}
