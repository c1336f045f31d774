// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import type * as Types from './expertSchemaTypes';
export type SimpleOpenExpertFragment = { id: string; name: string | null; online: boolean | null; available: boolean | null; costPerMinute: number | null; noShowFee: number | null; recordingEnabled: boolean | null; bio: string | null; image: { url: string | null } | null; rating: { average: number | null; count: number | null } | null; account: { id: string; schedulingBlockSize: number | null } | null };
export const SimpleOpenExpert = document<SimpleOpenExpertFragment, unknown>(`
fragment SimpleOpenExpert on ExpertiseSource {
  id
  name
  online
  available
  costPerMinute
  noShowFee
  recordingEnabled
  bio
  image {
    url
  }
  rating {
    average
    count
  }
  account {
    id
    schedulingBlockSize
  }
}`, () => []);
export type WidgetFeaturesFragment = { connectSkillFiltering: boolean | null };
export const WidgetFeatures = document<WidgetFeaturesFragment, unknown>(`
fragment WidgetFeatures on Features {
  connectSkillFiltering
}`, () => []);
export type CommonInitializationFragment = { widgetConfiguration: { termsOfServiceText: string | null; termsOfServiceLink: string | null } | null; skills: Array<{ id: string; label: string | null; skills: Array<{ id: string; tag: string; label: string | null }> | null }> | null; features: WidgetFeaturesFragment | null; preCallSteps: Array<{ link: string; title: string; frameable: boolean | null }> | null };
export const CommonInitialization = document<CommonInitializationFragment, unknown>(`
fragment CommonInitialization on Query {
  widgetConfiguration {
    termsOfServiceText
    termsOfServiceLink
  }
  skills {
    id
    label
    skills {
      id
      tag
      label
    }
  }
  features {
    ...WidgetFeatures
  }
  preCallSteps {
    link
    title
    frameable
  }
}`, () => [WidgetFeatures]);
export type InitializationDataFragment = { expertiseSources: { pageInfo: { endCursor: string | null; hasNextPage: boolean }; edges: Array<{ node: { id: string; name: string | null; online: boolean | null; available: boolean | null; costPerMinute: number | null; noShowFee: number | null; recordingEnabled: boolean | null; bio: string | null; image: { url: string | null } | null; rating: { average: number | null; count: number | null } | null; account: { id: string; schedulingBlockSize: number | null } | null; pricing: { costPerMinute: number | null; discount: { discountedCostPerMinute: number | null; discountedMinutes: number | null; description: string | null } | null; stripePublishableKey: string | null } | null } }> } | null; widgetConfiguration: { termsOfServiceText: string | null; termsOfServiceLink: string | null } | null; skills: Array<{ id: string; label: string | null; skills: Array<{ id: string; tag: string; label: string | null }> | null }> | null; features: WidgetFeaturesFragment | null; preCallSteps: Array<{ link: string; title: string; frameable: boolean | null }> | null };
export const InitializationData = document<InitializationDataFragment, unknown>(`
fragment InitializationData on Query {
  expertiseSources(first: 20, tag: $tag, directory: $directory) {
    pageInfo {
      endCursor
      hasNextPage
    }
    edges {
      node {
        ...SimpleOpenExpert
        pricing(coupon: $coupon) {
          costPerMinute
          discount {
            discountedCostPerMinute
            discountedMinutes
            description
          }
          stripePublishableKey
        }
      }
    }
  }
  ...CommonInitialization
}`, () => [SimpleOpenExpert, CommonInitialization]);
export type InitialGroupSessionDataFragment = { id: string; expert: SimpleOpenExpertFragment | null; tags: Array<{ id: string; label: string | null }> | null; title: string | null; description: string | null; date: string | null; startTime: string | null; intendedDuration: number | null; pricing: { totalCost: number | null; noShowFee: number | null; discount: { discountedCost: number | null; description: string | null } | null; stripePublishableKey: string | null } | null; maxCustomers: number | null; openSpots: number | null; seriesParts: Array<{ id: string; date: string | null; intendedDuration: number | null }> | null; imageUrl: string | null; videoUrl: string | null };
export const InitialGroupSessionData = document<InitialGroupSessionDataFragment, unknown>(`
fragment InitialGroupSessionData on OpenGroupScheduledConversation {
  id
  expert {
    ...SimpleOpenExpert
  }
  tags {
    id
    label
  }
  title
  description
  date
  startTime
  intendedDuration
  pricing(coupon: $coupon) {
    totalCost
    noShowFee
    discount {
      discountedCost
      description
    }
    stripePublishableKey
  }
  maxCustomers
  openSpots
  seriesParts {
    id
    date
    intendedDuration
  }
  imageUrl
  videoUrl
}`, () => [SimpleOpenExpert]);
export type GroupInitializationDataFragment = { groupSessionDetails: InitialGroupSessionDataFragment | null; widgetConfiguration: { termsOfServiceText: string | null; termsOfServiceLink: string | null } | null; skills: Array<{ id: string; label: string | null; skills: Array<{ id: string; tag: string; label: string | null }> | null }> | null; features: WidgetFeaturesFragment | null; preCallSteps: Array<{ link: string; title: string; frameable: boolean | null }> | null };
export const GroupInitializationData = document<GroupInitializationDataFragment, unknown>(`
fragment GroupInitializationData on Query {
  groupSessionDetails(id: $id) {
    ...InitialGroupSessionData
  }
  ...CommonInitialization
}`, () => [InitialGroupSessionData, CommonInitialization]);
export type AllPageInfoFragment = { endCursor: string | null; hasNextPage: boolean };
export const AllPageInfo = document<AllPageInfoFragment, unknown>(`
fragment AllPageInfo on PageInfo {
  endCursor
  hasNextPage
}`, () => []);
export type GroupSessionListInitializationDataFragment = { groupSessions: { pageInfo: AllPageInfoFragment; edges: Array<{ node: InitialGroupSessionDataFragment }> } | null; widgetConfiguration: { termsOfServiceText: string | null; termsOfServiceLink: string | null } | null; skills: Array<{ id: string; label: string | null; skills: Array<{ id: string; tag: string; label: string | null }> | null }> | null; features: WidgetFeaturesFragment | null; preCallSteps: Array<{ link: string; title: string; frameable: boolean | null }> | null };
export const GroupSessionListInitializationData = document<GroupSessionListInitializationDataFragment, unknown>(`
fragment GroupSessionListInitializationData on Query {
  groupSessions(
    first: $first
    after: $after
    startDate: $startDate
    endDate: $endDate
    tags: $tags
    account: $accountFilter
    expert: $expert
    directory: $directory
    includeSeries: true
  ) {
    pageInfo {
      ...AllPageInfo
    }
    edges {
      node {
        ...InitialGroupSessionData
      }
    }
  }
  ...CommonInitialization
}`, () => [AllPageInfo, InitialGroupSessionData, CommonInitialization]);
export type ConversationSlotTimeFragment = { startTime: string; duration: number | null };
export const ConversationSlotTime = document<ConversationSlotTimeFragment, unknown>(`
fragment ConversationSlotTime on ConversationSlot {
  startTime
  duration
}`, () => []);
export type SimpleOpenPostFragment = { id: string; message: string | null; replyCount: number | null; replies: { edges: Array<{ node: { id: string; message: string | null; authorId: string | null; createdAt: string | null } }>; pageInfo: AllPageInfoFragment } | null };
export const SimpleOpenPost = document<SimpleOpenPostFragment, unknown>(`
fragment SimpleOpenPost on Post {
  id
  ... on ActivePost {
    message
    replyCount
    replies {
      edges {
        node {
          id
          ... on ActivePost {
            message
            authorId
          }
          createdAt
        }
      }
      pageInfo {
        ...AllPageInfo
      }
    }
  }
}`, () => [AllPageInfo]);
export type OpenSimpleReviewFragment = { id: string; rating: number | null; createdAt: string | null; lastUpdatedAt: string | null; comment: SimpleOpenPostFragment | null };
export const OpenSimpleReview = document<OpenSimpleReviewFragment, unknown>(`
fragment OpenSimpleReview on Review {
  id
  rating
  createdAt
  lastUpdatedAt
  comment {
    ...SimpleOpenPost
  }
}`, () => [SimpleOpenPost]);
export type OpenSkillFragment = { id: string; tag: string; label: string | null };
export const OpenSkill = document<OpenSkillFragment, unknown>(`
fragment OpenSkill on OpenSkill {
  id
  tag
  label
}`, () => []);
export type OpenSkillCategoryFragment = { id: string; label: string | null; skills: Array<OpenSkillFragment> | null };
export const OpenSkillCategory = document<OpenSkillCategoryFragment, unknown>(`
fragment OpenSkillCategory on OpenSkillCategory {
  id
  label
  skills {
    ...OpenSkill
  }
}`, () => [OpenSkill]);
export type FullGroupSessionFragment = { id: string; expert: SimpleOpenExpertFragment | null; tags: Array<{ id: string; label: string | null }> | null; title: string | null; description: string | null; recordingEnabled: boolean | null; date: string | null; startTime: string | null; intendedDuration: number | null; imageUrl: string | null; videoUrl: string | null; maxCustomers: number | null; openSpots: number | null; account: { id: string; features: { tovrikFedDisableStripe: boolean | null } | null } | null; conversation: { id: string } | null; seriesParts: Array<{ id: string; date: string | null; intendedDuration: number | null }> | null };
export const FullGroupSession = document<FullGroupSessionFragment, unknown>(`
fragment FullGroupSession on OpenGroupScheduledConversation {
  id
  expert {
    ...SimpleOpenExpert
  }
  tags {
    id
    label
  }
  title
  description
  recordingEnabled
  date
  startTime
  intendedDuration
  imageUrl
  videoUrl
  maxCustomers
  openSpots
  account {
    id
    features {
      tovrikFedDisableStripe
    }
  }
  conversation {
    id
  }
  seriesParts {
    id
    date
    intendedDuration
  }
}`, () => [SimpleOpenExpert]);
export type FullMessageFragment = { id: string; message: string | null; userName: string | null; date: string | null; room: string | null };
export const FullMessage = document<FullMessageFragment, unknown>(`
fragment FullMessage on MessageBroadcast {
  id
  message
  userName
  date
  room
}`, () => []);
export type GetInitializationDataQuery = InitializationDataFragment;
export type GetInitializationDataQueryVariables = { tag?: string | null; directory?: string | null; coupon?: string | null };
export const GetInitializationData = document<GetInitializationDataQuery, GetInitializationDataQueryVariables>(`
query GetInitializationData($tag: String, $directory: ID, $coupon: ID) {
  ...InitializationData
}`, () => [InitializationData]);
export type GetGroupSessionInitializationDataQuery = GroupInitializationDataFragment;
export type GetGroupSessionInitializationDataQueryVariables = { id: string; coupon?: string | null };
export const GetGroupSessionInitializationData = document<GetGroupSessionInitializationDataQuery, GetGroupSessionInitializationDataQueryVariables>(`
query GetGroupSessionInitializationData($id: ID!, $coupon: ID) {
  ...GroupInitializationData
}`, () => [GroupInitializationData]);
export type GetGroupSessionListInitializationDataQuery = GroupSessionListInitializationDataFragment;
export type GetGroupSessionListInitializationDataQueryVariables = { first?: number | null; after?: string | null; startDate?: string | null; endDate?: string | null; tags?: Array<string> | null; accountFilter?: string | null; expert?: string | null; directory?: string | null; coupon?: string | null };
export const GetGroupSessionListInitializationData = document<GetGroupSessionListInitializationDataQuery, GetGroupSessionListInitializationDataQueryVariables>(`
query GetGroupSessionListInitializationData($first: Int, $after: String, $startDate: Date, $endDate: Date, $tags: [String!], $accountFilter: ID, $expert: ID, $directory: ID, $coupon: ID) {
  ...GroupSessionListInitializationData
}`, () => [GroupSessionListInitializationData]);
export type GetFeaturesQuery = { features: WidgetFeaturesFragment | null };
export type GetFeaturesQueryVariables = Record<string, never>;
export const GetFeatures = document<GetFeaturesQuery, GetFeaturesQueryVariables>(`
query GetFeatures {
  features {
    ...WidgetFeatures
  }
}`, () => [WidgetFeatures]);
export type GetWidgetConfigurationQuery = { widgetConfiguration: { termsOfServiceText: string | null; termsOfServiceLink: string | null } | null };
export type GetWidgetConfigurationQueryVariables = Record<string, never>;
export const GetWidgetConfiguration = document<GetWidgetConfigurationQuery, GetWidgetConfigurationQueryVariables>(`
query GetWidgetConfiguration {
  widgetConfiguration {
    termsOfServiceText
    termsOfServiceLink
  }
}`, () => []);
export type GetSkillsQuery = { skills: Array<OpenSkillCategoryFragment> | null };
export type GetSkillsQueryVariables = Record<string, never>;
export const GetSkills = document<GetSkillsQuery, GetSkillsQueryVariables>(`
query GetSkills {
  skills {
    ...OpenSkillCategory
  }
}`, () => [OpenSkillCategory]);
export type HealthCheckQuery = { healthCheck: string | null };
export type HealthCheckQueryVariables = Record<string, never>;
export const HealthCheck = document<HealthCheckQuery, HealthCheckQueryVariables>(`
query HealthCheck {
  healthCheck
}`, () => []);
export type GetCostPerMinuteQuery = { stripePaymentMetadata: { costPerMinute: number | null } | null };
export type GetCostPerMinuteQueryVariables = Record<string, never>;
export const GetCostPerMinute = document<GetCostPerMinuteQuery, GetCostPerMinuteQueryVariables>(`
query GetCostPerMinute {
  stripePaymentMetadata {
    costPerMinute
  }
}`, () => []);
export type GetExpertiseSourcesQuery = { expertiseSources: { edges: Array<{ node: { id: string; name: string | null; online: boolean | null; available: boolean | null; costPerMinute: number | null; noShowFee: number | null; recordingEnabled: boolean | null; bio: string | null; image: { url: string | null } | null; rating: { average: number | null; count: number | null } | null; account: { id: string; schedulingBlockSize: number | null } | null; pricing: { costPerMinute: number | null; discount: { discountedCostPerMinute: number | null; discountedMinutes: number | null; description: string | null } | null; stripePublishableKey: string | null } | null } }>; pageInfo: AllPageInfoFragment } | null };
export type GetExpertiseSourcesQueryVariables = { first?: number | null; after?: string | null; directory?: string | null; tag?: string | null; filter?: Types.ExpressionInput | null; coupon?: string | null };
export const GetExpertiseSources = document<GetExpertiseSourcesQuery, GetExpertiseSourcesQueryVariables>(`
query GetExpertiseSources($first: Int, $after: String, $directory: ID, $tag: String, $filter: ExpressionInput, $coupon: ID) {
  expertiseSources(
    first: $first
    after: $after
    directory: $directory
    tag: $tag
    filter: $filter
  ) {
    edges {
      node {
        ...SimpleOpenExpert
        pricing(coupon: $coupon) {
          costPerMinute
          discount {
            discountedCostPerMinute
            discountedMinutes
            description
          }
          stripePublishableKey
        }
      }
    }
    pageInfo {
      ...AllPageInfo
    }
  }
}`, () => [SimpleOpenExpert, AllPageInfo]);
export type GetAvailableExpertiseSourcesQuery = { availableExpertiseSources: { edges: Array<{ node: { id: string } }>; pageInfo: AllPageInfoFragment } | null };
export type GetAvailableExpertiseSourcesQueryVariables = { first?: number | null; after?: string | null; tag?: string | null };
export const GetAvailableExpertiseSources = document<GetAvailableExpertiseSourcesQuery, GetAvailableExpertiseSourcesQueryVariables>(`
query GetAvailableExpertiseSources($first: Int, $after: String, $tag: String) {
  availableExpertiseSources(first: $first, after: $after, tag: $tag) {
    edges {
      node {
        id
      }
    }
    pageInfo {
      ...AllPageInfo
    }
  }
}`, () => [AllPageInfo]);
export type GetAvailableConversationSlotsQuery = { availableConversationSlots: { edges: Array<{ node: { expert: { id: string; name: string | null; online: boolean | null; available: boolean | null; costPerMinute: number | null; noShowFee: number | null; recordingEnabled: boolean | null; bio: string | null; image: { url: string | null } | null; rating: { average: number | null; count: number | null } | null; account: { id: string; schedulingBlockSize: number | null } | null; pricing: { costPerMinute: number | null; discount: { discountedCostPerMinute: number | null; discountedMinutes: number | null; description: string | null } | null } | null } | null; duration: number | null; startTime: string } }>; pageInfo: AllPageInfoFragment } | null };
export type GetAvailableConversationSlotsQueryVariables = { first?: number | null; after?: string | null; tag?: string | null; experts?: Array<string> | null; coupon?: string | null };
export const GetAvailableConversationSlots = document<GetAvailableConversationSlotsQuery, GetAvailableConversationSlotsQueryVariables>(`
query GetAvailableConversationSlots($first: Int, $after: String, $tag: String, $experts: [String!], $coupon: ID) {
  availableConversationSlots(
    first: $first
    after: $after
    tag: $tag
    experts: $experts
  ) {
    edges {
      node {
        expert {
          ...SimpleOpenExpert
          pricing(coupon: $coupon) {
            costPerMinute
            discount {
              discountedCostPerMinute
              discountedMinutes
              description
            }
          }
        }
        duration
        startTime
      }
    }
    pageInfo {
      ...AllPageInfo
    }
  }
}`, () => [SimpleOpenExpert, AllPageInfo]);
export type GetAvailableConversationSlotsByExpertQuery = { expertiseSourceDetails: { availableConversationSlots: { edges: Array<{ node: ConversationSlotTimeFragment }>; pageInfo: { endCursor: string | null; hasNextPage: boolean } } | null } | null };
export type GetAvailableConversationSlotsByExpertQueryVariables = { expert: string; first?: number | null; after?: string | null };
export const GetAvailableConversationSlotsByExpert = document<GetAvailableConversationSlotsByExpertQuery, GetAvailableConversationSlotsByExpertQueryVariables>(`
query GetAvailableConversationSlotsByExpert($expert: ID!, $first: Int, $after: String) {
  expertiseSourceDetails(id: $expert) {
    availableConversationSlots(first: $first, after: $after) {
      edges {
        node {
          ...ConversationSlotTime
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
}`, () => [ConversationSlotTime]);
export type GetExpertiseSourceDetailsQuery = { expertiseSourceDetails: { id: string; name: string | null; online: boolean | null; available: boolean | null; costPerMinute: number | null; noShowFee: number | null; recordingEnabled: boolean | null; bio: string | null; image: { url: string | null } | null; rating: { average: number | null; count: number | null } | null; account: { id: string; schedulingBlockSize: number | null } | null; pricing: { costPerMinute: number | null; discount: { discountedCostPerMinute: number | null; discountedMinutes: number | null; description: string | null } | null } | null; reviews: { edges: Array<{ node: OpenSimpleReviewFragment }>; pageInfo: AllPageInfoFragment } | null } | null };
export type GetExpertiseSourceDetailsQueryVariables = { id: string; reviewPage?: Types.PageOptions | null; coupon?: string | null };
export const GetExpertiseSourceDetails = document<GetExpertiseSourceDetailsQuery, GetExpertiseSourceDetailsQueryVariables>(`
query GetExpertiseSourceDetails($id: ID!, $reviewPage: PageOptions, $coupon: ID) {
  expertiseSourceDetails(id: $id) {
    ...SimpleOpenExpert
    pricing(coupon: $coupon) {
      costPerMinute
      discount {
        discountedCostPerMinute
        discountedMinutes
        description
      }
    }
    reviews(page: $reviewPage) {
      edges {
        node {
          ...OpenSimpleReview
        }
      }
      pageInfo {
        ...AllPageInfo
      }
    }
  }
}`, () => [SimpleOpenExpert, OpenSimpleReview, AllPageInfo]);
export type StartConversationMutation = { startConversation: { id: string; status: Types.ConversationStatus | null } | null };
export type StartConversationMutationVariables = { expert: string; phone: string; name?: string | null; email?: string | null; timezone?: string | null; stripeSourceToken?: string | null; expectedCostPerMinute: number; screenPopParams?: string | null; pricing?: Types.CallPricingInput | null };
export const StartConversation = document<StartConversationMutation, StartConversationMutationVariables>(`
mutation StartConversation($expert: ID!, $phone: String!, $name: String, $email: String, $timezone: Timezone, $stripeSourceToken: String, $expectedCostPerMinute: Float!, $screenPopParams: String, $pricing: CallPricingInput) {
  startConversation(
    expert: $expert
    phone: $phone
    name: $name
    email: $email
    timezone: $timezone
    stripeSourceToken: $stripeSourceToken
    expectedCostPerMinute: $expectedCostPerMinute
    screenPopParams: $screenPopParams
    pricing: $pricing
  ) {
    id
    status
  }
}`, () => []);
export type ScheduleConversationMutation = { scheduleConversation: { id: string; date: string | null; conversation: { id: string; status: Types.ConversationStatus | null } | null } | null };
export type ScheduleConversationMutationVariables = { expert: string; phone: string; name?: string | null; email?: string | null; timezone?: string | null; stripeSourceToken?: string | null; expectedCostPerMinute: number; date: string; screenPopParams?: string | null; pricing?: Types.CallPricingInput | null };
export const ScheduleConversation = document<ScheduleConversationMutation, ScheduleConversationMutationVariables>(`
mutation ScheduleConversation($expert: ID!, $phone: String!, $name: String, $email: String, $timezone: Timezone, $stripeSourceToken: String, $expectedCostPerMinute: Float!, $date: Date!, $screenPopParams: String, $pricing: CallPricingInput) {
  scheduleConversation(
    expert: $expert
    phone: $phone
    name: $name
    email: $email
    timezone: $timezone
    stripeSourceToken: $stripeSourceToken
    expectedCostPerMinute: $expectedCostPerMinute
    date: $date
    screenPopParams: $screenPopParams
    pricing: $pricing
  ) {
    id
    date
    conversation {
      id
      status
    }
  }
}`, () => []);
export type StartVideoConversationMutation = { startVideoConversation: { id: string; roomName: string; token: string; joinConversationUrl: string | null; status: Types.ConversationStatus | null } | null };
export type StartVideoConversationMutationVariables = { expert: string; name?: string | null; email?: string | null; timezone?: string | null; stripeSourceToken?: string | null; expectedCostPerMinute: number; screenPopParams?: string | null; pricing?: Types.CallPricingInput | null };
export const StartVideoConversation = document<StartVideoConversationMutation, StartVideoConversationMutationVariables>(`
mutation StartVideoConversation($expert: ID!, $name: String, $email: String, $timezone: Timezone, $stripeSourceToken: String, $expectedCostPerMinute: Float!, $screenPopParams: String, $pricing: CallPricingInput) {
  startVideoConversation(
    expert: $expert
    name: $name
    email: $email
    timezone: $timezone
    stripeSourceToken: $stripeSourceToken
    expectedCostPerMinute: $expectedCostPerMinute
    screenPopParams: $screenPopParams
    pricing: $pricing
  ) {
    id
    roomName
    token
    joinConversationUrl
    status
  }
}`, () => []);
export type ScheduleVideoConversationMutation = { scheduleVideoConversation: { id: string; date: string | null; joinConversationUrl: string | null; conversation: { id: string; status: Types.ConversationStatus | null } | null } | null };
export type ScheduleVideoConversationMutationVariables = { expert: string; phone?: string | null; name?: string | null; email?: string | null; timezone?: string | null; stripeSourceToken?: string | null; expectedCostPerMinute: number; date: string; screenPopParams?: string | null; pricing?: Types.CallPricingInput | null };
export const ScheduleVideoConversation = document<ScheduleVideoConversationMutation, ScheduleVideoConversationMutationVariables>(`
mutation ScheduleVideoConversation($expert: ID!, $phone: String, $name: String, $email: String, $timezone: Timezone, $stripeSourceToken: String, $expectedCostPerMinute: Float!, $date: Date!, $screenPopParams: String, $pricing: CallPricingInput) {
  scheduleVideoConversation(
    expert: $expert
    phone: $phone
    name: $name
    email: $email
    timezone: $timezone
    stripeSourceToken: $stripeSourceToken
    expectedCostPerMinute: $expectedCostPerMinute
    date: $date
    screenPopParams: $screenPopParams
    pricing: $pricing
  ) {
    id
    date
    joinConversationUrl
    conversation {
      id
      status
    }
  }
}`, () => []);
export type GetConversationQuery = { conversation: { id: string; status: Types.ConversationStatus | null; isGroupCall: boolean | null } | null };
export type GetConversationQueryVariables = { id: string };
export const GetConversation = document<GetConversationQuery, GetConversationQueryVariables>(`
query GetConversation($id: ID!) {
  conversation(id: $id) {
    id
    status
    isGroupCall
  }
}`, () => []);
export type GetConversationDetailsQuery = { conversationDetails: { id: string; status: Types.ConversationStatus | null; isGroupCall: boolean | null; recordingEnabled: boolean | null } | { id: string; status: Types.ConversationStatus | null; isGroupCall: boolean | null; recordingEnabled: boolean | null; scheduledConversation: { id: string; expert: { name: string | null; image: { url: string | null } | null } | null; title: string | null; date: string | null; intendedDuration: number | null; imageUrl: string | null; videoUrl: string | null } | null } | null };
export type GetConversationDetailsQueryVariables = { id: string };
export const GetConversationDetails = document<GetConversationDetailsQuery, GetConversationDetailsQueryVariables>(`
query GetConversationDetails($id: ID!) {
  conversationDetails(id: $id) {
    id
    status
    isGroupCall
    recordingEnabled
    ... on OpenGroupConversation {
      scheduledConversation {
        id
        expert {
          name
          image {
            url
          }
        }
        title
        date
        intendedDuration
        imageUrl
        videoUrl
      }
    }
  }
}`, () => []);
export type GetScheduledConversationQuery = { scheduledConversation: { id: string; date: string | null; conversation: { id: string; status: Types.ConversationStatus | null } | null } | { id: string; date: string | null; conversation: { id: string; status: Types.ConversationStatus | null } | null; seriesParts: Array<{ id: string; date: string | null; conversation: { id: string; status: Types.ConversationStatus | null } | null }> | null } | null };
export type GetScheduledConversationQueryVariables = { id: string };
export const GetScheduledConversation = document<GetScheduledConversationQuery, GetScheduledConversationQueryVariables>(`
query GetScheduledConversation($id: ID!) {
  scheduledConversation(id: $id) {
    id
    date
    conversation {
      id
      status
    }
    ... on OpenGroupScheduledConversation {
      seriesParts {
        id
        date
        conversation {
          id
          status
        }
      }
    }
  }
}`, () => []);
export type JoinVideoConversationMutation = { joinVideoConversation: { id: string; roomName: string; token: string; joinConversationUrl: string | null; status: Types.ConversationStatus | null } | null };
export type JoinVideoConversationMutationVariables = { id: string; token?: string | null };
export const JoinVideoConversation = document<JoinVideoConversationMutation, JoinVideoConversationMutationVariables>(`
mutation JoinVideoConversation($id: ID!, $token: ID) {
  joinVideoConversation(id: $id, token: $token) {
    id
    roomName
    token
    joinConversationUrl
    status
  }
}`, () => []);
export type LeaveVideoConversationMutation = { leaveVideoConversation: { id: string; reviewNonce: string | null } | null };
export type LeaveVideoConversationMutationVariables = { id: string; token: string };
export const LeaveVideoConversation = document<LeaveVideoConversationMutation, LeaveVideoConversationMutationVariables>(`
mutation LeaveVideoConversation($id: ID!, $token: ID!) {
  leaveVideoConversation(id: $id, token: $token) {
    id
    reviewNonce
  }
}`, () => []);
export type ReportTwilioRoomStatsMutation = { reportTwilioRoomStats: boolean | null };
export type ReportTwilioRoomStatsMutationVariables = { id: string; token: string; stats: string };
export const ReportTwilioRoomStats = document<ReportTwilioRoomStatsMutation, ReportTwilioRoomStatsMutationVariables>(`
mutation ReportTwilioRoomStats($id: ID!, $token: ID!, $stats: String!) {
  reportTwilioRoomStats(id: $id, token: $token, stats: $stats)
}`, () => []);
export type GetGroupSessionsQuery = { groupSessions: { pageInfo: AllPageInfoFragment; edges: Array<{ node: { id: string; expert: SimpleOpenExpertFragment | null; tags: Array<{ id: string; label: string | null }> | null; title: string | null; description: string | null; recordingEnabled: boolean | null; date: string | null; startTime: string | null; intendedDuration: number | null; imageUrl: string | null; videoUrl: string | null; maxCustomers: number | null; openSpots: number | null; account: { id: string; features: { tovrikFedDisableStripe: boolean | null } | null } | null; conversation: { id: string } | null; seriesParts: Array<{ id: string; date: string | null; intendedDuration: number | null }> | null; pricing: { totalCost: number | null; noShowFee: number | null; discount: { discountedCost: number | null; description: string | null } | null } | null } }> } | null };
export type GetGroupSessionsQueryVariables = { first?: number | null; after?: string | null; startDate?: string | null; endDate?: string | null; tags?: Array<string> | null; account?: string | null; expert?: string | null; directory?: string | null; includeSeries?: boolean | null; coupon?: string | null };
export const GetGroupSessions = document<GetGroupSessionsQuery, GetGroupSessionsQueryVariables>(`
query GetGroupSessions($first: Int, $after: String, $startDate: Date, $endDate: Date, $tags: [String!], $account: ID, $expert: ID, $directory: ID, $includeSeries: Boolean, $coupon: ID) {
  groupSessions(
    first: $first
    after: $after
    startDate: $startDate
    endDate: $endDate
    tags: $tags
    account: $account
    expert: $expert
    directory: $directory
    includeSeries: $includeSeries
  ) {
    pageInfo {
      ...AllPageInfo
    }
    edges {
      node {
        ...FullGroupSession
        pricing(coupon: $coupon) {
          totalCost
          noShowFee
          discount {
            discountedCost
            description
          }
        }
      }
    }
  }
}`, () => [AllPageInfo, FullGroupSession]);
export type GetGroupSessionDetailsQuery = { groupSessionDetails: { id: string; expert: SimpleOpenExpertFragment | null; tags: Array<{ id: string; label: string | null }> | null; title: string | null; description: string | null; recordingEnabled: boolean | null; date: string | null; startTime: string | null; intendedDuration: number | null; imageUrl: string | null; videoUrl: string | null; maxCustomers: number | null; openSpots: number | null; account: { id: string; features: { tovrikFedDisableStripe: boolean | null } | null } | null; conversation: { id: string } | null; seriesParts: Array<{ id: string; date: string | null; intendedDuration: number | null }> | null; pricing: { totalCost: number | null; noShowFee: number | null; discount: { discountedCost: number | null; description: string | null } | null } | null } | null };
export type GetGroupSessionDetailsQueryVariables = { id: string; coupon?: string | null };
export const GetGroupSessionDetails = document<GetGroupSessionDetailsQuery, GetGroupSessionDetailsQueryVariables>(`
query GetGroupSessionDetails($id: ID!, $coupon: ID) {
  groupSessionDetails(id: $id) {
    ...FullGroupSession
    pricing(coupon: $coupon) {
      totalCost
      noShowFee
      discount {
        discountedCost
        description
      }
    }
  }
}`, () => [FullGroupSession]);
export type RegisterForGroupSessionMutation = { registerForGroupSession: { session: { id: string; expert: SimpleOpenExpertFragment | null; title: string | null; description: string | null; startTime: string | null; intendedDuration: number | null; pricing: { totalCost: number | null; noShowFee: number | null; discount: { discountedCost: number | null; description: string | null } | null } | null; maxCustomers: number | null; openSpots: number | null } | null; joinConversationUrl: string | null } | null };
export type RegisterForGroupSessionMutationVariables = { input: Types.GroupSessionRegisterInput };
export const RegisterForGroupSession = document<RegisterForGroupSessionMutation, RegisterForGroupSessionMutationVariables>(`
mutation RegisterForGroupSession($input: GroupSessionRegisterInput!) {
  registerForGroupSession(input: $input) {
    session {
      id
      expert {
        ...SimpleOpenExpert
      }
      title
      description
      startTime
      intendedDuration
      pricing {
        totalCost
        noShowFee
        discount {
          discountedCost
          description
        }
      }
      maxCustomers
      openSpots
    }
    joinConversationUrl
  }
}`, () => [SimpleOpenExpert]);
export type UpsertConversationReviewMutation = { upsertConversationReview: boolean | null };
export type UpsertConversationReviewMutationVariables = { input: Types.ConversationReviewInput };
export const UpsertConversationReview = document<UpsertConversationReviewMutation, UpsertConversationReviewMutationVariables>(`
mutation UpsertConversationReview($input: ConversationReviewInput!) {
  upsertConversationReview(input: $input)
}`, () => []);
export type GetMessagesByRoomQuery = { getMessagesByRoom: { edges: Array<{ node: FullMessageFragment }>; pageInfo: AllPageInfoFragment } | null };
export type GetMessagesByRoomQueryVariables = { token: string; room: string; first?: number | null; after?: string | null };
export const GetMessagesByRoom = document<GetMessagesByRoomQuery, GetMessagesByRoomQueryVariables>(`
query GetMessagesByRoom($token: ID!, $room: String!, $first: Int, $after: String) {
  getMessagesByRoom(token: $token, room: $room, first: $first, after: $after) {
    edges {
      node {
        ...FullMessage
      }
    }
    pageInfo {
      ...AllPageInfo
    }
  }
}`, () => [FullMessage, AllPageInfo]);
export type BroadcastMessageMutation = { broadcastMessage: { message: string | null } | null };
export type BroadcastMessageMutationVariables = { token: string; message: Types.BroadcastMessageInput };
export const BroadcastMessage = document<BroadcastMessageMutation, BroadcastMessageMutationVariables>(`
mutation BroadcastMessage($token: ID!, $message: BroadcastMessageInput!) {
  broadcastMessage(token: $token, message: $message) {
    message
  }
}`, () => []);
