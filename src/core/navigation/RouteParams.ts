import type { DirectParams } from './params/direct';
import type { DistributorParams } from './params/distributor';
import type { IntelligentParams } from './params/intelligent';
import type { LoginParams } from './params/login';
import type { MaintenanceParams } from './params/maintenance';
import type { MessageParams } from './params/message';
import type { OrganisationParams } from './params/organisation';
import type { OwnerParams } from './params/owner';
import type { ParametersParams } from './params/parameters';
import type { SettingsParams } from './params/settings';
import type { StationParams } from './params/station';
import type { UtilityParams } from './params/utility';
import type { V1AccountParams } from './params/v1/account';
import type { V1ControllerParams } from './params/v1/controller';
import type { V1MonitorParams } from './params/v1/monitor';
import type { V1StationsParams } from './params/v1/stations';
import type { V1WarningsParams } from './params/v1/warnings';
import type { V1WizardParams } from './params/v1/wizard';

/** Every route of both interfaces with the params that its page takes. */
export interface RouteParams
  extends DistributorParams,
    OwnerParams,
    LoginParams,
    SettingsParams,
    OrganisationParams,
    UtilityParams,
    StationParams,
    MessageParams,
    DirectParams,
    ParametersParams,
    IntelligentParams,
    MaintenanceParams,
    V1AccountParams,
    V1WizardParams,
    V1ControllerParams,
    V1WarningsParams,
    V1StationsParams,
    V1MonitorParams {}

export type RouteName = keyof RouteParams;
