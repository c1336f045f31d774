/*
 * Works out what experts offer at this moment: free times, a session's next start and reduced
 * prices. Listing and booking share these functions, so what is shown and what is accepted follow
 * the same rules.
 */
import type { Cloud } from '../cloud';
import type { Coupon, Expert, GroupSession } from '../rows';

/** The service knows no users: the account in the header determines what it returns. */
export type ExpertContext = { cloud: Cloud; accountId: string };

/** The free times for scheduled calls, in ascending order. */
export function freeSlots({ store }: Cloud, { id, calendar }: Expert) {
  const { days, everyDays = 1, from, to, minutes } = calendar;
  const taken = new Set(store.expertBookings.where({ expertId: id }).map(({ startTime }) => startTime));
  const now = new Date();
  const slots = [];
  for (let ahead = 0; ahead < days; ahead += everyDays) {
    // Only whole calls fit: from 9 to 11 with 45 minutes gives 9:00 and 9:45. `Date` carries
    // minutes above 59 over into hours.
    for (let passed = 0; passed + minutes <= (to - from) * 60; passed += minutes) {
      const start = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead, from, passed);
      if (start > now) slots.push({ startTime: start.toISOString(), duration: minutes });
    }
  }
  return slots.filter(({ startTime }) => !taken.has(startTime));
}

export function startOf({ startTime, repeatsEvery }: GroupSession): Date {
  const first = Date.parse(startTime);
  const past = Date.now() - first;
  // Weekly and first held 10 days ago: two weeks after the first, so in 4 days.
  return new Date(repeatsEvery && past > 0 ? first + Math.ceil(past / repeatsEvery) * repeatsEvery : first);
}

export const activeCoupon = ({ store }: Cloud, id: string | null | undefined) => {
  const coupon = store.coupons.get(id);
  return coupon?.isUsed ? undefined : coupon;
};

export const reduced = (cents: number, { percentOff }: Coupon) => Math.round((cents * (100 - percentOff)) / 100);
