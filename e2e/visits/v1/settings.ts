import type { v1SettingsPages } from '../../../src/navigation/pages/v1/settings';
import type { VisitsOf } from '../VisitsOf';

export const v1SettingsVisits: VisitsOf<typeof v1SettingsPages> = {};
