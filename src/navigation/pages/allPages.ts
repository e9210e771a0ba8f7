import { developPages } from './develop';
import { directPages } from './direct';
import { distributorPages } from './distributor';
import { intelligentPages } from './intelligent';
import { loginPages } from './login';
import { maintenancePages } from './maintenance';
import { messagePages } from './message';
import { organisationPages } from './organisation';
import { ownerPages } from './owner';
import type { PageTable } from './PageTable';
import { parametersPages } from './parameters';
import { settingsPages } from './settings';
import { stationPages } from './station';
import { utilityPages } from './utility';
import { v1AccountPages } from './v1/account';
import { v1ChecksPages } from './v1/checks';
import { v1ControllerPages } from './v1/controller';
import { v1DevicesPages } from './v1/devices';
import { v1EntryPages } from './v1/entry';
import { v1FleetPages } from './v1/fleet';
import { v1MonitorPages } from './v1/monitor';
import { v1SettingsPages } from './v1/settings';
import { v1StationsPages } from './v1/stations';
import { v1WarningsPages } from './v1/warnings';
import { v1WizardPages } from './v1/wizard';

/** The page of each route but the first ones. */
export const allPages: PageTable = {
  ...distributorPages,
  ...ownerPages,
  ...loginPages,
  ...settingsPages,
  ...organisationPages,
  ...utilityPages,
  ...stationPages,
  ...messagePages,
  ...directPages,
  ...developPages,
  ...parametersPages,
  ...intelligentPages,
  ...maintenancePages,
  ...v1AccountPages,
  ...v1WizardPages,
  ...v1ControllerPages,
  ...v1WarningsPages,
  ...v1StationsPages,
  ...v1MonitorPages,
  ...v1EntryPages,
  ...v1SettingsPages,
  ...v1ChecksPages,
  ...v1DevicesPages,
  ...v1FleetPages,
};
