import { extractGiroDetails, findCodeLine } from './codeLine';
import { getScanWindow, getViewSize, toPictureArea } from './scanWindow';

test.each([
  [['Kode +71< 000000000000042 +87654321<\nBeløb 100,00'], ['71', '000000000000042', '87654321']],
  [['+04 <1234+ 6104327 <'], ['04', '1234', '6104327']],
  [
    ['+ 73<', 'Kvittering', '+83220917<'],
    ['73', undefined, '83220917'],
  ],
  // The end of another slip's line, above this one's.
  [
    ['+83220917<', '+01<', '+5092814<'],
    ['01', undefined, '5092814'],
  ],
  [['+71<0000000000000042+87654321<'], undefined],
  [['+83220917<', '+73<'], undefined],
])('the code line in %j', (texts, details) => {
  const codeLine = findCodeLine(texts);
  const found = codeLine && extractGiroDetails(codeLine);
  expect(found && [found.giroType, found.payeeId, found.creditorNumber]).toEqual(details);
});

test.each([
  ['as the view', { width: 720, height: 1280 }, { left: 30, top: 560, width: 660, height: 160 }],
  ['wider', { width: 1280, height: 720 }, { left: 454, top: 315, width: 371, height: 90 }],
])('the window in a picture of a shape %s', (_, picture, area) => {
  const view = getViewSize(360);
  expect(toPictureArea(getScanWindow(view), view, picture)).toEqual(area);
});
