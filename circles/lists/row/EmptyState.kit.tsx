/*
 * Shows the empty state once per mode, under the mode's name.
 */
import { EmptyState, EmptyStateMode } from './EmptyState';

export default Object.fromEntries(
  Object.entries(EmptyStateMode).map(([name, mode]) => [name, <EmptyState key={name} mode={mode} />]),
);
