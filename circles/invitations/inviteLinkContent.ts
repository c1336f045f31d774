/*
 * Gives the title, message and picture for an invitation, worded for whichever app is running.
 */
import { AppConfig, isCurrentAppZQ, settings } from '@/core/config';
import { t } from '@/core/i18n';

/** The names under which the link service tells kinds of invitation apart. */
export const InviteType = { circle: 'circle-invite-share', zrt: 'zrt-account-invite' } as const;

/**
 * `shareLink` appends the title to the message, while `copyCircleInvite` uses the message without
 * it, so the message has to read well both ways.
 */
export function getInviteLinkContent() {
  const imageUrl = AppConfig.select(settings.inviteLogos);
  if (isCurrentAppZQ()) {
    return {
      title: t('Join my Circle!'),
      message: t('a6a7aedccf76df3023ac548149b46bfc', {
        defaultValue: "I've been using the Solvane app to live longer and healthier.",
      }),
      imageUrl,
    };
  }
  return {
    title: t('Join my fasting Circle!'),
    message: t('8123908e3441c645ba9fd394d2fdfa59', {
      defaultValue: "I've been using the OVRA app to track my Intermittent Fasting.",
    }),
    imageUrl,
  };
}
