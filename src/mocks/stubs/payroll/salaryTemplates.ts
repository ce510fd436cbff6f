/*
 * Makes salary templates with their payments and answers changes to them. Nothing is stored: the
 * replies are built from the request and fixed values, so a template created or updated does not
 * appear in a later list.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

export const SalaryType = {
  Transfer: 'Transfer',
  Pension: 'Pension',
  Salary14Days: 'Salary14Days',
  SalaryMonthly: 'SalaryMonthly',
} as const;

type SalaryTemplateReference = {
  readonly agreementCombinedKey: string;
  readonly templateName: string;
  readonly templateKey: string;
};

const getAgreementKey = () => accountStub().accountCombinedKey;

/**
 * Gives a list of five, not a single template. One generator runs through all of them, so that
 * their names and payments differ.
 */
export const salaryTemplateStub = () => {
  const fake = createFakerInstance();
  // The index makes the keys `template-0` to `template-4`, which are distinct and stay the same on
  // each call.
  return [0, 1, 2, 3, 4].map((index) => ({
    templateName: fake.companyName(),
    templateKey: `template-${index}`,
    agreementCombinedKey: getAgreementKey(),
    salaryType: SalaryType.Pension,
    payments: Array.from({ length: fake.whole(1, 100) }, () => ({
      receiverName: fake.fullName(),
      amount: fake.whole(-100_000, 5_000_000),
      creditAccount: { accountNumber: fake.digits(10), clearingNumber: fake.digits(4) },
      currencyCode: CurrencyCode.DKK,
    })),
  }));
};

export const listSalaryTemplatesResponseStub = salaryTemplateStub;

/**
 * Of the request only the key comes back. The name is fixed and the payments are empty, whatever
 * was sent.
 */
export const updateSalaryTemplate = ({ templateKey }: SalaryTemplateReference) => ({
  templateKey,
  agreementCombinedKey: getAgreementKey(),
  templateName: 'Test',
  payments: [],
});

/**
 * Takes a list of exactly one template. Its agreement and name are kept, and the key it was sent
 * with is replaced.
 */
export const createSalaryTemplateResponseStub = ([template]: readonly [
  SalaryTemplateReference,
]): SalaryTemplateReference => ({
  agreementCombinedKey: template.agreementCombinedKey,
  templateKey: getAgreementKey(),
  templateName: template.templateName,
});
