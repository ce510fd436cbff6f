import type { TextRecognitionResult } from '@react-native-ml-kit/text-recognition';
import { getNativeModule } from '~/platform/nativeModule/getNativeModule';
import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import type { TextRecognition } from './types';

const getModule = () =>
  getNativeModule<{
    recognize(address: string, script: 'Latin'): Promise<TextRecognitionResult>;
  }>('TextRecognition');

export const textRecognition: TextRecognition = {
  isSupported: async () => getModule() !== undefined,
  async readNumbers({ uri }) {
    const recognizer = getModule();
    if (!recognizer) {
      throw new NotSupportedError('Text recognition');
    }
    const { blocks } = await recognizer.recognize(uri, 'Latin');
    return blocks.flatMap(({ text, frame }) => (frame ? [{ text, area: frame }] : []));
  },
};
