/** A Norwegian account number begins with its bank's clearing number, which stays in it. */
export const cleanAccountNumberAndClearningNumberFromAccountNumberNO = (accountNumber: string) => {
  const accountNumberCleaned = accountNumber.trim();
  return { accountNumberCleaned, clearingNumberCleaned: accountNumberCleaned.slice(0, 4) };
};
