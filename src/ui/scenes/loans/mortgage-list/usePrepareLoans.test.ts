import type { MortgageLoan } from '~/api/types/mortgageLoans';
import { listMortgageLoans } from '~/mocks/customer/mortgages';
import { prepareZodarivorevLoans } from './usePrepareLoans';

test('loans on one property stand together, and each knows the others', () => {
  const [first, second, third] = listMortgageLoans() as [MortgageLoan, MortgageLoan, MortgageLoan];
  const groups = prepareZodarivorevLoans([third, first, second], '', '');
  expect(groups.map(({ address }) => address)).toEqual([
    'Klitvangen 3\n9492 Blokhus',
    'Lærkevej 42\n8600 Silkeborg',
  ]);
  expect(groups[1]?.loans.map(({ loanData }) => loanData)).toMatchObject([
    { id: first.loanId, allMortgageLoanIdList: [first.loanId, second.loanId] },
    { id: second.loanId, allMortgageLoanIdList: [first.loanId, second.loanId] },
  ]);
});

test('an address with gaps shows none', () => {
  const [loan] = listMortgageLoans() as [MortgageLoan];
  const realPropertyAddress = { streetName: 'Birkevej', postalDistrict: 'Aarhus' };
  const [group] = prepareZodarivorevLoans([{ ...loan, realPropertyAddress }], '', '');
  expect(group?.address).toBe('Birkevej\nAarhus');
});
