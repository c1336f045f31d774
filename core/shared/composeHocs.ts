/*
 * Nests wrappers around a component by folding over the list from its end, so composeHocs(third,
 * second, first)(View) gives third(second(first(View))), with third outermost and handed the
 * caller's props first.
 */
import type { ComponentType } from 'react';

type Hoc<Inner, Outer> = (component: ComponentType<Inner>) => ComponentType<Outer>;

/** Composes higher-order components from right to left. */
export function composeHocs<A, B>(hoc: Hoc<A, B>): Hoc<A, B>;
export function composeHocs<A, B, C>(second: Hoc<B, C>, first: Hoc<A, B>): Hoc<A, C>;
export function composeHocs<A, B, C, D>(third: Hoc<C, D>, second: Hoc<B, C>, first: Hoc<A, B>): Hoc<A, D>;
export function composeHocs(...hocs: Hoc<object, object>[]): Hoc<object, object> {
  return (component) => hocs.reduceRight((wrapped, hoc) => hoc(wrapped), component);
}
