import { useApi } from '~/api/provider/useApi';
import type { TarnAccount } from '~/api/types/accounts';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AgreementForm } from '../internal/AgreementForm';
import { useDescribeAccount } from '../internal/useDescribeAccount';

type FormValues = {
  debitor: TarnAccount;
  creditor: string;
  debitorGroup: string;
  customer: string;
};

const numberFields = ['creditor', 'debitorGroup'] as const;

const BsCreate = () => {
  const { labels } = useLabelProvider<'submitButtonTitle' | 'swipeApproveTitle' | 'bsAgreement'>();
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.PAYMENT_AGREEMENT_BS_CREATE,
  );
  const api = useApi();
  const describeAccount = useDescribeAccount();
  const getLabel = (id: keyof FormValues) => getMandatoryField(fields, id).label;
  return (
    <SceneBackground navHeaderTop edges={['top']} color={colorScheme.mutedColors.mute1.bg.color}>
      <AgreementForm<FormValues>
        submitTitle={labels.submitButtonTitle}
        swipeTitle={labels.swipeApproveTitle}
        send={({ debitor, ...numbers }) =>
          api.createBsAgreement({ ...numbers, debitor: debitor.accountCombinedKey })
        }
        renderReceipt={({ debitor, creditor, debitorGroup, customer }) => (
          <Receipt
            title={labels.bsAgreement}
            badgeIcon="betalingsservice"
            details={[
              { term: getLabel('debitor'), detail: describeAccount(debitor) },
              { term: getLabel('creditor'), detail: creditor },
              { term: getLabel('debitorGroup'), detail: debitorGroup },
              { term: getLabel('customer'), detail: customer },
            ]}
          />
        )}
      >
        <BoxInputSelectAccountField
          fieldId="debitor"
          mandatoryFormField={getMandatoryField(fields, 'debitor')}
          state="debit"
        />
        {numberFields.map((id) => (
          <BoxTextInputFields
            key={id}
            sceneTitle={getLabel(id)}
            autoFocus
            fields={[
              {
                id,
                mandatoryFieldConfig: getMandatoryField(fields, id),
                keyboardType: 'number-pad',
                inputFilter: keepDigits,
              },
            ]}
          />
        ))}
        <BoxTextInputFields
          sceneTitle={getLabel('customer')}
          autoFocus
          fields={[{ id: 'customer', mandatoryFieldConfig: getMandatoryField(fields, 'customer') }]}
        />
      </AgreementForm>
    </SceneBackground>
  );
};

/** The customer lets a creditor collect its bills. */
export const PaymentAgreementBsCreateScene = sceneConnect(BsCreate, {
  sceneType: SceneType.PAYMENT_AGREEMENT_BS_CREATE,
});
