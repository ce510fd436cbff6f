/*
 * Makes up the advisors and branches of the bank and ties each to an agreement. Names come from
 * the current country's bank texts at each call, while the keys are the same in all countries, so
 * a conversation can hold a key and have the name looked up when a message is written.
 */
import type { Advisor, AdvisorBranch } from '~/api/types/messages';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import { getBankTexts } from './bankTexts';

export const DemoAdvisor = {
  OWN: 'advisor-own',
  PARTNER: 'advisor-partner',
  COMPANY: 'advisor-company',
} as const;
export type DemoAdvisor = (typeof DemoAdvisor)[keyof typeof DemoAdvisor];

export const DEMO_BRANCH = 'branch';

/** Who helps the customer, and those for whom they act. The second company has only its branch. */
export const getAdvisors = (): readonly Advisor[] => {
  const { advisor, secondAdvisor, companyAdvisor } = getBankTexts();
  const people = [
    [DemoAdvisor.OWN, MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, advisor, 'advisor-1.png'],
    [DemoAdvisor.PARTNER, MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B, secondAdvisor, 'advisor-2.png'],
    [DemoAdvisor.COMPANY, MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A, companyAdvisor, 'advisor-3.png'],
  ] as const;
  // The position gives the last digit of the phone number, so reordering the people changes their
  // numbers.
  return people.map(([advisorKey, agreementCombinedKey, [firstName, lastName], photo], index) => ({
    advisorKey,
    agreementCombinedKey,
    firstName,
    lastName,
    commonName: `${firstName} ${lastName}`,
    email: `${advisorKey}@example.com`,
    phone: `2012340${index + 1}`,
    photoUrl: getDemoFileAddress(photo),
  }));
};

/**
 * Both rows have the same branch key; only the agreement tells them apart.
 */
export const getBranches = (): readonly AdvisorBranch[] =>
  [MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B].map(
    (agreementCombinedKey) => ({
      advisorBranchKey: DEMO_BRANCH,
      agreementCombinedKey,
      name: getBankTexts().branch,
    }),
  );

/**
 * A missing or unknown key gives the branch's name, which is what conversations without an advisor
 * rely on.
 */
export const getAdvisorName = (advisorKey: string | undefined) =>
  getAdvisors().find((advisor) => advisor.advisorKey === advisorKey)?.commonName ??
  getBankTexts().branch;
