// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
export type PageOptions = { first?: number | null; after?: string | null };
export type ExpressionInput = { clause?: ClauseInput | null; expression?: ConditionsInput | null };
export type ClauseInput = { predicate: Predicate; value: string };
export type ConditionsInput = { operator: Operator; conditions: Array<ExpressionInput> };
export type CallPricingInput = { stripeSourceToken?: string | null; expectedCost?: number | null; expectedCostBillingUnit?: BillingUnit | null; expectedNoShowFee?: number | null; coupon?: string | null };
export type GroupSessionRegisterInput = { id: string; name?: string | null; email?: string | null; phoneNumber?: string | null; timezone?: string | null; stripeSourceToken?: string | null; expectedCost?: number | null; screenPopParams?: string | null; pricing?: CallPricingInput | null };
export type ConversationReviewInput = { conversationId?: string | null; nonce?: string | null; rating?: number | null; comment?: string | null };
export type BroadcastMessageInput = { message: string; userName?: string | null; room?: string | null };
export const BillingUnit = { FlatRate: 'FLAT_RATE', PerMinute: 'PER_MINUTE' } as const;
export type BillingUnit = (typeof BillingUnit)[keyof typeof BillingUnit];
export const ConversationStatus = { Calling: 'Calling', Waiting: 'Waiting', Scheduled: 'Scheduled', Failed: 'Failed', InProgress: 'InProgress', Completed: 'Completed', NoAnswer: 'NoAnswer', Busy: 'Busy' } as const;
export type ConversationStatus = (typeof ConversationStatus)[keyof typeof ConversationStatus];
export const EntityType = { Expert: 'EXPERT' } as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];
export const Operator = { And: 'AND', Or: 'OR' } as const;
export type Operator = (typeof Operator)[keyof typeof Operator];
export const PostOrder = { MostPopular: 'MOST_POPULAR', Newest: 'NEWEST', Oldest: 'OLDEST' } as const;
export type PostOrder = (typeof PostOrder)[keyof typeof PostOrder];
export const Predicate = { Equals: 'EQUALS' } as const;
export type Predicate = (typeof Predicate)[keyof typeof Predicate];
