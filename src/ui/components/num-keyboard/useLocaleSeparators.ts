import { useIntl } from '~/content/formatting/useIntl';

/** How the customer's language writes numbers. */
export const useLocaleSeparators = () => useIntl().numberSeparators();
