/** Two days that are already written. Of either the bank may know nothing. */
export const formatPeriod = (from = '', to = '') => (from || to ? `${from} - ${to}`.trim() : '');
