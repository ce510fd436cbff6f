import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import type { ActionSheetAction } from '~/ui/components/dialog/DialogOptions';

export const AccountContextMenuAction = {
  SEE_DETAILS: 'SeeDetails',
  CHOOSE_TRANSACTIONS: 'ChooseTransactions',
  EDIT_ACCOUNT_NAME: 'EditAccountName',
  SEE_LOAN_DETAILS: 'SeeLoanDetails',
  SEE_LOAN_PAYMENT_PLAN: 'SeeLoanPaymentPlan',
  AVOID_OVERDRAFT: 'AvoidOverdraft',
  CALCULATE_LOAN_PLAN: 'CalculateLoanPlan',
} as const;
export type AccountContextMenuAction =
  (typeof AccountContextMenuAction)[keyof typeof AccountContextMenuAction];

export type AccountMenuLabels = Readonly<
  Record<
    | 'contextMenuItemSeeDetails'
    | 'contextMenuItemEditAccountName'
    | 'contextMenuItemChooseTransactions'
    | 'contextMenuItemSeeLoanDetails'
    | 'contextMenuItemSeeLoanPaymentPlan'
    | 'contextMenuItemCalculateLoanPlan',
    string
  >
>;

type Options = {
  labels: AccountMenuLabels;
  avoidOverdraftLabel: string;
  avoidOverdraftAvailable: boolean;
  isLoanAccount: boolean;
  isLoanCalculatorAvailable: boolean;
};

const { seeDetails, changeAccountName } = obtainFunctionalTestElements(SceneType.ACCOUNT);

/** What the menu of an account offers. */
export const getAccountMenuActions = ({
  labels,
  avoidOverdraftLabel,
  avoidOverdraftAvailable,
  isLoanAccount,
  isLoanCalculatorAvailable,
}: Options): ActionSheetAction[] => [
  {
    id: AccountContextMenuAction.SEE_DETAILS,
    title: labels.contextMenuItemSeeDetails,
    icon: 'documentSearch',
    testID: seeDetails,
  },
  {
    id: AccountContextMenuAction.EDIT_ACCOUNT_NAME,
    title: labels.contextMenuItemEditAccountName,
    icon: 'pen',
    testID: changeAccountName,
  },
  {
    id: AccountContextMenuAction.CHOOSE_TRANSACTIONS,
    title: labels.contextMenuItemChooseTransactions,
    icon: 'checkmark',
  },
  ...(avoidOverdraftAvailable
    ? [
        {
          id: AccountContextMenuAction.AVOID_OVERDRAFT,
          title: avoidOverdraftLabel,
          icon: 'coinsCircleArrow',
        } as const,
      ]
    : []),
  ...(isLoanAccount
    ? [
        {
          id: AccountContextMenuAction.SEE_LOAN_DETAILS,
          title: labels.contextMenuItemSeeLoanDetails,
          icon: 'documentSearch',
        } as const,
        {
          id: AccountContextMenuAction.SEE_LOAN_PAYMENT_PLAN,
          title: labels.contextMenuItemSeeLoanPaymentPlan,
          icon: 'payMore',
        } as const,
      ]
    : []),
  ...(isLoanAccount && isLoanCalculatorAvailable
    ? [
        {
          id: AccountContextMenuAction.CALCULATE_LOAN_PLAN,
          title: labels.contextMenuItemCalculateLoanPlan,
          icon: 'calculator',
        } as const,
      ]
    : []),
];
