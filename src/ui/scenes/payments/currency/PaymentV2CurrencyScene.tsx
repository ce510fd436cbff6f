import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { currencySelectors } from '~/api/entities/currencySelectors';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

export type PaymentCurrencyPayload = {
  paymentTransferType: PaymentTransferType;
  selectedCurrencyCode: string;
  callback: (currencyCode: string) => void;
  /** All currencies of the bank, if nothing is said. */
  currencyCodes?: readonly { readonly currencyCode: string }[];
};

const PaymentV2Currency = ({ route }: SceneProps<PaymentCurrencyPayload>) => {
  const { selectedCurrencyCode, callback, currencyCodes } = route.params.payload ?? {};
  const allCurrencies = useSelector(currencySelectors.sortByCurrencyCode);
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.PAYMENT_CURRENCY);
  const answer = useSceneAnswer();
  const { fg, bg } = colorScheme.commonColors.payment;
  return (
    <HubSpokeContainer
      headerTitle={labels.sceneTitle}
      backgroundColor={bg.color}
      colorSwatchForeground={fg}
    >
      <ScrollView>
        {(currencyCodes ?? allCurrencies).map(({ currencyCode }) => (
          <ListRowCheckbox
            key={currencyCode}
            title={currencyCode}
            active={currencyCode === selectedCurrencyCode}
            color={fg.color}
            borderColor={fg.shade2}
            onPress={() => answer(() => callback?.(currencyCode))}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

export const PaymentV2CurrencyScene = sceneConnect(PaymentV2Currency, {
  sceneType: SceneType.PAYMENT_V2_CURRENCY,
});
