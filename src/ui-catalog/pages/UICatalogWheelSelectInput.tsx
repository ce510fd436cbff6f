import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateUtc } from '~/base/helpers/dates';
import { firstCharUpper } from '~/base/helpers/values';
import { WheelSelectInput } from '~/ui/components/form/wheel-select/WheelSelectInput';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountSectionLabel } from '~/ui/views/account-activity/AccountSectionLabel';

const getNextMonths = () =>
  Array.from({ length: 12 }, (_, index) => {
    const month = dateUtc().add(index + 1, 'month');
    const label = firstCharUpper(month.format('MMM')).replace('.', '');
    return { label, value: label, monthYear: firstCharUpper(month.format('MMMM YYYY')) };
  });

const size = { itemWidth: 50, cursorWidth: 60, optionsOffsetY: 20 };

const renderMonth =
  (color: string) =>
  ({ monthYear }: ReturnType<typeof getNextMonths>[number]) => (
    <AccountSectionLabel text={monthYear} color={color} />
  );

export const UICatalogWheelSelectInput = () => {
  const [months] = useState(getNextMonths);
  const [selected, setSelected] = useState(months.at(-1)?.value);
  const { mute1 } = colorScheme.mutedColors;
  const { actionCenter } = colorScheme.commonColors;
  const strip = { backgroundColor: actionCenter.bg.color };
  return (
    <SceneBackground navHeaderTop>
      <TextPlain text={`selected value: ${selected}`} fontSize={13} style={styles.text} />
      <WheelSelectInput
        {...size}
        options={months}
        value={selected}
        onChange={setSelected}
        height={100}
        colorPair={mute1}
      />
      <Ruler />
      <TextPlain text="Adjust this value when the top changes:" fontSize={13} style={styles.text} />
      <WheelSelectInput
        {...size}
        options={months}
        value={selected}
        height={120}
        colorPair={mute1}
        footerOffsetY={-20}
        renderFooterItem={renderMonth(mute1.fg.color)}
      />
      <View style={strip}>
        <WheelSelectInput {...size} options={months} height={100} colorPair={actionCenter} />
      </View>
      <View style={strip}>
        <WheelSelectInput
          {...size}
          options={months}
          height={120}
          colorPair={actionCenter}
          footerOffsetY={-20}
          renderFooterItem={renderMonth(actionCenter.fg.color)}
        />
      </View>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
