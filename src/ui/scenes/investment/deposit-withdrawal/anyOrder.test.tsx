import { NOT_CHOSEN, press, type Step, testInAnyOrder } from '~/app/testing/wander';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { getAccount } from '~/mocks/customer/accounts';
import { describeCustody, getCustody } from '~/mocks/customer/custodies';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';

const deposit = { amount: NOT_CHOSEN, fromAccountCombinedKey: NOT_CHOSEN };
const withdrawal = { amount: NOT_CHOSEN, toAccountCombinedKey: NOT_CHOSEN };

testInAnyOrder({
  'a transfer to or from a custody account': {
    seed: 1,
    isFlat: true,
    dataContext: dataContextMockSE,
    open: AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.depositWithdrawalScene({
        custodyAccount: describeCustody(getCustody('custody-depot')),
        currencyCode: 'SEK',
      }),
    ),
    next: /^ *Nästa$/,
    endpoints: ['CUSTODY_ACCOUNT_DEPOSIT', 'CUSTODY_ACCOUNT_WITHDRAWAL'],
    wants: deposit,
    getSteps: (walk) => {
      const isDeposit = 'fromAccountCombinedKey' in walk.wishes;
      const accountField = isDeposit ? 'fromAccountCombinedKey' : 'toAccountCombinedKey';
      const tab = isDeposit ? /^ *Uttag$/ : /^ *Insättning$/;
      const amount = (Number(walk.wishes.amount) || 0) * 10 + 1;
      return [
        ...[DemoAccount.SALARY, DemoAccount.BILLS]
          // The chosen one can't be chosen again.
          .filter((key) => key !== walk.wishes[accountField])
          .map((key): Step => {
            const { accountName } = getAccount(key);
            return {
              says: `chooses ${accountName}`,
              press: [/^ *Välj (från|till)-konto/, new RegExp(`${accountName}\\d`)],
              wants: { [accountField]: key },
            };
          }),
        {
          says: `makes it ${amount}`,
          press: [/^ *Ange belopp/, /^numKeyboard1 /, /^rightButtonId /],
          wants: { amount },
        },
        {
          says: 'wants it the other way round',
          press: [tab],
          does: async () => {
            await press(tab);
            walk.wishes = isDeposit ? withdrawal : deposit;
          },
        },
      ];
    },
  },
});
