import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { navigationRef } from '~/core/navigation/navigationRef';
import { UICatalogSceneTypes } from '~/ui-catalog/UICatalogSceneTypes';
import { UIComponentCatalog } from './UIComponentCatalog';

const getShownPage = () => navigationRef.getCurrentRoute()?.name;

test('what a sample sends is signed, and then its page can be left', async () => {
  render(<UIComponentCatalog />);
  fireEvent.click(await screen.findByText('List Box'));
  fireEvent.click(await screen.findByRole('button', { name: 'Faste overførsler, Opsparing' }));
  fireEvent.click(await screen.findByText('Slet'));

  const source = (await screen.findByTitle<HTMLIFrameElement>('Web page')).contentWindow;
  const data = { webView: 'move', data: 'https://pkce/' };
  await act(async () => window.dispatchEvent(new MessageEvent('message', { source, data })));
  await waitFor(() => expect(getShownPage()).toBe(UICatalogSceneTypes.LIST_BOX));
  await waitFor(() => {
    act(() => navigationRef.goBack());
    expect(getShownPage()).toBe(UICatalogSceneTypes.ROOT);
  });
});
