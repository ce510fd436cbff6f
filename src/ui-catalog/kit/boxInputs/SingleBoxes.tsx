/*
 * Lists box inputs in their many states: filled, empty, with errors, detached, as switches and as
 * radios. The on/off state comes from the caller and is shared by the switches, while the radios
 * keep their own choice. The remaining boxes have fixed values.
 */
import { useState } from 'react';
import { BoxInput, type BoxInputProps } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxInputDetached } from '~/ui/components/form/box-inputs/BoxInputDetached';
import { BoxInputRadio } from '~/ui/components/form/box-inputs/BoxInputRadio';
import { BoxInputSwitch } from '~/ui/components/form/box-inputs/BoxInputSwitch';
import { TouchIcon, TouchIconContainer } from '~/ui/components/list-rows/TouchIconContainer';
import { doNothing } from '../sampleTexts';

/**
 * Takes the place of the arrow first and returns the render function that BoxInput calls with its
 * colour, so the arrow takes the colour that the box hands over.
 */
export const renderArrow =
  (insideBox: boolean): BoxInputProps['renderRightComponent'] =>
  ({ color }) => (
    <TouchIconContainer insideBox={insideBox}>
      <TouchIcon iconName="arrowAway" color={color} />
    </TouchIconContainer>
  );

/**
 * The caller owns the value: flip must change isOn, or the switches stay as they are.
 */
type Props = { isOn: boolean; flip: () => void };

/**
 * The spread comes last, so a sample can replace the icon or the handler. A sample without a value
 * passes none, which differs from passing an empty list.
 */
const Sample = (props: BoxInputProps) => (
  <BoxInput titleIcon="calendarFill" onPress={doNothing} {...props} />
);

/**
 * Without a value it shows the empty state of the same input.
 */
const DateSample = ({ value }: { value?: string }) => (
  <BoxInputDetached
    title="Label"
    titleIcon="bankBuilding"
    buttonIcon="calendarFill"
    value={value}
    onPress={doNothing}
  />
);

/**
 * Just the third has a subtitle, so both heights of a radio can be compared.
 */
const radios = [
  { id: '1', title: 'BoxInputRadio 1' },
  { id: '2', title: 'BoxInputRadio 2' },
  { id: '3', title: 'BoxInputRadio 3', subtitle: 'Some subtitle' },
];

/**
 * Returns an array with no wrapper, so the radios become direct neighbours of the boxes above
 * them.
 */
const RadioSamples = () => {
  // Holds one id and not a flag for each radio, so two can't be selected at once. It must begin
  // with an id from the list for a radio to be selected at the start.
  const [chosen, setChosen] = useState('1');
  return radios.map(({ id, ...texts }) => (
    <BoxInputRadio key={id} {...texts} selected={id === chosen} onPress={() => setChosen(id)} />
  ));
};

export const SingleBoxes = ({ isOn, flip }: Props) => {
  // The constant assertion keeps the icon name a literal type, which a plain object would widen to
  // string. As the switches share these properties, pressing one turns them all, and a title goes
  // from "Label (false)" to "Label (true)".
  const switchProps = { titleIcon: 'calendarFill', value: isOn, onValueChange: flip } as const;
  return (
    <>
      <Sample title="Label" value={['Value 1']} required renderRightComponent={renderArrow(true)} />
      <Sample title="Empty value list" value={[]} />
      <DateSample value="10/12/2022" />
      <DateSample />
      <Sample title="Empty value list" value={[]} />
      <BoxInputSwitch {...switchProps} title="Switch with clearBackground" clearBackground />
      <BoxInputSwitch {...switchProps} title={`Label (${isOn})`} />
      <Sample title="Empty value list" value={[]} />
      <Sample title="Reject empty value" value={['1', '', '3']} />
      <Sample title="Label" value={['Value 1', 'Value 2']} />
      <Sample
        title="Label"
        value={['Value 1', 'Value 2', 'Value 3']}
        renderRightComponent={renderArrow(true)}
      />
      <Sample title="Show error" value={['1', '', '2']} error="Some error " />
      <Sample title="Undefined value with error" error="Some error " />
      <BoxInputSwitch {...switchProps} title={`Label (${isOn})`} />
      <RadioSamples />
    </>
  );
};
