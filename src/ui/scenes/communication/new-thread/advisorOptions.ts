import type { Advisor, AdvisorBranch } from '~/api/types/messages';
import { getAdvisorSelectOptionValue } from '../shared/getAdvisorSelectOptionValue';

/** By which the bank knows a receiver: a person or a branch. */
export type ReceiverKeys = {
  readonly agreementCombinedKey: string;
  readonly advisorKey?: string;
  readonly advisorBranchKey?: string;
};

export type AdvisorOption = {
  readonly value: string;
  readonly label: string;
  readonly keys: ReceiverKeys;
};

const getAdvisorName = ({ firstName, lastName, commonName }: Advisor) =>
  [firstName, lastName].filter(Boolean).join(' ') || commonName || '';

/** To whom a message can go. Nobody can choose a receiver without a name. */
export const getAdvisorOptionGroups = (
  advisors: readonly Advisor[],
  branches: readonly AdvisorBranch[],
): readonly AdvisorOption[] =>
  [
    ...advisors.map((advisor) => {
      const { advisorKey, agreementCombinedKey } = advisor;
      return {
        value: getAdvisorSelectOptionValue(advisorKey, agreementCombinedKey),
        label: getAdvisorName(advisor),
        keys: { advisorKey, agreementCombinedKey },
      };
    }),
    ...branches.map(({ advisorBranchKey, agreementCombinedKey, name = '' }) => ({
      value: getAdvisorSelectOptionValue(advisorBranchKey, agreementCombinedKey),
      label: name,
      keys: { advisorBranchKey, agreementCombinedKey },
    })),
  ].filter(({ label }) => label);

/** An agreement's own advisers, or its branches where it has none. */
export const filterAdvisorOptions = (
  options: readonly AdvisorOption[],
  senderAgreement: string | undefined,
) => {
  const ofSender = options.filter(({ keys }) => keys.agreementCombinedKey === senderAgreement);
  const advisors = ofSender.filter(({ keys }) => keys.advisorKey);
  return advisors.length > 0 ? advisors : ofSender;
};
