import { type AccountBalance, type AccountDetails, InterestRateType } from '~/api/types/accounts';
import type { DescriptionSubList } from '~/ui/components/description/DescriptionSubListItem';
import {
  type AmountFormats,
  type FormattedInterest,
  getInterests,
  getNotYetCapitalizedInterests,
  hasDisplayableInterestSteps,
  type InterestLabels,
} from './interestRows';

export type AccountDetailsLabels = InterestLabels &
  Readonly<
    Record<
      | 'accountTermsHeadline'
      | 'accountDetailsNotYetCapitalizedInterestHeadline'
      | 'interestInformationHeadline'
      | 'primaryOwnerText'
      | 'ownerText'
      | 'ibanAccountNumberText'
      | 'bicCodeText'
      | 'productTypeText'
      | 'balanceText'
      | 'balanceDisposableText'
      | 'creditLimitAmountText'
      | 'sumInterestAccountHeadline'
      | 'usedForSumInterestCalculationHeadline',
      string
    >
  >;

export type DescriptionTerm = { readonly term: string; readonly detail: string };

export type AccountDetailsSection = {
  readonly header: string;
  readonly descriptionList: readonly (DescriptionTerm | DescriptionSubList)[];
};

export const prepareAccountDetailsTerms = (
  details: AccountDetails,
  labels: AccountDetailsLabels,
  { formatCurrency }: AmountFormats,
): DescriptionTerm[] => {
  const { ownerList, accountBalance, creditLimitAmount, interestList } = details;
  const currencyCode = accountBalance?.currencyCode;
  const owners = [
    ...ownerList.filter(({ isPrimaryOwner }) => isPrimaryOwner),
    ...ownerList.filter(({ isPrimaryOwner }) => !isPrimaryOwner),
  ];
  const isSumInterestAccount = interestList?.some(
    ({ interestRateType }) => interestRateType === InterestRateType.DEPOSIT_AMOUNT_INTEREST,
  );
  const formatBalance = (amount: AccountBalance['balance']) =>
    amount ? formatCurrency(amount, currencyCode, { showCurrencyDisplay: true }) : '';
  return [
    ...owners.map(({ name, isPrimaryOwner }) => ({
      term: isPrimaryOwner ? labels.primaryOwnerText : labels.ownerText,
      detail: name,
    })),
    { term: labels.ibanAccountNumberText, detail: details.ibanAccountNumber },
    { term: labels.bicCodeText, detail: details.bicCode ?? '' },
    { term: labels.productTypeText, detail: details.productName ?? '' },
    { term: labels.balanceText, detail: formatBalance(accountBalance?.balance) },
    {
      term: labels.balanceDisposableText,
      detail: formatBalance(accountBalance?.balanceDisposable),
    },
    {
      term: labels.creditLimitAmountText,
      detail:
        creditLimitAmount || creditLimitAmount === 0
          ? formatCurrency(creditLimitAmount, currencyCode)
          : '',
    },
    ...(isSumInterestAccount ? [{ term: labels.sumInterestAccountHeadline, detail: '' }] : []),
    ...(details.usedForSumInterestCalculation
      ? [{ term: labels.usedForSumInterestCalculationHeadline, detail: '' }]
      : []),
  ];
};

const describeInterest = (interest: FormattedInterest): DescriptionTerm | DescriptionSubList => {
  const { label = '', formattedValue } = interest;
  return hasDisplayableInterestSteps(interest)
    ? {
        header: label,
        items: interest.formattedValue.map((step) => ({ term: step.label, detail: step.value })),
      }
    : { term: label, detail: String(formattedValue) };
};

/** Always all three, also those without rows. */
export const constructAccountDetailsGroup = (
  labels: AccountDetailsLabels,
  details: AccountDetails,
  formats: AmountFormats,
): readonly AccountDetailsSection[] => [
  {
    header: labels.accountTermsHeadline,
    descriptionList: prepareAccountDetailsTerms(details, labels, formats),
  },
  {
    header: labels.accountDetailsNotYetCapitalizedInterestHeadline,
    descriptionList: getNotYetCapitalizedInterests(details, labels, formats).map(describeInterest),
  },
  {
    header: labels.interestInformationHeadline,
    descriptionList: getInterests(details, labels, formats).map(describeInterest),
  },
];
