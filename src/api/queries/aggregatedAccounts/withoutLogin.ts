import type { TinkCredential } from '~/api/types/tink';

/** The aggregator repeats what the customer typed to log in at the other bank: nobody keeps that. */
export const withoutLogin = ({ fields: _, ...credential }: TinkCredential): TinkCredential =>
  credential;
