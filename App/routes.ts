/*
 * Merges the route tables of the features into one object keyed by screen name. The spreads run
 * from top to bottom, so if two features used the same name, the later row would replace the
 * earlier one without a type error. The count in routes.test.ts would then come out too low.
 */
import {contractsRoutes} from './features/contracts/routes';
import {documentsRoutes} from './features/documents/routes';
import {enrolmentRoutes} from './features/enrolment/routes';
import {examsRoutes} from './features/exams/routes';
import {financeRoutes} from './features/finance/routes';
import {freshmanRoutes} from './features/freshman/routes';
import {homeRoutes} from './features/home/routes';
import {internshipRoutes} from './features/internship/routes';
import {loginRoutes} from './features/login/routes';
import {messagingRoutes} from './features/messaging/routes';
import {programmesRoutes} from './features/programmes/routes';
import {recordsRoutes} from './features/records/routes';
import {recruitmentRoutes} from './features/recruitment/routes';
import {schedulingRoutes} from './features/scheduling/routes';
import {settingsRoutes} from './features/settings/routes';
import {subjectsRoutes} from './features/subjects/routes';
import {supportRoutes} from './features/support/routes';
import type {RouteTable} from './navigation/RouteRow';

/**
 * A feature's screens belong to the table only once its routes are spread here, and a new screen
 * also changes the expected count.
 */
export const routes: RouteTable = {
  ...contractsRoutes,
  ...documentsRoutes,
  ...enrolmentRoutes,
  ...examsRoutes,
  ...financeRoutes,
  ...freshmanRoutes,
  ...homeRoutes,
  ...internshipRoutes,
  ...loginRoutes,
  ...messagingRoutes,
  ...programmesRoutes,
  ...recordsRoutes,
  ...recruitmentRoutes,
  ...schedulingRoutes,
  ...settingsRoutes,
  ...subjectsRoutes,
  ...supportRoutes,
};
