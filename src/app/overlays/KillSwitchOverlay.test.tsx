import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { KillSwitchOverlay } from './KillSwitchOverlay';

const texts = { header: 'New version', description: 'This one has ended' };

test('a withdrawn version leads to the store, a paused one only says so, until the bank lets it run', async () => {
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null);
  const { store } = createTestStore();
  const answer = (result: Parameters<typeof SitecoreApiSagaActions.killSwitchSuccess>[0]) =>
    act(() => store.dispatch(SitecoreApiSagaActions.killSwitchSuccess(result)));
  const { container } = render(
    <SafeAreaProvider>
      <Provider store={store}>
        <KillSwitchOverlay />
      </Provider>
    </SafeAreaProvider>,
  );
  const links = { appStoreLink: 'https://apps.invalid/bank', playStoreLink: '' };
  const error = { type: 'kill', ...texts, upgradeButtonLabel: 'Update', ...links } as const;
  answer({ success: false, error });
  await screen.findByRole('heading', { name: texts.header });
  fireEvent.click(screen.getByRole('button', { name: 'Update' }));
  expect(openWindow.mock.calls[0]?.[0]).toBe(links.appStoreLink);

  answer({ success: false, error: { type: 'suspend', ...texts } });
  await screen.findByText(texts.description);
  expect(screen.queryByRole('button')).toBeNull();

  answer({ success: true });
  expect(container.textContent).toBe('');
});
