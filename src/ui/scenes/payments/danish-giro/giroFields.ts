import type { GiroTypeDK } from '~/api/types/enums';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';

const addressFields = [
  'giroDkName',
  'giroDkAddressLine1',
  'giroDkAddressLine2',
  'giroDkPostalCode',
  'giroDkCity',
] as const;

/** What the slip of each type asks for beside the numbers. */
export const getGiroFieldForVerificationScene = (giroType: GiroTypeDK) =>
  getGiroFieldConfig(giroType).nameAndAddress ? addressFields : [];

export const getGiroFieldForApproveScene = (giroType: GiroTypeDK) => {
  const { advisText, transactionNoteSender } = getGiroFieldConfig(giroType);
  return [
    ...(advisText ? ['giroDkNoteReceiver' as const] : []),
    ...(transactionNoteSender ? ['giroDkNoteSender' as const] : []),
  ];
};

/** Some slips have to say who pays. */
export const hasVerificationFields = (giroType: GiroTypeDK) =>
  getGiroFieldForVerificationScene(giroType).length > 0;

/** Typed for another slip, the rest would go to the receiver unseen. */
export const getAskedFields = (values: PaymentDKGiroFormValues) => {
  const { nameAndAddress, advisText } = getGiroFieldConfig(values.giroType);
  return {
    advisText: advisText ? values.giroDkNoteReceiver : undefined,
    ...(nameAndAddress && {
      senderNameAndAddress1: values.giroDkName,
      senderNameAndAddress2: values.giroDkAddressLine1,
      senderNameAndAddress3: values.giroDkAddressLine2,
      senderNameAndAddress4: values.giroDkPostalCode,
      senderNameAndAddress5: values.giroDkCity,
    }),
  };
};
