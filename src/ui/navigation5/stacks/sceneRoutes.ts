import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { devRoutes } from '~/dev/routes';
import { accountHoldersRoutes } from '~/ui/scenes/account-holders/routes';
import { accountsRoutes } from '~/ui/scenes/accounts/routes';
import { aggregatedAccountsRoutes } from '~/ui/scenes/aggregated-accounts/routes';
import { applePaySplashRoutes } from '~/ui/scenes/apple-pay-splash/routes';
import { authRoutes } from '~/ui/scenes/auth/routes';
import { bankIdRoutes } from '~/ui/scenes/bank-id/routes';
import { cardsRoutes } from '~/ui/scenes/cards/routes';
import { communicationRoutes } from '~/ui/scenes/communication/routes';
import { confirmUserInformationRoutes } from '~/ui/scenes/confirm-user-information/routes';
import { confirmationRoutes } from '~/ui/scenes/confirmation/routes';
import { documentsRoutes } from '~/ui/scenes/documents/routes';
import { dueDiligenceRoutes } from '~/ui/scenes/due-diligence/routes';
import { financialOverviewRoutes } from '~/ui/scenes/financial-overview/routes';
import { homeRoutes } from '~/ui/scenes/home/routes';
import { inputsRoutes } from '~/ui/scenes/inputs/routes';
import { insuranceRoutes } from '~/ui/scenes/insurance/routes';
import { investmentRoutes } from '~/ui/scenes/investment/routes';
import { loansRoutes } from '~/ui/scenes/loans/routes';
import { menuRoutes } from '~/ui/scenes/menu/routes';
import { nonCustomerRoutes } from '~/ui/scenes/non-customer/routes';
import { outboxRoutes } from '~/ui/scenes/outbox/routes';
import { paymentAgreementsRoutes } from '~/ui/scenes/payment-agreements/routes';
import { paymentsRoutes } from '~/ui/scenes/payments/routes';
import { pushSubscriptionsRoutes } from '~/ui/scenes/push-subscriptions/routes';
import { releaseNotesRoutes } from '~/ui/scenes/release-notes/routes';
import { settingsRoutes } from '~/ui/scenes/settings/routes';
import { signingRoutes } from '~/ui/scenes/signing/routes';
import { termsRoutes } from '~/ui/scenes/terms/routes';
import { tradingRoutes } from '~/ui/scenes/trading/routes';
import { transactionsRoutes } from '~/ui/scenes/transactions/routes';
import { webContentRoutes } from '~/ui/scenes/web-content/routes';

/** Every scene that the app's navigators can show, from the features that own them. */
export const sceneRoutes: SceneRoutes = {
  ...accountHoldersRoutes,
  ...accountsRoutes,
  ...aggregatedAccountsRoutes,
  ...authRoutes,
  ...releaseNotesRoutes,
  ...dueDiligenceRoutes,
  ...confirmUserInformationRoutes,
  ...confirmationRoutes,
  ...applePaySplashRoutes,
  ...bankIdRoutes,
  ...cardsRoutes,
  ...communicationRoutes,
  ...documentsRoutes,
  ...financialOverviewRoutes,
  ...homeRoutes,
  ...inputsRoutes,
  ...insuranceRoutes,
  ...investmentRoutes,
  ...loansRoutes,
  ...menuRoutes,
  ...nonCustomerRoutes,
  ...outboxRoutes,
  ...paymentAgreementsRoutes,
  ...paymentsRoutes,
  ...pushSubscriptionsRoutes,
  ...settingsRoutes,
  ...signingRoutes,
  ...termsRoutes,
  ...tradingRoutes,
  ...transactionsRoutes,
  ...webContentRoutes,
  ...devRoutes,
};
