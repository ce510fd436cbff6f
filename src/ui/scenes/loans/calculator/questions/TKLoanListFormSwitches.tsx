import type { MortgageLoan } from '~/api/types/mortgageLoans';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { LoanSwitchField } from './LoanSwitchField';
import { getLoanFieldName } from './loanChoiceForm';

export const TKLoanListFormSwitches = ({
  mortgageLoanList,
}: {
  mortgageLoanList: readonly MortgageLoan[];
}) => (
  <BoxGroup>
    {mortgageLoanList.map((mortgageLoan, index) => (
      <LoanSwitchField
        key={getLoanFieldName(index)}
        name={getLoanFieldName(index)}
        mortgageLoan={mortgageLoan}
      />
    ))}
  </BoxGroup>
);
