import { AccessibilityInfo } from 'react-native';
import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { activate, find, press, report } = phoneScreen;

test('who listens to their phone hears where they are, turns a setting off, is led to the approval of an order, and to its receipt', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await phoneCustomer.startApp();
  await phoneCustomer.logIn();

  await press('N5MenuTab');
  await press('Indstillinger');
  await find(
    (view) =>
      view.props.accessibilityRole === 'header' &&
      view.queryAll(({ children }) => children.includes('Indstillinger'), { includeSelf: true })
        .length > 0,
  );

  await activate('Vis afstemning');
  await find(
    ({ props }) => props.accessibilityLabel === 'Vis afstemning' && props['aria-checked'] === false,
  );

  await press('N5InvestmentOverview');
  await press('Frit depot');
  await press('Egelys Energi');
  await press('Køb');
  await press('Vælg depot');
  await press('7024183300');
  lead.mockClear();
  await press('Køb');
  await find(() => lead.mock.calls.length > 0);

  await press('Godkend');
  lead.mockClear();
  await report(({ type }) => type === 'RNCWebView', 'onShouldStartLoadWithRequest', {
    url: 'https://pkce/',
    isTopFrame: true,
    lockIdentifier: 1,
  });
  await find('Ordren er modtaget');
  expect(say.mock.calls.map(([text]) => text)).toContain('Ordren er modtaget');
  await find(() => lead.mock.calls.length > 0);
});
