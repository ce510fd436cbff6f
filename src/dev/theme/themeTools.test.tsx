/*
 * Tests the theme tools from the single functions up to the running app. The first tests call the
 * contrast check, the labels, the form conversion and the samples directly; the next feeds the
 * theme list through a replaced axios.get. The last one walks through the explorer and its input
 * scenes, and its steps build on each other: a colour must be modified before the import can be
 * seen to clear that mark.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import axios from 'axios';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { BrandFonts } from '~/ui/components/text/fonts';
import { defaultColorConfig, testThemeColorConfig } from './builtInColorConfigs';
import { colorNotReadable } from './colorNotReadable';
import {
  actionColorPairs,
  brandColorConfigToInitialValues,
  brandValuesToColorConfig,
} from './colorPairRecords';
import { fetchColorConfigs, idToLabel } from './fetchColorConfigs';

// The spies sit on the shared axios and Dialog objects. Without this, the request that fails as
// 'offline' would still be in place for the last test.
afterEach(() => jest.restoreAllMocks());

// White on black has luminances 1 and 0, so its contrast is 1.05 / 0.05 = 21, well above the limit
// of 4.5. White on #FFF05E comes to about 1.17 and counts as hard to read. A missing colour gives
// false without any calculation.
test.each([
  ['#C6DFE2', '#7F00FF', true],
  ['#DDDDDD', '#386970', false],
  ['#FFFFFF', '#FFF05E', true],
  ['#242424', '#C6DFE2', false],
  ['#fff', '#000', false],
  [undefined, '#FFF05E', false],
])('text in %s on %s is hard to read: %s', (text, background, expected) => {
  expect(colorNotReadable(text, background)).toBe(expected);
});

// Only the first letter of a word is raised and the rest is left alone, which is why 'myTheme' and
// 'BLUE' keep their inner capitals.
test.each([
  ['ocean-blue', 'Ocean Blue'],
  ['myTheme', 'MyTheme'],
  ['dark-BLUE', 'Dark BLUE'],
])('the theme %s is listed as %s', (id, label) => {
  expect(idToLabel(id)).toBe(label);
});

test('a brand colour that is changed leaves all other colours as they were', () => {
  const payload = { colorConfig: testThemeColorConfig };
  const values = brandColorConfigToInitialValues(payload);
  // Unchanged values must give back an equal configuration. This comes first so that the
  // difference found below can only stem from the edited field.
  expect(brandValuesToColorConfig(values, payload)).toEqual(testThemeColorConfig);
  const changed = brandValuesToColorConfig({ ...values, brand2: '#123456' }, payload);
  expect(changed.identity.brandColors).toEqual({
    ...testThemeColorConfig.identity.brandColors,
    brand2: '#123456',
  });
  // Guards against a conversion that writes into the configuration it was given, which the other
  // tests share.
  expect(testThemeColorConfig.identity.brandColors.brand2).toBe('#7F00FF');
});

test("the action colour on muted colours follows the configuration's muted colours", () => {
  const { actionColors } = defaultColorConfig.colorSwatchMap;
  // Only the variations differ; brandColorKey stays, because the text colour of the compared
  // samples depends on it.
  const edited = {
    ...actionColors,
    variations: testThemeColorConfig.colorSwatchMap.actionColors.variations,
  };
  // Of the five action samples, slice(3) leaves the last two, 'On mute1' and 'On mute2'.
  const onMuted = (group: typeof actionColors) =>
    actionColorPairs(group, defaultColorConfig).slice(3);
  expect(onMuted(edited)).toEqual(onMuted(actionColors));
});

test("themes from the server that the app can't be drawn in are not offered", async () => {
  const fontConfig = { brandFont: BrandFonts.LATO_BLACK };
  // One entry is complete. The second has no fontConfig, and the third has only the identity half
  // of its colours, so both fail isThemeText although they have an id.
  const get = jest.spyOn(axios, 'get').mockResolvedValue({
    data: [
      { id: 'ocean-blue', colorConfig: testThemeColorConfig, fontConfig },
      { id: 'no-font', colorConfig: testThemeColorConfig },
      { id: 'half', colorConfig: { identity: testThemeColorConfig.identity }, fontConfig },
    ],
  });
  const values = async () =>
    (await fetchColorConfigs('https://themes.example')).map(({ value }) => value);
  expect(await values()).toEqual(['default', 'development', 'testtheme', 'ocean-blue']);
  expect(get).toHaveBeenCalledWith('https://themes.example/vyx/tarn/configs-v2.json');
  // The same call is repeated with a failing request: it must resolve with the built-in themes
  // instead of rejecting.
  get.mockRejectedValue(new Error('offline'));
  expect(await values()).toEqual(['default', 'development', 'testtheme']);
});

test('a developer changes a colour, imports a theme, and sees what differs from it', async () => {
  // The import form awaits the alert, so the replacement resolves at once instead of waiting for
  // someone to close a dialog.
  const showAlert = jest.spyOn(Dialog, 'showAlert').mockResolvedValue({ dialogId: 1 });
  const { send } = await openMainArea();
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.devThemeExplorerScene()));
  // Queries are bound to one scene by its test id, as the explorer is still read after an input
  // scene has been opened from it.
  const explorer = within(await screen.findByTestId('DevColorExplorerScene'));
  const openInput = async (row: string) => {
    fireEvent.click(await explorer.findByText(row));
    return within(await screen.findByTestId('DevColorInputScene'));
  };
  const save = async (input: typeof explorer) => fireEvent.click(input.getByText('Save'));

  const spot = await openInput('Spot');
  const [red] = spot.getAllByRole('textbox');
  // Too short for a colour, so saving has to show the message and keep the form open for the valid
  // value that follows.
  fireEvent.change(red as HTMLElement, { target: { value: '#12' } });
  await save(spot);
  expect(await spot.findByText('Must be a valid HEX number')).toBeTruthy();
  fireEvent.change(red as HTMLElement, { target: { value: '#123456' } });
  await save(spot);
  expect(await explorer.findByText('Modified')).toBeTruthy();

  const paste = await openInput('Import');
  // This is valid JSON, so the error has to come from the check of the theme's shape, not from the
  // parser.
  fireEvent.change(paste.getByRole('textbox'), { target: { value: '{"colorConfig":{}}' } });
  await save(paste);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      expect.objectContaining({ title: 'Error parsing colorConfig' }),
    ),
  );
  const theme = {
    colorConfig: testThemeColorConfig,
    fontConfig: { brandFont: BrandFonts.ROBOTO_BOLD },
  };
  // The failed import left the scene open, so the same text box is filled again without reopening
  // it.
  fireEvent.change(paste.getByRole('textbox'), { target: { value: JSON.stringify(theme) } });
  await save(paste);
  expect(await explorer.findByText(BrandFonts.ROBOTO_BOLD)).toBeTruthy();
  // Absence can't be waited for with findByText. The font's name has already appeared above, so by
  // now the explorer shows the imported theme.
  expect(explorer.queryByText('Modified')).toBeNull();
});
