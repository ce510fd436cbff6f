import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { Country } from '~/api/types/Country';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { flagPictures } from '~/ui/components/icons/flagPictures';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { BankCountry } from './BankCountry';
import { CountBadge } from './CountBadge';
import { colorPairInitials } from './colorPairInitials';
import { getFlagPicture } from './getFlagPicture';
import { getInitialsForName } from './getInitialsForName';
import { SpotContentAction } from './SpotContentAction';

test.each([
  ['anna bo carlsen', 'AC'],
  ['anna', 'A'],
  [' ', ''],
  ['', ''],
  ['🏠 husleje', '🏠H'],
])('the initials of "%s" are "%s"', (name, expected) => {
  expect(getInitialsForName(name)).toBe(expected);
});

test('initials always have the same colour', () => {
  expect(colorPairInitials('AB').backgroundColor).toBe('#006C5E');
});

test.each([
  ['FO', 'dk'],
  ['GB', 'gb'],
  ['UK', 'uk'],
  ['XX', 'fallback'],
  ['constructor', 'fallback'],
  [undefined, 'fallback'],
] as const)('country %s has the flag %s', (country, expected) => {
  expect(getFlagPicture(country)).toBe(flagPictures[expected]);
});

const { DK, FO, NO, SE } = Country;

test.each([
  [{ country: [SE, NO] }, false, true],
  [{ country: DK, exclude: DK }, true, false],
  [{ exclude: FO }, true, true],
  [{ exclude: [NO] }, true, false],
  [{ country: [] }, false, false],
  [{}, false, false],
])('content for %j is shown in Denmark: %s, in Norway: %s', (countries, inDenmark, inNorway) => {
  const { store } = createTestStore();
  const isShownWith = (context: typeof dataContextMockDK) => {
    store.dispatch(SitecoreApiSagaActions.dataContextSuccess(context));
    const { container, unmount } = render(
      <Provider store={store}>
        <BankCountry {...countries}>
          <TextPlain text="content" />
        </BankCountry>
      </Provider>,
    );
    const isShown = container.textContent === 'content';
    unmount();
    return isShown;
  };
  expect([isShownWith(dataContextMockDK), isShownWith(dataContextMockNO)]).toEqual([
    inDenmark,
    inNorway,
  ]);
});

test.each([
  [0, ''],
  [undefined, ''],
  ['0', '0'],
  [12, '12'],
])('a counter of %j shows "%s"', (count, expected) => {
  expect(render(<CountBadge count={count} />).container.textContent).toBe(expected);
});

test('a tile names itself and what waits behind it, up to ten', () => {
  render(
    <>
      <SpotContentAction title="Inbox" icon="envelopeLetter" notificationCounter={11} />
      <SpotContentAction title="Cards" icon="notification" notificationCounter={10} disabled />
    </>,
  );
  expect(screen.getByRole('button', { name: /^Inbox ?10\+$/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: /^Cards ?10$/ })).toHaveProperty(
    'ariaDisabled',
    'true',
  );
});
