import type { TarnAccountHolder } from '~/api/types/accountHolders';
import type { CustodyAccount } from '~/api/types/custody';
import type { SRD2Custody, SRD2Meeting, SRD2Security } from '~/api/types/generalMeetings';

/** A meeting with the company that holds it. */
export type CompanyMeeting = SRD2Meeting & Omit<SRD2Security, 'meetings'>;
export type CustodyWithMeetings = Omit<SRD2Custody, 'meetings'> & {
  readonly meetings: readonly CompanyMeeting[];
};

export const getMeetingsForSRD2Custody = (
  companies: readonly SRD2Security[] = [],
): CompanyMeeting[] =>
  companies.flatMap(({ meetings, ...company }) =>
    (meetings ?? []).map((meeting) => ({ ...meeting, ...company })),
  );

/** Undated ones last. */
const compareDates = ({ date: first }: SRD2Meeting, { date: second }: SRD2Meeting) => {
  if (first && second) {
    return Date.parse(first) - Date.parse(second);
  }
  return Number(!first) - Number(!second);
};

/** Custody accounts with what their companies have planned; those without anything are left out. */
export const getSRD2CustodiesWithMeetings = (
  custodies: readonly SRD2Custody[],
): CustodyWithMeetings[] =>
  custodies
    .map((custody) => ({
      ...custody,
      meetings: getMeetingsForSRD2Custody(custody.companies).sort(compareDates),
    }))
    .filter(({ meetings }) => meetings.length > 0);

export type MeetingGroup = {
  readonly accountHolderName?: string;
  readonly custodiesWithMeetings: readonly CustodyWithMeetings[];
};

export const getSRD2CustodiesWithMeetingsGroupedByAccountHolder = (
  accountHolders: readonly TarnAccountHolder[],
  custodyAccounts: readonly CustodyAccount[],
  custodiesWithMeetings: readonly CustodyWithMeetings[],
): MeetingGroup[] => {
  const getHolderName = ({ custodyAccountCombinedKey }: CustodyWithMeetings) => {
    const account = custodyAccounts.find(
      (custody) => custody.custodyAccountCombinedKey === custodyAccountCombinedKey,
    );
    return accountHolders.find(
      ({ selfServiceAgreement }) => selfServiceAgreement === account?.agreementCombinedKey,
    )?.name;
  };
  const groups = new Map<string | undefined, CustodyWithMeetings[]>();
  for (const custody of custodiesWithMeetings) {
    const name = getHolderName(custody);
    groups.set(name, [...(groups.get(name) ?? []), custody]);
  }
  return [...groups].map(([accountHolderName, custodies]) => ({
    accountHolderName,
    custodiesWithMeetings: custodies,
  }));
};
