import type { GiroTypeDK } from '~/api/types/enums';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';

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

/** Typed for another slip, these would go to the receiver unseen. */
export const getFieldsWithoutPlace = (giroType: GiroTypeDK) => {
  const { nameAndAddress, advisText } = getGiroFieldConfig(giroType);
  return [
    ...(nameAndAddress ? [] : addressFields),
    ...(advisText ? [] : ['giroDkNoteReceiver' as const]),
  ];
};
