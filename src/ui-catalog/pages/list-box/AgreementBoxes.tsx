import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  PaymentAgreementPermission,
  PaymentAgreementRecurringTransferStatus,
  PaymentAgreementType,
} from '~/api/types/enums';
import type { PaymentAgreementRecurringTransfer } from '~/api/types/paymentAgreements';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { money } from '~/mocks/stubs/kit/amounts';
import { RecurringTransferItem } from '~/ui/scenes/payment-agreements/recurring/RecurringTransferItem';
import { useRecurringTransferContextMenu } from '~/ui/scenes/payment-agreements/recurring/useRecurringTransferContextMenu';
import { PaymentAgreementListItem } from '~/ui/scenes/payment-agreements/shared/PaymentAgreementListItem';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const account = { accountName: 'Lønkonto', clearingNumber: '9710', accountNumber: '0001234567' };

const note = 'Cillum eiusmod tempor nisi ea';
const tenWords = 'lorem ipsum dolor sit amet consectetur adipisicing elit sed do';

const agreements = [
  { title: 'Havtorn El A/S', note: 'PaymentType' },
  { title: 'Havtorn El A/S', note: `Super long note ${tenWords}` },
  { title: `Super long title ${tenWords}`, note },
  { title: 'Title', note },
];

const recurringTransfer: PaymentAgreementRecurringTransfer = {
  type: PaymentAgreementType.RECURRING_TRANSFER,
  paymentAgreementCombinedKey: 'sample',
  futurePaymentCombinedKey: '',
  recurringTransfer: {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
    permissions: Object.values(PaymentAgreementPermission),
    status: PaymentAgreementRecurringTransferStatus.ACTIVE,
    debitor: account,
    creditor: { ...account, accountName: 'Opsparing', accountNumber: '0007654321' },
    amount: money(1500, CurrencyCode.DKK),
    nextPaymentDate: '2031-03-01',
    ownText: 'Opsparing',
  },
};

export const AgreementBoxes = () => {
  const { openContextMenu } = useRecurringTransferContextMenu({
    onShowDetails: doNothing,
    onEditTransfer: doNothing,
  });
  return (
    <>
      <UICatalogSection text="PaymentAgreementListItem">
        {agreements.map((agreement) => (
          <PaymentAgreementListItem
            key={agreement.title + agreement.note}
            {...agreement}
            status="STATUS"
            icon="mail"
            subtitle={account.accountName}
            value="81231234"
            contextMenuLabel="Menu"
            onPress={doNothing}
            onContextMenuPress={doNothing}
          />
        ))}
      </UICatalogSection>
      <UICatalogSection text="RecurringTransferItem">
        <RecurringTransferItem
          agreement={recurringTransfer}
          onShowDetails={doNothing}
          onContextMenuPress={openContextMenu}
        />
      </UICatalogSection>
    </>
  );
};
