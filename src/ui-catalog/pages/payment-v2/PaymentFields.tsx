import type { TarnAccount } from '~/api/types/accounts';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';

const configure = (id: string) => ({
  id,
  mandatoryFieldConfig: { label: id, validationRules: [] },
});

const toOptions = (accounts: readonly TarnAccount[]): SelectOption<string>[] => [
  ...accounts.map(({ accountName, accountCombinedKey }) => ({
    label: accountName,
    value: accountCombinedKey,
  })),
  { label: 'none', value: '' },
];

const transferTypes = Object.values(PaymentDomesticTransferType).map((value) => ({
  label: value,
  value,
}));

type Props = { payers: readonly TarnAccount[]; receivers: readonly TarnAccount[] };

export const PaymentFields = ({ payers, receivers }: Props) => (
  <>
    <FieldTextInput {...configure('amount')} keyboardType="decimal-pad" />
    <BoxSelectInputField {...configure('accountFrom')} options={toOptions(payers)} />
    <BoxSelectInputField {...configure('accountTo')} options={toOptions(receivers)} />
    <BoxSelectInputField {...configure('domesticTransferType')} options={transferTypes} />
  </>
);

export const PanelIndexField = () => <FieldTextInput {...configure('requestInitialPanelIndex')} />;
