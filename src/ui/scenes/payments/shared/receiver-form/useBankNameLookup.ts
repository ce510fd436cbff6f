import { useRef, useState } from 'react';
import { isRefusal } from '~/api/errors/isRefusal';
import { useApi } from '~/api/provider/useApi';
import { fetchBankInformation, UnknownBankError } from '~/api/queries/payments/useBankInformation';

/** Finds the bank while its clearing number is being typed. */
export const useBankNameLookup = () => {
  const api = useApi();
  const [bankName, setBankName] = useState('');
  const [isUnknown, setIsUnknown] = useState(false);
  const latestNumber = useRef('');

  const lookUp = async (clearingNumber: string) => {
    latestNumber.current = clearingNumber;
    const isLatest = () => latestNumber.current === clearingNumber;
    try {
      const bank = await fetchBankInformation({ clearingNumber }, api);
      if (isLatest()) {
        setBankName(bank.bankName);
        setIsUnknown(false);
      }
    } catch (error) {
      if (!isLatest()) {
        return;
      }
      // A bank that can't be named can still be paid. Unless the bank says so, the number may well exist.
      const isWrong = isRefusal(error) || error instanceof UnknownBankError;
      setIsUnknown(isWrong);
      if (!isWrong) {
        setBankName('');
      }
    }
  };

  const forget = () => {
    latestNumber.current = '';
    setIsUnknown(false);
  };
  return { bankName, isUnknown, lookUp, forget };
};
