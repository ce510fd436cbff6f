import { useEffect, useLayoutEffect, useState } from 'react';
import { defaultListBankDaysPayload, useBankDays } from '~/api/queries/payments/useBankDays';
import { defaultForeignTransferDaysPayload } from '~/api/queries/payments/useForeignTransferDays';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { useFetchAndMapForeignTransferDays } from '~/ui/scenes/payments/internal/useFetchAndMapForeignTransferDays';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentContainer } from './PaymentContainer';
import { PaymentLoadView } from './PaymentLoadView';

const renderNothing = () => null;

/** For the days from the opening on: at midnight a form in use must not lose its days. */
const usePaymentDays = () => {
  const [bankDaysWindow] = useState(defaultListBankDaysPayload);
  const [transferDaysWindow] = useState(defaultForeignTransferDaysPayload);
  const bankDays = useBankDays(bankDaysWindow);
  const transferDays = useFetchAndMapForeignTransferDays(transferDaysWindow);
  // The signing of a payment asks for all days again: if that fails, the old ones will do.
  useErrorHandler(bankDays.data ? null : bankDays.error, NAVIGATE_BACK_ERROR_CONFIG);
  useErrorHandler(transferDays.data ? null : transferDays.error, NAVIGATE_BACK_ERROR_CONFIG);
  return { bankDays: bankDays.data, isLoading: bankDays.isLoading || transferDays.isLoading };
};

const PaymentV2 = ({ route, navigation }: SceneProps<PaymentPayload>) => {
  const { bankDays, isLoading } = usePaymentDays();
  const [isContentShown, setIsContentShown] = useState(false);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: renderNothing,
      headerTitle: renderNothing,
      headerLeft: renderNothing,
    });
  }, [navigation]);

  // The scene is on the screen before its form is built.
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        setIsContentShown(true);
        navigation.setParams({ screenReady: true });
      });
    });
    return () => cancelAnimationFrame(frame);
  }, [navigation]);

  return (
    <PaymentLoadView isLoading={isLoading}>
      <FadeGroup show={isContentShown} durationIn={200} style={{ flex: 1 }}>
        <PaymentContainer payload={route.params?.payload} bankDays={bankDays} />
      </FadeGroup>
    </PaymentLoadView>
  );
};

/** Every payment and transfer is entered, approved and receipted here. */
export const PaymentV2Scene = sceneConnect(PaymentV2, { sceneType: SceneType.PAYMENT_V2 });
