// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
export type ModulesInput = { category?: ModuleCategory | null; products?: Array<ModuleProduct> | null; tags?: Array<string> | null; includeTestModules?: boolean | null };
export type InstallProgramEnrollmentModuleInput = { moduleId: string; version?: string | null; enrollmentScheduledTime?: string | null };
export type InstallPublicAppTileModuleInput = { moduleId: string; version?: string | null };
export const EntityType = { EXPERT: 'EXPERT', MARKETPLACE_RESOURCE: 'MARKETPLACE_RESOURCE' } as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];
export const MarketplaceModuleScope = { PUBLIC: 'PUBLIC', ORGANIZATION: 'ORGANIZATION', LICENSED: 'LICENSED' } as const;
export type MarketplaceModuleScope = (typeof MarketplaceModuleScope)[keyof typeof MarketplaceModuleScope];
export const ModuleCategory = { REPORT_EXTRACTOR: 'REPORT_EXTRACTOR', PATIENT_VIEWER_LAYOUT: 'PATIENT_VIEWER_LAYOUT', INSIGHTS_LAYOUT: 'INSIGHTS_LAYOUT', SEARCH_LAYOUT: 'SEARCH_LAYOUT', WORKFLOW: 'WORKFLOW', NOTEBOOK: 'NOTEBOOK', APP_TILE: 'APP_TILE', SURVEY: 'SURVEY', CONSENT: 'CONSENT', WELLNESS_OFFERING: 'WELLNESS_OFFERING', PROCESS_ONTOLOGY: 'PROCESS_ONTOLOGY', DOMAIN_ONTOLOGY: 'DOMAIN_ONTOLOGY', PROGRAM_ENROLLMENT: 'PROGRAM_ENROLLMENT', PROGRAM_TEMPLATE: 'PROGRAM_TEMPLATE' } as const;
export type ModuleCategory = (typeof ModuleCategory)[keyof typeof ModuleCategory];
export const ModuleProduct = { ZRT: 'ZRT', PENDRIX: 'PENDRIX', GLYPH: 'GLYPH', DODERAZ_WELLNESS: 'DODERAZ_WELLNESS', OVRA_MOBILE_APPS: 'OVRA_MOBILE_APPS', DODERAZ_OUTCOMES: 'DODERAZ_OUTCOMES', TOVRIK: 'TOVRIK', SOLVANE_APP: 'SOLVANE_APP', TARVEL_APP: 'TARVEL_APP' } as const;
export type ModuleProduct = (typeof ModuleProduct)[keyof typeof ModuleProduct];
export const PaymentInterval = { FREE: 'FREE', ONCE: 'ONCE', MONTHLY: 'MONTHLY', YEARLY: 'YEARLY' } as const;
export type PaymentInterval = (typeof PaymentInterval)[keyof typeof PaymentInterval];
export const PostOrder = { NEWEST: 'NEWEST', OLDEST: 'OLDEST' } as const;
export type PostOrder = (typeof PostOrder)[keyof typeof PostOrder];
export const Priority = { STANDARD: 'STANDARD', ANNOUNCEMENT: 'ANNOUNCEMENT' } as const;
export type Priority = (typeof Priority)[keyof typeof Priority];
export const SubsidyType = { SERVICE: 'SERVICE', REDEMPTION: 'REDEMPTION', OVRA_LEAGUE_PARENT: 'OVRA_LEAGUE_PARENT', OVRA_LEAGUE_PARTNER: 'OVRA_LEAGUE_PARTNER' } as const;
export type SubsidyType = (typeof SubsidyType)[keyof typeof SubsidyType];
