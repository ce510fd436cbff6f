import type { TextArea } from '~/platform/textRecognition/types';
import type { GiroScanResult } from './GiroScannerRequest';

/** A line such as "+71 < 000000000000042 + 87654321 <", with the identification of the payment. */
const fullLines = [
  /\+(04|15)\s*<\s*[0-9]{1,16}\s*\+\s*[0-9]{7,8}\s*<$/m,
  /\+71\s*<\s*[0-9]{1,15}\s*\+\s*[0-9]{8}\s*<$/m,
  /\+75\s*<\s*[0-9]{1,16}\s*\+\s*[0-9]{8}\s*<$/m,
];
/** Slips without an identification leave a gap between both ends of the line. */
const lineStart = /\+\s*(01|73)\s*<$/m;
const lineEnd = /\+\s*[0-9]{7,8}\s*<$/m;

const find = (pattern: RegExp, text: string) => pattern.exec(text)?.[0];

const findFullLine = (text: string) =>
  fullLines.map((pattern) => find(pattern, text)).find((line) => line !== undefined);

export const isGiroTypeOneOrSeventyThree = (text: string) => lineStart.test(text);

export const removeAllWhitespace = (text: string) => text.replace(/\s/g, '');

/** The code line in the texts of one picture, without what stands around it. */
export const findCodeLine = (texts: readonly string[]) => {
  let start: string | undefined;
  for (const text of texts) {
    const fullLine = findFullLine(text);
    if (fullLine) {
      return fullLine;
    }
    const end = find(lineEnd, text);
    if (isGiroTypeOneOrSeventyThree(text)) {
      start = removeAllWhitespace(find(lineStart, text) ?? '');
    } else if (start && end) {
      return `${start}${end}`;
    }
  }
  return undefined;
};

export const extractGiroDetails = (text: string): GiroScanResult => {
  const fullResult = removeAllWhitespace(text);
  const parts = fullResult.split(/[+<]/).filter(Boolean);
  const [giroType, second, third] = parts;
  return parts.length === 3
    ? { fullResult, giroType, payeeId: second, creditorNumber: third }
    : { fullResult, giroType, creditorNumber: second };
};

export const isBoxInsideBounds = (box: TextArea, bounds: TextArea) =>
  box.left >= bounds.left &&
  box.top >= bounds.top &&
  box.left + box.width <= bounds.left + bounds.width &&
  box.top + box.height <= bounds.top + bounds.height;
