import { AccountOverview } from '../account-overview/AccountOverview';
import { FinancialOverviewHeader } from './FinancialOverviewHeader';

/** Norwegian banks keep mortgage loans among the accounts. */
export const FinanceOverviewNO = () => (
  <FinancialOverviewHeader>
    <AccountOverview />
  </FinancialOverviewHeader>
);
