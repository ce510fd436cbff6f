const LONGEST_PART = 7;

/** A Norwegian account number begins with the clearing number of its bank; some answers tell both apart. */
export const getWholeAccountNumberNO = (accountNumber: string, clearingNumber = '') =>
  accountNumber.length <= LONGEST_PART ? `${clearingNumber}${accountNumber}` : accountNumber;
