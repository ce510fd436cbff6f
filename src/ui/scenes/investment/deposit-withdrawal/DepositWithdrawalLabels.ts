import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';

type TextKey =
  | 'sceneTitle'
  | 'tabDesposit'
  | 'tabWithdrawal'
  | 'custodyLabel'
  | 'custodyDisposableAmount'
  | 'submitButton'
  | 'submitApproveButton'
  | 'detailTermTransferType'
  | 'detailTransferTypeDeposit'
  | 'detailTransferTypeWithdrawal'
  | 'detailFromAccount'
  | 'detailToAccount';

type FieldId = 'fromAccount' | 'toAccount' | 'amountDeposit' | 'amountWithdrawal';

export type DepositWithdrawalLabels = Record<TextKey, string> & {
  mandatoryFormFields: Record<FieldId, MandatoryFieldConfig>;
};
