import type { WizardState } from '../../widget/dialog';

export const QuestionPicker = (_props: WizardState & { questions: string[] }) => null;
