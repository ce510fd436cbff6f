import { useState } from 'react';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { haptics } from '~/platform/haptics/haptics';
import type { SelectCurrencyPayload } from './select-currency/SelectCurrencyPayload';
import { useConverter } from './useConverter';
import { useCurrencyConverterHistory } from './useCurrencyConverterHistory';

export const LockedCurrencyMode = {
  /** The national currency is converted into the chosen one. */
  FIXED: 'Fixed',
  UNFIXED: 'Unfixed',
} as const;
export type LockedCurrencyMode = (typeof LockedCurrencyMode)[keyof typeof LockedCurrencyMode];

export type ConversionOptions = {
  /** The national currency, which is always on one side. */
  lockedCurrency: string;
  defaultToCurrency: string;
  /** Converted while the field is empty. */
  defaultAmount: string;
  lockCurrencyAsFromCurrency: boolean;
};

/** What the customer converts, and into what. */
export const useConversion = ({
  lockedCurrency,
  defaultToCurrency,
  defaultAmount,
  lockCurrencyAsFromCurrency,
}: ConversionOptions) => {
  const { navigateRequest } = useAppNavigation();
  const { save, forgetLatest, currencyConverterHistory } = useCurrencyConverterHistory();
  const [chosenCurrency, setChosenCurrency] = useState(defaultToCurrency);
  const [amountText, setAmountText] = useState('');
  const [mode, setMode] = useState<LockedCurrencyMode>(
    lockCurrencyAsFromCurrency ? LockedCurrencyMode.FIXED : LockedCurrencyMode.UNFIXED,
  );
  const isFixed = mode === LockedCurrencyMode.FIXED;
  const [from, to] = isFixed ? [lockedCurrency, chosenCurrency] : [chosenCurrency, lockedCurrency];
  const { convertInput, isLoading, error } = useConverter(from, to);
  useErrorHandler(error, {
    ...NAVIGATE_BACK_ERROR_CONFIG,
    // The converter closes, and would do so at each visit that began with a currency without a rate.
    onError: forgetLatest,
  });

  const converted = isLoading ? 0 : convertInput(from, to, amountText || defaultAmount);

  const swap = () => {
    setMode(isFixed ? LockedCurrencyMode.UNFIXED : LockedCurrencyMode.FIXED);
    save(to);
    haptics.trigger('impactLight');
  };

  const chooseCurrency = () => {
    const payload: SelectCurrencyPayload = {
      selectedCurrency: chosenCurrency,
      latestCurrencies: currencyConverterHistory.latestCurrencyList,
      onSelectCurrency: (currencyCode) => {
        setChosenCurrency(currencyCode);
        save(currencyCode);
      },
    };
    navigateRequest(MutedSceneProcedures.selectCurrencyScene(payload));
  };

  return {
    from,
    to,
    isFixed,
    isLoading,
    amountText,
    setAmountText,
    /** With a decimal point in every language. */
    result: converted ? `${converted} ${to}` : undefined,
    swap,
    chooseCurrency,
  };
};
