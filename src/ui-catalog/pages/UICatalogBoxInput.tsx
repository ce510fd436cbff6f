/*
 * Renders a scrolling sample page of box inputs: single, grouped, coloured, detached and select
 * boxes. The props that samples have in common sit in module constants and are spread into each
 * box, with props written after the spread overriding them. Two pieces of state drive the page: an
 * on/off flag in the page component, passed to the single boxes and to the first switch of the
 * group, and a chosen number inside the select samples.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxInputDetached } from '~/ui/components/form/box-inputs/BoxInputDetached';
import { BoxInputSwitch } from '~/ui/components/form/box-inputs/BoxInputSwitch';
import { BoxSelectInput } from '~/ui/components/form/box-inputs/BoxSelectInput';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { renderArrow, SingleBoxes } from '~/ui-catalog/kit/boxInputs/SingleBoxes';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

/**
 * The value is part of these props, so samples differ only in what follows the spread: a later
 * title="Label (disabled)" replaces 'Label'.
 */
const box = {
  title: 'Label',
  titleIcon: 'calendarFill',
  value: ['Value 1'],
  onPress: doNothing,
} as const;
/**
 * Holds no value, unlike the props above, so a sample can pass a date or leave it out to show the
 * empty box.
 */
const dateBox = {
  title: 'Label',
  titleIcon: 'bankBuilding',
  buttonIcon: 'calendarFill',
  onPress: doNothing,
} as const;

/**
 * Pairs a brand colour with 'variation2' so that the two are set together. The const assertion
 * keeps 'variation2' a literal type instead of widening it to string.
 */
const colorBoxes = (colorPairBrandVariation: ColorPairBrandVariation) =>
  ({ colorPairBrandVariation, backgroundColorVariation: 'variation2' }) as const;

/**
 * The single box takes the colours itself. Inside the group only BoxGroup receives them, and its
 * two boxes are given none of their own.
 */
const ColoredBoxes = ({ colorPair }: { colorPair: ColorPairBrandVariation }) => {
  const colors = colorBoxes(colorPair);
  return (
    <>
      <BoxInput {...box} {...colors} renderRightComponent={renderArrow(false)} />
      <BoxGroup {...colors}>
        <BoxInput {...box} />
        <BoxInput {...box} required />
      </BoxGroup>
    </>
  );
};

/**
 * The three selects spread the same object, so choosing B in one sets value to 2 and all of them
 * show it.
 */
const Selects = () => {
  // Has to start as one of the option values, 1 or 2, for a label to match.
  const [value, setValue] = useState(1);
  const { payment } = colorScheme.commonColors;
  const select = {
    title: 'Select',
    options: [
      { label: 'A', value: 1 },
      { label: 'B', value: 2 },
    ],
    value,
    onChange: setValue,
  };
  return (
    <>
      <BoxSelectInput {...select} />
      <View style={[styles.samples, { backgroundColor: payment.bg.color }]}>
        <BoxSelectInput {...select} {...colorBoxes(payment)} />
        <BoxSelectInput {...select} {...colorBoxes(payment)} error="Some error" />
      </View>
    </>
  );
};

export const UICatalogBoxInput = () => {
  const [isOn, setIsOn] = useState(false);
  // Ignores any argument and negates the flag of the current render: false gives true, and the
  // group's switch title then reads "Label (true)".
  const flip = () => setIsOn(!isOn);
  // Each brand colour serves twice, as the section's backdrop and as the colour pair of the boxes
  // on it.
  const { payment, investment } = colorScheme.commonColors;
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <UICatalogSection text="BoxInput (Single)" style={styles.samples}>
          <SingleBoxes isOn={isOn} flip={flip} />
        </UICatalogSection>
        <UICatalogSection text="BoxGroup" style={styles.samples}>
          <BoxGroup>
            <BoxInput {...box} />
            <BoxInput {...box} />
            <BoxInput {...box} title="Label (disabled)" disabled />
            <BoxInputSwitch
              title={`Label (${isOn})`}
              titleIcon="calendarFill"
              value={isOn}
              onValueChange={flip}
            />
            <BoxInputSwitch
              title={`Label (disabled) (${isOn})`}
              titleIcon="calendarFill"
              value
              disabled
              onValueChange={doNothing}
            />
          </BoxGroup>
          <BoxGroup>
            <BoxInput {...box} />
            <BoxInput {...box} />
            <BoxInput {...box} title="Label (disabled)" disabled />
          </BoxGroup>
        </UICatalogSection>
        <UICatalogSection
          text="Color test"
          style={[styles.samples, { backgroundColor: payment.bg.color }]}
        >
          <ColoredBoxes colorPair={payment} />
          <BoxInputDetached {...dateBox} {...colorBoxes(payment)} value="10/12/2022" />
        </UICatalogSection>
        <UICatalogSection
          text="Color test 2"
          style={[styles.samples, { backgroundColor: investment.bg.color }]}
        >
          <ColoredBoxes colorPair={investment} />
        </UICatalogSection>
        <UICatalogSection text="BoxInputDetached" style={styles.samples}>
          <BoxInputDetached title="Label" value="Value 1" onPress={doNothing} />
          <BoxInputDetached {...dateBox} value="10/12/2022" note="Standard" required />
          <BoxInputDetached {...dateBox} value="10/12/2022" disabled />
          <BoxInputDetached {...dateBox} disabled />
        </UICatalogSection>
        <UICatalogSection text="BoxSelectInput" style={styles.samples}>
          <Selects />
        </UICatalogSection>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ samples: { paddingVertical: 10 } });
