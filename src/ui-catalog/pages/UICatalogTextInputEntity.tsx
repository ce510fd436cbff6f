/*
 * Shows TextInputEntity, and two SelectInputEntity fields, in many configurations over a
 * background of selectable colour. The chosen colour pair lives in the page and is spread into the
 * inputs, so one press recolours background and fields together. Text is held in StringValue
 * wrappers, whose render function receives the value and its setter; inputs fed by the same
 * wrapper therefore mirror one another, while separate wrappers are independent. Local helpers
 * draw the plain inputs and those with a separate label.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SelectInputEntity } from '~/ui/components/form/select-input/SelectInputEntity';
import { InputLabelEntity } from '~/ui/components/form/text-input/InputLabelEntity';
import { INPUT_ENTITY_MARGIN } from '~/ui/components/form/text-input/inputEntitySizes';
import {
  TextInputEntity,
  type TextInputEntityProps,
} from '~/ui/components/form/text-input/TextInputEntity';
import type { InputRef } from '~/ui/components/form/text-input/TextInputView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { StdFontFamily } from '~/ui/components/text/fonts';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { StringValue, Toggle } from '~/ui-catalog/kit/stateHolders';

/**
 * Undefined stands for the muted choice in both directions: as the current selection and as the
 * value handed to onPress.
 */
type ColorSelectorProps = {
  colorPairBrandVariation?: ColorPair;
  onPress: (colorPair?: ColorPair) => void;
};

/**
 * Offers four brand pairs plus undefined, which is shown as Muted. The chosen button is found by
 * reference, so the parent must hand back the same object it received. With nothing chosen,
 * undefined equals undefined and Muted gets the bold font.
 */
const ColorSelector = ({ colorPairBrandVariation: chosen, onPress }: ColorSelectorProps) => {
  const { brand1, brand2, brand3, brandCTA } = colorScheme.brandVariationColors;
  return (
    <View style={styles.colors}>
      {[brand1, brand2, brand3, brandCTA, undefined].map((colorPair) => (
        <ButtonShy
          key={colorPair?.name ?? 'Muted'}
          title={colorPair?.name ?? 'Muted'}
          color={chosen?.fg.color}
          textStyle={colorPair === chosen && styles.chosenColor}
          paddingHorizontal={4}
          onPress={() => onPress(colorPair)}
        />
      ))}
    </View>
  );
};

const countries = [
  { label: 'Denmark', value: 'DKK' },
  { label: 'Sweden', value: 'SEK' },
  { label: 'Norway', value: 'NRK' },
  { label: 'None', value: 'None' },
];

/**
 * Only the exact text X yields a message; x, XX and the empty text give undefined, which means no
 * error.
 */
const getError = (text: string, error = 'X not allowed') => (text === 'X' ? error : undefined);
/**
 * Replaces the default message in samples whose text starts out as X, so the long message is
 * present from the first render.
 */
const longError =
  'X not allowed because this letter has been used far too often in this very field';

/**
 * Spread into each sample that shows a counter, so they share the same limit of 10.
 */
const counter = { showCounter: true, counterMaxLength: 10 };

/**
 * The draw helper calls getSamples again whenever the text changes, so errors and inactive values
 * can depend on it. It spreads the sample after the shared props, which lets a sample override
 * them, value and onChangeText included. Sample labels double as React keys and must differ within
 * one draw call.
 */
export const UICatalogTextInputEntity = () => {
  const [colorPair, setColorPair] = useState<ColorPair>();
  const [country, setCountry] = useState<string>();
  // Attached to the input labelled "Ref: A" and read by the input after it to move the focus back.
  const inputA: InputRef = useRef(null);
  const colored = { colorPairBrandVariation: colorPair };

  /** Inputs that share one text. */
  const draw = (getSamples: (value: string) => TextInputEntityProps[], initialValue?: string) => (
    <StringValue initialValue={initialValue}>
      {(value, setValue) =>
        getSamples(value).map((sample) => (
          <TextInputEntity
            key={sample.label}
            {...colored}
            value={value}
            onChangeText={setValue}
            {...sample}
          />
        ))
      }
    </StringValue>
  );

  // Places a separate label above the input and passes the same text to drawInput, so the two
  // cannot drift apart. The label's colour comes from the foreground of the chosen pair and is
  // undefined while Muted is chosen.
  const drawLabelled = (
    label: string,
    drawInput: (label: string) => ReactNode,
    required = false,
  ) => (
    <View style={styles.labelled}>
      <InputLabelEntity label={label} required={required} colorSwatchForeground={colorPair?.fg} />
      {drawInput(label)}
    </View>
  );

  // Shared by both selects, so the disabled one repeats the choice made in the other. The error
  // belongs to the value None alone: before any choice country is undefined, which gives no error.
  const countrySelect = {
    ...colored,
    options: countries,
    value: country,
    onChange: setCountry,
    informationText: 'Show error when limit is reached',
    error: country === 'None' ? 'You must pick a country' : undefined,
    placeholder: 'Choose country',
  };

  return (
    <SceneBackground
      color={(colorPair ?? colorScheme.mutedColors.mute1).bg.color}
      style={styles.scene}
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ColorSelector colorPairBrandVariation={colorPair} onPress={setColorPair} />
        <Toggle>
          {(isLimitReached, toggle) =>
            draw(() => [
              {
                label: 'Fixed limit 4',
                maxLength: 4,
                // The toggle can only flip, so the guard makes this call one-way: when the flag is
                // already true, another call leaves it true.
                onMaxLengthReached: () => isLimitReached || toggle(),
                // The opposite guard: it flips the flag back only when it is set, so leaving the
                // limit without having reached it does nothing.
                onMaxLengthLeave: () => isLimitReached && toggle(),
                informationText: 'Show error when limit is reached',
                error: isLimitReached ? 'You have reached the limit' : undefined,
              },
            ])
          }
        </Toggle>
        <SelectInputEntity {...countrySelect} label="Country" />
        <SelectInputEntity {...countrySelect} label="Country (Disabled)" disabled />
        {draw(() => [
          { label: 'With placeholder', placeholder: 'Some placeholder', required: true },
          {
            label: 'Disabled',
            placeholder: 'Some placeholder',
            required: true,
            editable: false,
          },
        ])}
        {draw(() => [
          {
            label: 'Multiline',
            placeholder: 'Use more than one line',
            required: true,
            multiline: true,
          },
        ])}
        {draw(() => [
          {
            label: 'Multiline Fixed Height',
            placeholder: 'Fixed height',
            required: true,
            multiline: true,
            fixedHeight: 130,
          },
        ])}
        {draw((value) => [
          { label: 'Show error (X not allowed)', error: getError(value) },
          {
            label: 'With Information',
            informationText: 'Information text that goes on and on until the line breaks',
            ...counter,
          },
        ])}
        {draw(() => [{ label: 'Initial value' }], 'Once upon a time')}
        {draw(() => [{ label: 'Show counter', ...counter }], '1234')}
        {draw(
          (value) => [
            { label: 'Initialized with error (length check)', error: getError(value, longError) },
            {
              label: 'Initialized with error (length check) with counter',
              error: getError(value, longError),
              ...counter,
            },
            {
              label: 'Initialized with error with information text',
              error: getError(value),
              informationText: 'Information text',
              ...counter,
            },
          ],
          'X',
        )}
        {draw(() => [{ label: 'Custom keyboard submit button', returnKeyType: 'done' }])}
        {draw((value) => [
          {
            label: 'Format with inactiveValue (to upper)',
            inactiveValue: value.toLocaleUpperCase(),
            showInactiveValue: true,
          },
        ])}
        {draw(() => [
          { label: 'Ref: A', inputRef: inputA },
          {
            label: 'Ref: Jump to A after end edit',
            // The ref is null while input A is not mounted, and optional chaining then skips the
            // focus call.
            onEndEditing: () => inputA.current?.focus(),
          },
        ])}
        <StringValue>
          {(value, setValue) => {
            // Both inputs of the pair get this value and setter, so typing in the narrow one also
            // updates the wide one. The const assertion keeps returnKeyType as the literal 'done'
            // rather than string.
            const shared = {
              ...colored,
              value,
              onChangeText: setValue,
              simpleInput: true,
              returnKeyType: 'done',
            } as const;
            // The two inputs sit under one label, marked as required by the last argument. Only
            // the wide input receives an error, when the shared text is X; the narrow one has the
            // clear button, which the wide one lacks.
            return drawLabelled(
              'TextInputEntityPlain with custom label',
              (label) => (
                <View style={styles.pair}>
                  <TextInputEntity
                    {...shared}
                    label={label}
                    showClearButton
                    style={styles.narrow}
                  />
                  <TextInputEntity
                    {...shared}
                    label={label}
                    error={getError(value, 'Error')}
                    informationText="X not allowed"
                    style={styles.wide}
                  />
                </View>
              ),
              true,
            );
          }}
        </StringValue>
        <StringValue>
          {(overflow, setOverflow) => (
            <StringValue>
              {(value, setValue) =>
                drawLabelled('TextInputEntity with overfow if value is pasted', (label) => (
                  <TextInputEntity
                    label={label}
                    {...colored}
                    simpleInput
                    maxLength={4}
                    showClearButton
                    returnKeyType="done"
                    value={value}
                    onChangeText={(text) => {
                      // Setting both states makes the overflow line follow ordinary changes too,
                      // so a string from an earlier onOverflow does not linger. An onOverflow call
                      // by itself replaces only the overflow string and leaves value alone.
                      setValue(text);
                      setOverflow(text);
                    }}
                    onOverflow={setOverflow}
                    informationText={`Overflow: ${overflow}`}
                  />
                ))
              }
            </StringValue>
          )}
        </StringValue>
        <StringValue>
          {(value, setValue) =>
            drawLabelled('TextInputEntity with input filter, filtering "#" characters', (label) => (
              <TextInputEntity
                label={label}
                {...colored}
                simpleInput
                showClearButton
                returnKeyType="done"
                value={value}
                onChangeText={setValue}
                inputFilter={(text) => text.replaceAll('#', '')}
              />
            ))
          }
        </StringValue>
      </ScrollView>
    </SceneBackground>
  );
};

/**
 * The flex values split the row 1 to 3 after the gap of 10: a row 410 wide gives 100 to narrow and
 * 300 to wide. The bottom padding of 400 lets the last inputs be scrolled well up the screen.
 */
const styles = StyleSheet.create({
  scene: { paddingTop: 100 },
  content: { paddingBottom: 400 },
  colors: { flexDirection: 'row', justifyContent: 'space-evenly' },
  chosenColor: { fontFamily: StdFontFamily.BOLD },
  labelled: { paddingHorizontal: INPUT_ENTITY_MARGIN },
  pair: { flexDirection: 'row', gap: 10 },
  narrow: { flex: 1 },
  wide: { flex: 3 },
});
