import { useRef, useState } from 'react';
import { useValidateAccountNumber } from '~/api/queries/accounts/useValidateAccountNumber';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';

type Checked = { accountNumber: string; result?: ValidateAccountNumberResult };

/**
 * Has the bank check account numbers. An answer counts for the number it was given for, and for no
 * other: a payment to a number that nobody checked could be lost.
 */
export const useAccountNumberCheck = (
  knownNumber?: string,
  knownResult?: ValidateAccountNumberResult,
) => {
  const { mutateAsync: validate } = useValidateAccountNumber();
  const dispatchError = useDispatchError();
  const [checked, setChecked] = useState<Checked>({
    accountNumber: knownNumber ?? '',
    result: knownResult,
  });
  const [runningNumber, setRunningNumber] = useState<string>();
  const latestCheck = useRef(0);

  const check = async (accountNumber: string) => {
    latestCheck.current += 1;
    const thisCheck = latestCheck.current;
    const isLatest = () => latestCheck.current === thisCheck;
    setRunningNumber(accountNumber);
    try {
      const result = await validate({ accountNumber });
      if (isLatest()) {
        setChecked({ accountNumber, result });
      }
    } catch (error) {
      if (isLatest()) {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
      }
    }
    if (isLatest()) {
      setRunningNumber(undefined);
    }
  };

  return {
    check,
    isChecking: runningNumber !== undefined,
    getResult: (accountNumber: string | undefined) => {
      if (accountNumber && accountNumber === checked.accountNumber) {
        return checked.result;
      }
      return accountNumber && accountNumber === knownNumber ? knownResult : undefined;
    },
  };
};
