import { sleep } from '~/base/helpers/sleep';
import { useFileInputUploader } from '~/ui/scenes/communication/thread/attachments/useFileInputUploader';

const TOTAL = 1000;
const STEP = 500;

let fileCount = 0;

const createDummyFile = () => {
  const id = `#${fileCount}`;
  fileCount += 1;
  return { id, filename: `${id}picture.jpg` };
};

const uploadDummy = async (onProgress: (loaded: number, total: number) => void) => {
  for (let loaded = 0; loaded <= TOTAL; loaded += STEP) {
    await sleep(loaded && 1000);
    onProgress(loaded, TOTAL);
  }
};

/** Adds a file at each press, and seems to upload it. */
export const useDummyFilePicker = () => {
  const { addFile, updateFile, uploadFileDone, ...uploader } = useFileInputUploader();
  const pickFile = async () => {
    const { id, filename } = createDummyFile();
    addFile(filename, id);
    await uploadDummy((loaded, total) => updateFile(id, loaded, total));
    uploadFileDone(id, { fileKey: '123', fileName: 'abc' });
  };
  return {
    ...uploader,
    /** Several files can be on their way at once. */
    pickFile: () => {
      void pickFile();
    },
  };
};
