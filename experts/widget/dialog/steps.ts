/** The steps of all wizards. Each wizard lists its own in the order in which it shows them. */
export const ConnectFormSteps = {
  QuestionPicker: 0.1,
  QuestionEntry: 0.2,
  ContactInformation: 1,
  GroupCallDetails: 1.1,
  Payment: 2,
  GroupCallPayment: 2.1,
  CallStatus: 3,
  SchedulePicker: 4,
  ScheduleStatus: 5,
  GroupCallRegistrationStatus: 5.1,
  HowSchedulingWorks: 6,
  ExpertSelection: 7,
  PreCallSteps: 8,
} as const;
export type ConnectFormSteps = (typeof ConnectFormSteps)[keyof typeof ConnectFormSteps];

export const nameOfStep = (step: ConnectFormSteps | undefined) =>
  Object.entries(ConnectFormSteps).find(([, value]) => value === step)?.[0];
