export const GraphQlEndpoint = {
  Marketplace: 0,
  MarketplaceAuthed: 1,
  Based: 2,
} as const;
export type GraphQlEndpoint = (typeof GraphQlEndpoint)[keyof typeof GraphQlEndpoint];

declare module '@apollo/client' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface merges with Apollo's declaration
  interface DefaultContext {
    /** The server that receives the operation. Defaults to the main API. */
    endPoint?: GraphQlEndpoint;
    /** Sends the operation at once, in its own request. */
    noBatch?: boolean;
    /** Sends a query again if the user has changed something meanwhile, because its response may lack that. */
    includesOwnChanges?: boolean;
    /** The account in which the server runs the operation. */
    owningAccountId?: string;
  }
}
