import { requireNativeModule } from 'expo-modules-core';
import { Platform } from 'react-native';
import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { find, press, type } = phoneScreen;

/** iPhones store photographs in a format of their own, and change it for those who ask. */
const launchImageLibraryAsync = async ({ preferredAssetRepresentationMode = 'current' }) => {
  const isOwnFormat = Platform.OS === 'ios' && preferredAssetRepresentationMode !== 'compatible';
  const extension = isOwnFormat ? 'heic' : 'jpg';
  return {
    canceled: false,
    assets: [
      {
        uri: `file:///cache/ImagePicker/4C8E.${extension}`,
        fileName: `IMG_0042.${extension}`,
        mimeType: isOwnFormat ? 'image/heic' : 'image/jpeg',
        fileSize: 2_000_000,
      },
    ],
  };
};

test('a Swedish customer sends the bank a photograph, and reads its paper', async () => {
  Object.assign(requireNativeModule('ExponentImagePicker'), { launchImageLibraryAsync });
  await phoneCustomer.startApp('SE');
  await phoneCustomer.logIn();

  await press('N5ActionCenterTab');
  await press('messagesButton');
  await press('Lån till nytt kök');
  await type('Här är mitt lönebesked');
  await press('Vedhæft');
  await press('Vedhæft billede');
  await press('Godkend');
  await find('IMG_0042.jpg');

  await press('Låneerbjudande.pdf');
  const { props } = await find(({ type }) => type === 'RNPDFPdfView');
  expect(props.path).toMatch(/^\/cache\/documents\//);
});
