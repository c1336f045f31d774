/** A page for the chat's web view and the address it takes for its own. */
export type ChatbotSource = { html: string; baseUrl: string };
