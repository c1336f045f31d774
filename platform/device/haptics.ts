import * as Haptics from 'expo-haptics';

const impactLight = () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light);

const feedback: Record<string, () => Promise<void>> = {
  selection: () => Haptics.selectionAsync(),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  impactHeavy: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationWarning: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/** A light tap, unless a stronger kind is named. */
export async function tap(kind = '') {
  // The name can come from a web page, and plain indexing would also find "constructor".
  const named = Object.hasOwn(feedback, kind) ? feedback[kind] : undefined;
  await (named ?? impactLight)();
}
