import { Country } from '~/api/types/Country';
import type { Receiver } from '~/api/types/receivers';
import { useIntl } from '~/content/formatting/useIntl';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { PaymentPayload } from '../shared/PaymentPayload';
import type { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { useGetChooseReceiverPayloadPv2 } from './useGetChooseReceiverPayloadPv2';

const CLEARING_NUMBER_LENGTH = 4;

/** Norwegian banks have a form of their own for accounts. */
export const toNorwegianTransfer = (payload: PaymentPayload): PaymentPayload => {
  const { values = {} } = payload;
  const clearingNumber =
    values.clearingNumber || String(values.accountNumber).slice(0, CLEARING_NUMBER_LENGTH);
  return {
    ...payload,
    type: PaymentTransferType.INTERNAL_NO,
    values: { ...values, clearingNumber },
  };
};

/** Opens a payment to a saved receiver. */
export const usePayReceiver = (payloadType?: PaymentPayloadType) => {
  const { country } = useIntl();
  const { navigateOverlayRequest } = useAppNavigation();
  const getPayload = useGetChooseReceiverPayloadPv2();

  return (receiver: Receiver) => {
    const payload = getPayload(receiver, payloadType);
    const isNorwegianTransfer =
      country === Country.NO && payload?.type === PaymentTransferType.DOMESTIC;
    navigateOverlayRequest(
      SceneProcedures.paymentV2Scene(isNorwegianTransfer ? toNorwegianTransfer(payload) : payload),
    );
  };
};
