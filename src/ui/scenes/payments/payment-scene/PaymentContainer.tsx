import { Country } from '~/api/types/Country';
import type { BankDay } from '~/api/types/payments';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { PaymentDKContainer } from '~/ui/scenes/payments/danish/PaymentDKContainer';
import { PaymentNOContainer } from '~/ui/scenes/payments/norwegian/PaymentNOContainer';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentSEContainer } from '~/ui/scenes/payments/swedish/PaymentSEContainer';

type Props = { payload?: PaymentPayload; bankDays?: readonly BankDay[] };

/** The payments of the bank's country. */
export const PaymentContainer = ({ payload, bankDays }: Props) =>
  bankDays ? (
    <>
      <BankCountry country={[Country.DK, Country.FO]}>
        <PaymentDKContainer payload={payload} bankDays={bankDays} />
      </BankCountry>
      <BankCountry country={[Country.SE]}>
        <PaymentSEContainer payload={payload} bankDays={bankDays} />
      </BankCountry>
      <BankCountry country={[Country.NO]}>
        <PaymentNOContainer payload={payload} bankDays={bankDays} />
      </BankCountry>
    </>
  ) : null;
