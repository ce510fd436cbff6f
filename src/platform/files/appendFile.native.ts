import { Platform } from 'react-native';
import type { AppendFile } from './types';

/** Android sends no file without a type, and doesn't know that of every document. */
const UNKNOWN_TYPE = 'application/octet-stream';

export const appendFile: AppendFile = async (form, field, { uri, name, type = UNKNOWN_TYPE }) => {
  // A phone's network layer reads the file itself; all but Android want its bare path.
  const part = { name, type, uri: Platform.OS === 'android' ? uri : uri.replace('file://', '') };
  form.append(field, part as unknown as Blob);
};
