import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { createContext, type ReactNode, use } from 'react';
import { Provider } from 'react-redux';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { FieldTextInputListRow } from '~/ui/components/form/fields/FieldTextInputListRow';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import { hubSpokeScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';

type Sample = { fields: ReactNode; initialValues: object };
const SampleContext = createContext<Sample>({ fields: null, initialValues: {} });

const SampleForm = () => {
  const { fields, initialValues } = use(SampleContext);
  return (
    <Form initialValues={initialValues} onSubmit={() => undefined}>
      {({ values }) => (
        <>
          {fields}
          <output>{JSON.stringify(values)}</output>
        </>
      )}
    </Form>
  );
};

const EmptyScreen = () => null;

const routes = [
  { name: 'Beneath', component: EmptyScreen },
  { name: 'Form', component: SampleForm },
  ...[
    SceneType.CALENDAR,
    SceneType.SELECT,
    SceneType.FORM_TEXT_INPUT,
    SceneType.NUMERIC_KEYBOARD,
    SceneType.INPUT_ACCOUNT_SELECT,
  ].map((type) => sceneRoute(type)),
];

const openForm = async (fields: ReactNode, initialValues: object = {}) => {
  const { store } = createTestStore(navigationSaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  store.dispatch(AppStatusActions.changeArea(AppArea.MAIN));
  await act(async () => {
    render(
      <Provider store={store}>
        <SampleContext value={{ fields, initialValues }}>
          <AreaNavigationContainer>
            <SceneStack routes={routes} screenOptions={hubSpokeScreenOptions} />
          </AreaNavigationContainer>
        </SampleContext>
      </Provider>,
    );
  });
  await act(async () => navigationRef.navigate('Form'));
  return store;
};

const readValues = () => JSON.parse(document.querySelector('output')?.textContent ?? '');
const getScene = () => navigationRef.getCurrentRoute()?.name;

const press = async (name: string | RegExp, times = 1) => {
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => {
    for (let time = 0; time < times; time += 1) {
      fireEvent.click(buttons.at(-1) as HTMLElement);
    }
  });
};
const wait = (duration: number) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, duration)));

const configure = (label: string) => ({ label, validationRules: [] });

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test('a picked day comes back as its midnight in UTC, and can be cleared', async () => {
  await openForm(
    <BoxInputDatePickerField
      id="date"
      mandatoryFieldConfig={configure('Date')}
      minDate="2026-03-05"
      maxDate="2026-03-30"
      disabledDays={['2026-03-14']}
      showClearButton
    />,
    { date: '2026-03-10' },
  );
  await press(/^Date/);
  for (const name of [/\b4\. marts/, /\b14\. marts/, /\b31\. marts/]) {
    const day = await screen.findByRole('button', { name });
    expect(day.getAttribute('aria-disabled')).toBe('true');
  }
  await press(/\b20\. marts/);
  expect(readValues()).toEqual({ date: '2026-03-20T00:00:00.000Z' });

  await press(/^Date/);
  await press('Ryd');
  expect(readValues()).toEqual({});
});

test('one choice is made and told, and one screen closed, however often an option is pressed', async () => {
  const onChange = jest.fn();
  await openForm(
    <FieldSelectListRow
      id="fruit"
      mandatoryFieldConfig={configure('Fruit')}
      options={['Apple', 'Pear'].map((label, value) => ({ label, value }))}
      onChange={onChange}
    />,
  );
  await press(/^Fruit/);
  await press('Pear', 2);
  await wait(50);
  expect(onChange.mock.calls).toEqual([[1]]);
  expect(readValues()).toEqual({ fruit: 1 });
  expect(getScene()).toBe('Form');

  await press(/^Fruit/);
  await screen.findByRole('button', { name: 'Pear', pressed: true });
  expect(screen.getByRole('button', { name: 'Apple' }).getAttribute('aria-pressed')).toBe('false');
});

test('typed texts wait for their check; it changes nothing once the customer has left', async () => {
  const checks: (() => void)[] = [];
  await openForm(
    <FieldTextInputListRow
      title="Name"
      fields={[{ id: 'name', mandatoryFieldConfig: configure('First name') }]}
      handleSubmitValidation={({ name }, accept) =>
        new Promise((resolve) =>
          checks.push(() => {
            if (name === 'Bo') {
              accept();
            }
            resolve(name === 'Bo' ? undefined : { name: 'Try Bo' });
          }),
        )
      }
    />,
    { name: 'Ane' },
  );
  const typeName = async (value: string) => {
    const input = await screen.findByLabelText('First name');
    await act(async () => void fireEvent.change(input, { target: { value } }));
    await press('Godkend');
  };
  const endCheck = () => act(async () => checks.pop()?.());

  await press(/^Name/);
  await typeName('Ida');
  await endCheck();
  expect(screen.getByText('Try Bo')).toBeTruthy();
  await typeName('Bo');
  expect(readValues()).toEqual({ name: 'Ane' });
  await act(async () => navigationRef.goBack());
  await endCheck();
  expect(getScene()).toBe('Form');
  expect(readValues()).toEqual({ name: 'Ane' });

  await wait(500);
  await press(/^Name/);
  await typeName('Bo');
  await endCheck();
  expect(readValues()).toEqual({ name: 'Bo' });
});

test('an amount is typed quickly, within its bounds, and comes back once', async () => {
  let now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => {
    now += 25;
    return now;
  });
  await openForm(
    <FieldAmountInputListRow
      id="amount"
      currencyCode="DKK"
      maxValue={2000}
      mandatoryFieldConfig={configure('Amount')}
    />,
  );
  await press(/^Amount/);
  const submit = await screen.findByRole('button', { name: 'Anvend' });
  const isDisabled = () => submit.getAttribute('aria-disabled') === 'true';
  expect(isDisabled()).toBe(true);
  for (const key of ['1', '1', '2', '2', '0']) {
    await press(key);
  }
  expect(isDisabled()).toBe(true);
  await press('Ryd');
  for (const key of ['1', '1', '2', '2', ',', '5', '0', '9']) {
    await press(key);
  }
  expect(screen.getByTestId('amountTextField').textContent).toBe('1.122,50');
  await press('Anvend', 2);
  expect(readValues()).toEqual({ amount: 1122.5 });
  expect(getScene()).toBe('Form');
});

test('of the accounts offered, only free ones in the local currency can be chosen', async () => {
  const createAccount = (accountName: string, currencyCode = 'DKK') => {
    const account = accountStub({
      accountName,
      accountCombinedKey: accountName,
      agreementCombinedKey: 'agreement',
    });
    return { ...account, accountBalance: { ...account.accountBalance, currencyCode } };
  };
  const savings = createAccount('Savings');
  const onAccountPress = jest.fn();
  const store = await openForm(null);
  await act(async () => {
    store.dispatch(
      CompanySelectorReducerActions.setSelectedAccountHolder({
        id: '1',
        name: 'Anna',
        type: AccountHolderType.PRIVATE,
        selfServiceAgreement: 'agreement',
      } as TarnAccountHolder),
    );
    store.dispatch(
      AppNavigationActions.navigateRequest(
        MutedSceneProcedures.inputAccountSelectScene({
          accounts: [createAccount('Salary'), savings, createAccount('Travel', 'EUR')],
          localeCurrencyAccountsOnly: true,
          selectedAccount: 'Salary',
          onAccountPress,
        }),
      ),
    );
  });
  await press(/Salary/);
  await press(/Savings/);
  expect(onAccountPress.mock.calls).toEqual([[savings]]);
  expect(screen.queryByText('Travel')).toBeNull();
  expect(getScene()).toBe('Form');
});
