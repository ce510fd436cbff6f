/*
 * Shows select rows and date pickers with and without a starting value. Each sample sits in a
 * state holder, which is given the initial value and passes the current value and a setter to its
 * child function. A choice thus goes through onChange into that holder and comes back as value,
 * without touching the other samples.
 */
import { useState } from 'react';
import { Locale } from '~/api/types/Locale';
import { BoxInputDatePicker } from '~/ui/components/form/box-inputs/BoxInputDatePicker';
import { ListRowSelect } from '~/ui/components/form/select-input/ListRowSelect';
import { languageOptions } from '../languageOptions';
import { daysAfter } from '../namesForm';
import { DateValue, StringValue } from '../stateHolders';
import { UICatalogSection } from '../UICatalogSection';

/**
 * The initial value is taken out before the rest is spread, because it belongs to the state holder
 * and not to the row. Titles repeat here, so they can't serve as keys.
 */
const selectSamples = [
  { title: 'ListRowSelect (no initial value)' },
  { title: 'ListRowSelect (no initial value)', placeholder: 'vælg' },
  { title: 'ListRowSelect (initial value)', initialValue: Locale.DA_DK },
  { title: 'ListRowSelect (initial value)', initialValue: Locale.DA_DK, disabled: true },
];

/** Rows and boxes whose value is chosen on a screen of its own. */
export const InputRows = () => {
  // Made once, by the function given to useState. The date's text is also the key of its holder,
  // so a date made afresh at each render could change the key, remount the holder and lose what
  // was chosen.
  const [initialDate] = useState(() => daysAfter(3));
  // The two date samples are keyed "undefined" and by the text of the date, which keeps them
  // distinct.
  return (
    <>
      <UICatalogSection text="ListRowSelect">
        {selectSamples.map(({ initialValue, ...sample }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the samples never change their places
          <StringValue key={index} initialValue={initialValue}>
            {(value, setValue) => (
              <ListRowSelect<string>
                {...sample}
                titleIcon="message"
                sceneTitle="Select Country"
                options={languageOptions}
                value={value}
                onChange={setValue}
              />
            )}
          </StringValue>
        ))}
      </UICatalogSection>
      <UICatalogSection text="ListRowDatePicker">
        {[undefined, initialDate].map((date) => (
          <DateValue key={String(date)} initialValue={date}>
            {(value, setValue) => (
              <BoxInputDatePicker
                title={`ListRowDatePicker (${date ? 'initial value' : 'no initial value'})`}
                titleIcon="calendarStroke"
                sceneTitle="Select"
                value={value}
                onChange={setValue}
              />
            )}
          </DateValue>
        ))}
      </UICatalogSection>
    </>
  );
};
