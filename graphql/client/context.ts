export const GraphQlEndpoint = {
  Marketplace: 0,
  MarketplaceAuthed: 1,
  Based: 2,
} as const;
export type GraphQlEndpoint = (typeof GraphQlEndpoint)[keyof typeof GraphQlEndpoint];

declare module '@apollo/client' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: joins the library's own
  interface DefaultContext {
    /** The server that receives the operation: the main API when absent. */
    endPoint?: GraphQlEndpoint;
    /** The operation travels alone, in a request of its own. */
    noBatch?: boolean;
    /** The account in which the server runs the operation. */
    owningAccountId?: string;
  }
}
