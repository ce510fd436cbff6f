import type { DateTimeString } from './dates';
import type { SRD2MeetingType, SRD2VotingStatus } from './enums';

export interface SRD2Meeting {
  readonly type: SRD2MeetingType;
  readonly date?: DateTimeString;
  readonly votingStatus?: SRD2VotingStatus;
  readonly urlLink?: string;
}

/** One holding and its company's general meetings. */
export interface SRD2Security {
  readonly name: string;
  readonly isin: string;
  readonly securityCombinedKey: string;
  readonly isForeign: boolean;
  readonly meetings?: readonly SRD2Meeting[];
}

export interface SRD2Custody {
  readonly custodyAccountCombinedKey: string;
  readonly accountName: string;
  readonly custodyAccountNumber?: string;
  readonly companies?: readonly SRD2Security[];
  readonly meetings?: readonly SRD2Meeting[];
}
