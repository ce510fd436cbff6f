import type { MockRoute } from './MockRoute';
import { accountsAbroadRoutes } from './routes/accountsAbroadRoutes';
import { accountsRoutes } from './routes/accountsRoutes';
import { activityRoutes } from './routes/activityRoutes';
import { agreementsRoutes } from './routes/agreementsRoutes';
import { cardsRoutes } from './routes/cardsRoutes';
import { customerRoutes } from './routes/customerRoutes';
import { documentsRoutes } from './routes/documentsRoutes';
import { engagementRoutes } from './routes/engagementRoutes';
import { identityRoutes } from './routes/identityRoutes';
import { insurancesRoutes } from './routes/insurancesRoutes';
import { investmentsRoutes } from './routes/investmentsRoutes';
import { invoicesRoutes } from './routes/invoicesRoutes';
import { loansRoutes } from './routes/loansRoutes';
import { messagesRoutes } from './routes/messagesRoutes';
import { otherBanksRoutes } from './routes/otherBanksRoutes';
import { outboxRoutes } from './routes/outboxRoutes';
import { paymentFilesRoutes } from './routes/paymentFilesRoutes';
import { paymentsRoutes } from './routes/paymentsRoutes';
import { receiversRoutes } from './routes/receiversRoutes';
import { signingRoutes } from './routes/signingRoutes';
import { subscriptionsRoutes } from './routes/subscriptionsRoutes';

/** The first route that fits a request answers it: one address of agreements also fits a subscription. */
export const mockRoutes: readonly MockRoute[] = [
  ...accountsRoutes,
  ...accountsAbroadRoutes,
  ...activityRoutes,
  ...agreementsRoutes,
  ...cardsRoutes,
  ...customerRoutes,
  ...documentsRoutes,
  ...engagementRoutes,
  ...identityRoutes,
  ...insurancesRoutes,
  ...investmentsRoutes,
  ...invoicesRoutes,
  ...loansRoutes,
  ...messagesRoutes,
  ...otherBanksRoutes,
  ...outboxRoutes,
  ...paymentFilesRoutes,
  ...paymentsRoutes,
  ...receiversRoutes,
  ...signingRoutes,
  ...subscriptionsRoutes,
];
