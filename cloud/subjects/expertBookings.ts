import type { Resolvers } from '../graphql';
import type { ExpertContext } from './expertOffers';

export const bookings: Resolvers<ExpertContext> = {};
