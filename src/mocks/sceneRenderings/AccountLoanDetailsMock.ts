/*
 * Holds the texts for a loan's details, including two lookups that turn loan enum values into
 * display labels. Each lookup is built by passing enum and label pairs to labelMapping when the
 * module loads. The finished object is then shared by the FO, NO and SE exports.
 */
import { LoanFrequency, LoanType } from '~/api/types/enums';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Keying the pairs by enum member keeps the labels tied to the API types:
 * LoanFrequency.EVERY_6_MONTHS is paired with 'Halvårligt', for instance. Both mappings include an
 * UNKNOWN member with its own text. A member added to either enum gets no label until a pair is
 * added here.
 */
export const AccountLoanDetailsMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_LOAN_DETAILS,
  type: SceneType.ACCOUNT_LOAN_DETAILS,
  contextModel: {
    sceneTitle: 'Lånedetaljer',
    detailsSectionTitle: 'Lånedetaljer',
    expirationDate: 'Udløbsdato',
    frequency: labelMapping(
      [LoanFrequency.EVERYDAY, 'Dagligt'],
      [LoanFrequency.END_OF_THE_MONTH, 'Sidste dag i måneden'],
      [LoanFrequency.EVERY_14TH_DAY, 'Hver 14. dag'],
      [LoanFrequency.EVERY_2_MONTHS, 'Hver 2. måned'],
      [LoanFrequency.EVERY_3_MONTHS, 'Hver 3. måned'],
      [LoanFrequency.EVERY_4_MONTHS, 'Hver 4. måned'],
      [LoanFrequency.EVERY_6_MONTHS, 'Halvårligt'],
      [LoanFrequency.EVERY_MONTH, 'Månedligt'],
      [LoanFrequency.EVERY_WEEK, 'Ugentlig'],
      [LoanFrequency.EVERY_YEAR, 'Årligt'],
      [LoanFrequency.START_OF_THE_MONTH, 'Første dag i måneden'],
      [LoanFrequency.UNKNOWN, 'Ukendt frekvens'],
    ),
    frequencyHeader: 'Betalingsfrekvens',
    instalment: 'Næste ydelse',
    loanTypeHeader: 'Lånetype',
    loanType: labelMapping(
      [LoanType.FIXED_LOAN, 'Fixed loan'],
      [LoanType.MIXED_LOAN, 'Mixed loan'],
      [LoanType.SERIAL_LOAN, 'Serial loan'],
      [LoanType.UNKNOWN, 'Ukendt lånetype'],
      [LoanType.VARIABLE_LOAN, 'Variabel loan'],
    ),
    remainingDebt: 'Restlån',
    accountAndClearingNumberLabel: 'Reg.- og kontonr.',
  },
  ...unusedSections,
};
export const AccountLoanDetailsMockFO = AccountLoanDetailsMockDK;
export const AccountLoanDetailsMockNO = AccountLoanDetailsMockDK;
export const AccountLoanDetailsMockSE = AccountLoanDetailsMockDK;
