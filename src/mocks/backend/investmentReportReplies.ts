import { getStandardTaxIncome } from '~/mocks/customer/standardTaxIncome';
import { createUnrealizedReturnReport } from '~/mocks/customer/unrealizedReturns';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

export const listStandardTaxIncome: MakeReply = () =>
  replyFromRequest((_, request) => {
    const key = 'LIST_STANDARD_TAX_INCOME';
    const account = readFromUrl(request, key, '[CUSTODY_ACCOUNT_COMBINED_KEY]');
    return getStandardTaxIncome(account, Number(readFromUrl(request, key, '[YEAR]')));
  });

const createParameter = (label: string, name: string) => ({
  category: '',
  label,
  name,
  type: 'DATE_TIME',
});

const onDate = [createParameter('Date', 'date')];

const reportTypes = [
  {
    reportType: 'SECURITY_RETURN_REPORT',
    title: 'Security return report',
    reportParameters: [createParameter('From', 'from'), createParameter('To', 'to')],
  },
  {
    reportType: 'UNREALISED_GAINS_LOSSES',
    title: 'Unrealized gains and losses',
    reportParameters: onDate,
  },
  { reportType: 'HOLDINGS_OVERVIEW', title: 'Holdings overview', reportParameters: onDate },
  { reportType: 'HOLDINGS_RESUME', title: 'Holdings resume', reportParameters: onDate },
];

export const listReportTypes: MakeReply = () =>
  replyFromRequest(({ agreements }: { readonly agreements: readonly string[] }) =>
    agreements.flatMap((agreementCombinedKey) =>
      reportTypes.map((reportType) => ({ agreementCombinedKey, ...reportType })),
    ),
  );

export const createReport: MakeReply = () =>
  replyFromRequest(() => [createUnrealizedReturnReport(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A)]);
