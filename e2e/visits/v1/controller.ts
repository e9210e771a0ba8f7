import type { v1ControllerPages } from '../../../src/navigation/pages/v1/controller';
import type { VisitsOf } from '../VisitsOf';

export const v1ControllerVisits: VisitsOf<typeof v1ControllerPages> = {};
