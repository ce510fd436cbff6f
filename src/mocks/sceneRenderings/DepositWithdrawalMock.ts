import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('[[Feltet skal udfyldes]]');

export const DepositWithdrawalMockDK: SceneRendering = {
  id: SceneType.DEPOSIT_WITHDRAWAL,
  type: SceneType.DEPOSIT_WITHDRAWAL,
  contextModel: {
    sceneTitle: 'Insättning/uttag',
    depositWithdrawalButtonTitle: 'Insättning/uttag',
    submitButton: 'Nästa',
    submitApproveButton: 'Överför',
    tabDesposit: 'Insättning',
    tabWithdrawal: 'Uttag',
    custodyLabel: 'Depå',
    custodyDisposableAmount: 'Disp. {{amount}}',
    detailTermTransferType: 'typ',
    detailFromAccount: 'Från konto',
    detailToAccount: 'Till konto',
    detailTransferTypeDeposit: 'Insättning',
    detailTransferTypeWithdrawal: 'Uttag',
    mandatoryFormFields: {
      fromAccount: field('Välj från-konto', mandatory),
      toAccount: field('Välj till-konto', mandatory),
      amountDeposit: field('Ange belopp', mandatory),
      amountWithdrawal: field('Ange belopp', mandatory),
    },
  },
  ...unusedSections,
};
export const DepositWithdrawalMockFO = DepositWithdrawalMockDK;
export const DepositWithdrawalMockNO = DepositWithdrawalMockDK;
export const DepositWithdrawalMockSE = DepositWithdrawalMockDK;
