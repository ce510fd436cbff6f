import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import { AccountHolderType } from '~/api/types/enums';
import { type TinkCredential, TinkCredentialStatus, TinkCredentialType } from '~/api/types/tink';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';
import { PSD2AccountListGroupHeader } from './PSD2AccountListGroupHeader';

test('accounts at another bank can be read anew unless that is under way', async () => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const associatedProvider = tinkProviderStub();
  const { name, displayName } = associatedProvider;
  const credential = { id: '1', providerName: name, type: TinkCredentialType.PASSWORD };
  const type = AccountHolderType.TINK;
  const accountHolder = { id: '1', name: displayName, type, credential, associatedProvider };
  render(
    <Provider store={store}>
      <PSD2AccountListGroupHeader accountHolder={accountHolder} color="black" />
    </Provider>,
  );
  const canBeRefreshed = (changes: Partial<TinkCredential>) => {
    const { createTinkCredentialStatus } = TinkCredentialsSagaActions;
    act(() => store.dispatch(createTinkCredentialStatus({ ...credential, ...changes })));
    return screen.queryByText('Opdater') !== null;
  };
  expect(canBeRefreshed({ status: TinkCredentialStatus.UPDATING })).toBe(false);
  expect(canBeRefreshed({ status: TinkCredentialStatus.UPDATED })).toBe(true);
  expect(canBeRefreshed({ status: TinkCredentialStatus.UPDATING, id: '2' })).toBe(true);
  expect(canBeRefreshed({ status: TinkCredentialStatus.TEMPORARY_ERROR })).toBe(true);
  // Whoever followed it has heard nothing more.
  expect(canBeRefreshed({ status: undefined })).toBe(true);
});
