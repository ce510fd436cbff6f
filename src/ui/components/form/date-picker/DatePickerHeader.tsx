import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dateUtc } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { toCalendarLocale } from '~/content/locale/calendarLocales';
import { useChangeAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** Any day of it. */
  month: string;
  onMove: (months: 1 | -1) => void;
};

const weekdays = [1, 2, 3, 4, 5, 6, 0];

/** The month with the buttons to the next ones, and the names of the weekdays. */
export const DatePickerHeader = ({ month, onMove }: Props) => {
  const { monthNames, dayNamesShort } = toCalendarLocale(useIntl().dateLocale);
  const { generalLabels } = useLabelProvider();
  const { color } = colorScheme.foregroundColors.dark;
  const date = dateUtc(month);
  const title = `${monthNames[date.month()]} ${date.year()}`;
  useChangeAnnouncement(title);

  const renderArrow = (iconName: 'chevronLeft' | 'chevronRight', label: string) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${generalLabels.accessibilityDoubleTapToSwitch}`}
      onPress={() => onMove(iconName === 'chevronLeft' ? -1 : 1)}
      style={styles.arrow}
    >
      <Icon80 name={iconName} color={color} />
    </TouchableOpacity>
  );
  return (
    <>
      <View style={styles.months}>
        {renderArrow('chevronLeft', generalLabels.accessibilityCalendarPreviousMonth)}
        <TextPlain
          text={title}
          fontSize={19}
          color={color}
          numberOfLines={1}
          accessibilityRole="header"
          style={styles.title}
        />
        {renderArrow('chevronRight', generalLabels.accessibilityCalendarNextMonth)}
      </View>
      <View aria-hidden style={styles.weekdays}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={styles.cell}>
            <TextComp
              text={dayNamesShort[weekday]}
              fontSize={16}
              color={color}
              style={styles.weekday}
            />
          </View>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  months: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 10,
    paddingBottom: 5,
    paddingHorizontal: 6,
  },
  // Browsers know no touch area beyond an element.
  arrow: { padding: 16, margin: -16 },
  title: { fontFamily: StdFontFamily.BOLD, margin: 10 },
  weekdays: { flexDirection: 'row', marginTop: 7, marginBottom: 2 },
  cell: { flex: 1, alignItems: 'center' },
  weekday: {
    width: 32,
    marginTop: 4,
    marginBottom: 7,
    textAlign: 'center',
    fontFamily: StdFontFamily.BOLD,
  },
});
