/** An invitation to a research project, as the server confirmed it. */
export type PendingInvitation = {
  id: string;
  email: string;
  /** Account of the project. */
  account: string;
  accountName: string;
};
