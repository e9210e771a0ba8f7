import type { emails } from '../../simulator/plant/emails';
import type { RouteName, RouteParams } from '../../src/core/navigation/RouteParams';

/** An account, or somebody without one, who may stand at an inverter. */
export type Visitor = keyof typeof emails | 'nobody' | 'atInverter';

export interface ChosenDevice {
  sn: string;
  name: string;
}

type Visit<Name extends RouteName> = {
  /** Who is logged in; an owner when not told. */
  as?: Visitor;
  /** Which one was chosen in the list of devices, if the usual one won't do. */
  device?: ChosenDevice;
} & (undefined extends RouteParams[Name] ? { params?: RouteParams[Name] } : { params: RouteParams[Name] });

/** How a test opens each page of a table. */
export type VisitsOf<Pages> = { readonly [Name in keyof Pages & RouteName]: Visit<Name> };
