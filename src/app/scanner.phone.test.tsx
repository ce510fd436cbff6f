import { CameraView } from 'expo-camera';
import { requireNativeModule } from 'expo-modules-core';
import { NativeModules } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { find, press, pressDigits, report } = phoneScreen;

const isCamera = ({ type }: TestInstance) => type === 'ViewManagerAdapter_ExpoCamera';

test('a customer reads a payment slip with the camera', async () => {
  const getCameraPermissionsAsync = async () => ({ granted: true });
  Object.assign(requireNativeModule('ExpoCamera'), { getCameraPermissionsAsync });
  Object.assign(CameraView.prototype, {
    getAvailablePictureSizesAsync: async () => [],
    takePictureAsync: async () => ({ uri: 'file:///cache/Camera/1.jpg', width: 720, height: 1280 }),
  });
  const codeLine = { left: 60, top: 625, width: 600, height: 30 };
  const blocks = [{ text: '+71<123456789012347+87104226<', frame: codeLine }];
  NativeModules.TextRecognition = { recognize: async () => ({ blocks }) };
  await phoneCustomer.startApp();
  await phoneCustomer.logIn();

  await press('quickAccessButton');
  await pressDigits('125');
  await press('Indbetalingskort');
  await press('Næste');
  await press('AccountFrom-accountListTarnOption-0');
  await press('Scan kodelinje');
  await report(isCamera, 'onCameraReady', {});
  await press('Anvend');
  await press(({ props }) => props.accessibilityLabel?.startsWith('Gå til Modtager'));
  await find('123456789012347');
});
