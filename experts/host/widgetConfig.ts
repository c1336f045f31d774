import { CoachCategory } from '@/common/theme/enums';
import { expertAccounts, getConfig, weightLossDirectoryId } from '@/core/config';

type WidgetConfig = { account: string; tag?: string; directory?: string };

/** Which experts of the expert service answer questions of a coach category. */
export const widgetConfigForCategory: Record<CoachCategory, WidgetConfig> = {
  [CoachCategory.Activity]: { account: expertAccounts.activity, tag: 'skill:zq:activity' },
  [CoachCategory.Fasting]: { account: expertAccounts.fasting, tag: 'skill:zq:fasting' },
  [CoachCategory.Mindful]: { account: expertAccounts.mindful, tag: 'skill:zq:meditation' },
  [CoachCategory.Nutrition]: { account: expertAccounts.nutrition, tag: 'skill:zq:nutrition' },
  [CoachCategory.Sleep]: { account: expertAccounts.sleep, tag: 'skill:zq:sleep' },
  [CoachCategory.Weightloss]: { account: expertAccounts.weightloss, directory: weightLossDirectoryId },
  [CoachCategory.Cancer]: { account: expertAccounts.cancer },
  [CoachCategory.MentalHealth]: { account: expertAccounts.mentalhealth, tag: 'skill:zq:mentalhealth' },
};

/** The origins of our web apps, the only ones that receive the signed-in session before a call. */
export const whitelistedURLs = ['dev', 'prod'].flatMap((environment) => getConfig(environment)?.appsBaseUrl ?? []);
