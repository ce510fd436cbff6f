import { Platform } from 'react-native';
import type { AppendFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  // A phone's network layer reads the file itself; all but Android want its bare path.
  const part = { name, type, uri: Platform.OS === 'android' ? uri : uri.replace('file://', '') };
  form.append(field, part as unknown as Blob);
};
