import type { Worker } from 'tesseract.js';
import type { TextRecognition } from './types';

/** Filled by the build: the recogniser's own files, which no page needs before a scan. */
const getFolder = () => `${globalThis.location.origin}/text-reader`;

const startWorker = async () => {
  const { createWorker, OEM, PSM } = await import('tesseract.js');
  const folder = getFolder();
  const worker = await createWorker('eng', OEM.LSTM_ONLY, {
    workerPath: `${folder}/worker.min.js`,
    corePath: `${folder}/tesseract-core-simd-lstm.wasm.js`,
    langPath: folder,
    workerBlobURL: false,
    cacheMethod: 'none',
  });
  await worker.setParameters({
    tessedit_char_whitelist: '0123456789+<',
    tessedit_pageseg_mode: PSM.SPARSE_TEXT,
    // Otherwise it guesses, and tells each guess as an error in the console.
    user_defined_dpi: '300',
  });
  return worker;
};

let startedWorker: Promise<Worker> | undefined;

const getWorker = () => {
  startedWorker ??= startWorker().catch((error: unknown) => {
    startedWorker = undefined;
    throw error;
  });
  return startedWorker;
};

export const textRecognition: TextRecognition = {
  async isSupported() {
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    return devices.some(({ kind }) => kind === 'videoinput');
  },
  async readNumbers({ uri }, area) {
    const worker = await getWorker();
    const { data } = await worker.recognize(uri, { rectangle: area }, { blocks: true });
    const lines = (data.blocks ?? []).flatMap(({ paragraphs }) =>
      paragraphs.flatMap((paragraph) => paragraph.lines),
    );
    return lines.map(({ text, bbox }) => ({
      text,
      area: {
        left: bbox.x0,
        top: bbox.y0,
        width: bbox.x1 - bbox.x0,
        height: bbox.y1 - bbox.y0,
      },
    }));
  },
};
