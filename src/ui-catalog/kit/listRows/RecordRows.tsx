/*
 * Shows record rows with text groups of different lengths, from a list of property objects drawn
 * in order. The text groups build on one another, so the same lines recur under short and long
 * titles and the layouts can be compared. To add a case, add an object to the list; the drawing
 * code needs no change.
 */
import { ListRowRecord, type ListRowRecordProps } from '~/ui/components/list-rows/ListRowRecord';
import { doNothing } from '../sampleTexts';
import { UICatalogSection } from '../UICatalogSection';

const oneLine = ['Fra Lønkonto'];
/**
 * Spreads the first group into a new array, so the one-line group stays as it is.
 */
const twoLines = [...oneLine, 'Til 1234 12345678'];
const threeLines = ['4658974512365987', 'RF18539007547034', 'Anna Marie Holm'];
/**
 * The three lines above and one more, to go with the title that says four.
 */
const fourLines = [...threeLines, 'Extra line'];

/**
 * The required sample has an empty text group but a value, which shows the two apart. The
 * numberOfLines sample has seven lines against a limit of 6, so the limit has something to act on;
 * with six or fewer it would show nothing.
 */
const samples: ListRowRecordProps[] = [
  { title: 'ListRowRecord', textGroup: oneLine },
  { title: 'ListRowRecord (2 lines)', titleIcon: 'message', textGroup: twoLines },
  {
    title: 'ListRowRecord with error',
    titleIcon: 'message',
    textGroup: twoLines,
    error: 'Mangler…',
  },
  { title: 'ListRowRecord (3 lines)', titleIcon: 'creditCard', textGroup: threeLines },
  { title: 'ListRowRecord (4 lines)', titleIcon: 'creditCard', textGroup: fourLines },
  {
    title: 'ListRowRecord (Title top)',
    titleIcon: 'creditCard',
    textGroup: fourLines,
    titleAlign: 'top',
  },
  {
    title: 'ListRowRecord (required) ',
    titleIcon: 'creditCard',
    textGroup: [],
    titleAlign: 'top',
    required: true,
    value: 'Some Value',
  },
  {
    title: 'ListRowRecord (Title top 1 line) ',
    titleIcon: 'creditCard',
    textGroup: ['1'],
    titleAlign: 'top',
  },
  {
    title: 'ListRowRecord (Title top 2 lines) ',
    titleIcon: 'creditCard',
    textGroup: ['1', '2'],
    titleAlign: 'top',
  },
  {
    title: 'ListRowRecord numberOfLines 6',
    titleIcon: 'creditCard',
    textGroup: ['1', '2', '3', '4', '5', '6', '7'],
    numberOfLines: 6,
  },
  { title: 'Long title tempor consequat occaecat', titleIcon: 'message', textGroup: oneLine },
  { title: 'Long title tempor cons (2 lines)', titleIcon: 'message', textGroup: twoLines },
  { title: 'Long title tempor cons (3 lines)', titleIcon: 'creditCard', textGroup: threeLines },
  { title: 'Long title tempor cons (4 lines)', titleIcon: 'creditCard', textGroup: fourLines },
  {
    title: 'ListRowRecord (4 lines)',
    titleIcon: 'creditCard',
    textGroup: fourLines,
    disabled: true,
  },
  {
    title: 'Sub TextGroup Note',
    textGroup: ['4658974512365987'],
    subTextGroupNote: 'Gebyr 50,00 DKK',
  },
];

/**
 * The title can't be the key, because "ListRowRecord (4 lines)" occurs twice. The handler stands
 * after the spread, so it would win over one given in a sample, and the disabled sample receives
 * it too.
 */
export const RecordRows = () => (
  <UICatalogSection text="ListRowRecord">
    {samples.map((sample, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the samples never change their places
      <ListRowRecord key={index} {...sample} onPress={doNothing} />
    ))}
  </UICatalogSection>
);
