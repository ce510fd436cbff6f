import { type AssentLetter, type AssentLetterTerm, TermStatus } from '~/api/types/terms';

/** The content names its labels like the back end its values, but with a small first letter. */
const toLabelKey = (value = '') => value.charAt(0).toLowerCase() + value.slice(1);

export const mapAssentLetterToTerm = (
  { key, type, purpose, text, accepted }: AssentLetter,
  labels: Readonly<Record<string, string>>,
): AssentLetterTerm => ({
  key,
  termHeader: labels[toLabelKey(purpose)] ?? '',
  termCategory: labels[toLabelKey(type)] ?? '',
  termBody: text,
  termAcceptButtonText: labels.acceptButtonText ?? '',
  status: accepted ? TermStatus.ACCEPTED : TermStatus.DECLINED,
  isMandatory: false,
});
