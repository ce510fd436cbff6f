import { useDefaultCurrency } from '~/api/queries/currencies/useCurrency';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { ConverterAndOrderTabs } from './ConverterAndOrderTabs';
import { CurrencyConverterSceneContainer } from './CurrencyConverterSceneContainer';
import { CurrencyConverterView } from './CurrencyConverterView';
import { CurrencyOrderCard } from './CurrencyOrderCard';
import { useCurrencyConverterHistory } from './useCurrencyConverterHistory';
import { useCurrencyLabelMap } from './useLookupCurrencyLabelMapEntry';

type Labels = Record<
  'converterTabTitle' | 'orderTabTitle' | 'orderCurrencyCardTitle' | 'orderCurrencyCardMessage',
  string
> & { orderCurrencyCTA?: { label?: string; url?: string } };

const testIds = obtainFunctionalTestElements(SceneType.CURRENCY_CONVERTER);

const useInitialCurrency = () => {
  const { latestFromCurrency } = useCurrencyConverterHistory().currencyConverterHistory;
  const currencyMap = useCurrencyLabelMap();
  // The bank may have stopped offering what this device remembers.
  return latestFromCurrency && currencyMap[latestFromCurrency]
    ? latestFromCurrency
    : CurrencyCode.EUR;
};

const CurrencyConverter = () => {
  const { labels } = useLabelProvider<Labels>();
  const { data: nationalCurrency, isLoading, error } = useDefaultCurrency();
  const initialCurrency = useInitialCurrency();
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);
  const { label, url } = labels.orderCurrencyCTA ?? {};

  const renderConverter = (isSelected: boolean) =>
    nationalCurrency && (
      <CurrencyConverterView
        lockedCurrency={nationalCurrency.currencyCode}
        defaultToCurrency={initialCurrency}
        defaultAmount="100"
        selected={isSelected}
        lockCurrencyAsFromCurrency={initialCurrency === nationalCurrency.currencyCode}
        currencyInputTestID={testIds.currencyInput}
        convertButtonTestID={testIds.convertButton}
        currencySelectorTestID={testIds.currencySelector}
      />
    );
  return (
    <CurrencyConverterSceneContainer isLoading={isLoading}>
      {label && url ? (
        <ConverterAndOrderTabs
          titles={[labels.converterTabTitle, labels.orderTabTitle]}
          renderConverter={renderConverter}
          orderCard={
            <CurrencyOrderCard
              buttonLabel={label}
              messageLabel={labels.orderCurrencyCardMessage}
              cardTitle={labels.orderCurrencyCardTitle}
              url={url}
            />
          }
        />
      ) : (
        renderConverter(true)
      )}
    </CurrencyConverterSceneContainer>
  );
};

export const CurrencyConverterScene = sceneConnect(CurrencyConverter, {
  sceneType: SceneType.CURRENCY_CONVERTER,
});
