/*
 * Joins the route tables of the cloud's areas into one API and sets the envelope in which its
 * answers travel. The work of each request lies in the areas; makeApi gets their tables together
 * with the header names and the two envelopes. A new area is answered only once its table stands
 * in this list.
 */
import { accountRoutes } from './account';
import { alarmRoutes } from './alarm';
import { chargerRoutes } from './charger';
import { checkRoutes } from './checks';
import { deviceRoutes } from './device';
import { deviceHistoryRoutes } from './deviceHistory';
import { firmwareRoutes } from './firmware';
import { liveDetailRoutes } from './liveDetail';
import { maintenanceRoutes } from './maintenance';
import { makeApi } from './makeApi';
import { messageRoutes } from './message';
import { onboardingRoutes } from './onboarding';
import { organisationRoutes } from './organisation';
import { reportRoutes } from './report';
import { revenueRoutes } from './revenue';
import { stationRoutes } from './station';
import { stationFormRoutes } from './stationForm';
import { tariffRoutes } from './tariff';
import { userRoutes } from './user';

/** The cloud's API. */
export const answerCloud = makeApi({
  areas: [
    userRoutes,
    accountRoutes,
    stationRoutes,
    stationFormRoutes,
    organisationRoutes,
    deviceRoutes,
    chargerRoutes,
    alarmRoutes,
    deviceHistoryRoutes,
    liveDetailRoutes,
    onboardingRoutes,
    maintenanceRoutes,
    checkRoutes,
    messageRoutes,
    reportRoutes,
    tariffRoutes,
    revenueRoutes,
    firmwareRoutes,
  ],
  tokenHeader: 'token',
  allowedHeaders: 'offset, token, lang, Var, ODM, version, requestId, Content-Type',
  // Success and failure both carry the flag and a body, so the client can read either in the same
  // way. An error's message travels under the name description.
  success: (body) => ({ successful: true, body }),
  failure: ({ code, message }) => ({ successful: false, body: null, info: { code, description: message } }),
});
