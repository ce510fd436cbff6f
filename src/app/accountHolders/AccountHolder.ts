import type { AccountHolderType } from '~/api/types/enums';

/** A person or company for whom the customer acts. */
export type AccountHolder = { id: string; name: string; type: AccountHolderType };
