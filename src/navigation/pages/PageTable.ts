import type { ComponentType } from 'react';
import type { RouteName } from '@/core/navigation/RouteParams';

// biome-ignore lint/suspicious/noExplicitAny: a page names its own props
export type Page = ComponentType<any>;

/** The page of each route, read when it is first opened. */
export type PageTable = Partial<Record<RouteName, () => Page>>;
