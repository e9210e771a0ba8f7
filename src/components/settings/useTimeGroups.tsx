import type { ReactNode } from 'react';
import type { Fetched } from '@/core/fetch/useFetched';
import type { GroupField, TimeGroup } from '@/device/settings/timeGroups';

/** Groups as read, with the switches as they are set on the page. */
export interface TimeGroups<Other extends GroupField> extends Fetched<readonly TimeGroup<Other>[]> {
  /** Refuses groups that collide, with a toast. */
  toggle(group: TimeGroup<Other>): void;
  isChanged: boolean;
  confirm(): Promise<void>;
  sheet: ReactNode;
}
