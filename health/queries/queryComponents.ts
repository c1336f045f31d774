/*
 * Creates a component for each query once, when the module loads. Creating them during rendering
 * would give React a new component type every time, and it would mount them again.
 */
import { CurrentFastQuery, EducationContentQuery, GetPatientIdQuery, UserFastsQuery } from '@/graphql/sharedQueries';
import { FastingPillarFastsQueryDocument } from '../fasts/fasts.generated';
import { createQueryComponent } from './createQueryComponent';

export const QueryCurrentFast = createQueryComponent(CurrentFastQuery, {});
export const QueryUserFasts = createQueryComponent(UserFastsQuery, {});
export const QueryEducationContent = createQueryComponent(EducationContentQuery, {});
export const QueryGetPatientId = createQueryComponent(GetPatientIdQuery, {});
export const QueryFastingPillarData = createQueryComponent(FastingPillarFastsQueryDocument, {});
