import type { WizardState } from '../../widget/dialog';

export const QuestionEntry = (_props: WizardState & { questions: string[] }) => null;
