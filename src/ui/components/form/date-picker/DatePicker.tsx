import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { DatePickerDay } from './DatePickerDay';
import { DatePickerHeader } from './DatePickerHeader';
import { findOpenDay, getMonthWeeks, moveMonth } from './monthDays';

/** A calendar day, and its midnight in UTC in milliseconds. */
type PickedDay = { dateString: string; timestamp: number };

type Props = {
  onDayPress: (day: PickedDay) => void;
  /** Marked when the picker opens; later only presses move the mark. Days are written YYYY-MM-DD. */
  currentDate?: string;
  /** Marks `currentDate` anew when it changes: for a form that may choose another day than was pressed. */
  followsDate?: boolean;
  /** Its month is shown first. Without any date, it is that of the first day that can be picked. */
  initialDate?: DateValue;
  /** Today, unless given. */
  minDate?: DateValue;
  maxDate?: DateValue;
  /** Such as those on which banks are closed. */
  disabledDays?: readonly string[];
};

const testIds = obtainFunctionalTestElements(SceneType.CALENDAR);

/** One month, of which a day is picked. All days are those of UTC, as payments take them. */
export const DatePicker = ({
  onDayPress,
  currentDate,
  followsDate = false,
  initialDate,
  minDate,
  maxDate,
  disabledDays,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const [today] = useState(() => toDateTimeString(Date.now()));
  const firstDay = minDate ? toDateTimeString(minDate) : today;
  const [selectedDay, setSelectedDay] = useState(currentDate || today);
  const [month, setMonth] = useState(() => {
    const isLater = firstDay > today;
    const openDay = findOpenDay(isLater ? firstDay : today, disabledDays);
    return moveMonth(initialDate || currentDate || openDay, 0);
  });
  const [knownDate, setKnownDate] = useState(currentDate);

  const markDay = (day: string) => {
    setSelectedDay(day);
    setMonth(moveMonth(day, 0));
  };
  if (followsDate && currentDate && currentDate !== knownDate) {
    setKnownDate(currentDate);
    markDay(currentDate);
  }

  const lastDay = maxDate && toDateTimeString(maxDate);
  const isDisabled = (day: string) =>
    day < firstDay || Boolean(lastDay && day > lastDay) || Boolean(disabledDays?.includes(day));

  const pickDay = (dateString: string) => {
    markDay(dateString);
    onDayPress({ dateString, timestamp: Date.parse(dateString) });
  };

  return (
    <View style={styles.container} testID={testIds.calendarId}>
      <View style={styles.calendar}>
        <DatePickerHeader
          month={month}
          onMove={(months) => setMonth((shown) => moveMonth(shown, months))}
        />
        {getMonthWeeks(month).map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((day) => {
              const isInMonth = day.startsWith(month.slice(0, 7));
              return isInMonth || !isScreenReaderEnabled ? (
                <DatePickerDay
                  key={day}
                  day={day}
                  isSelected={day === selectedDay}
                  isDisabled={isDisabled(day)}
                  isInMonth={isInMonth}
                  onPress={() => pickDay(day)}
                />
              ) : (
                <View key={day} style={styles.gap} />
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  calendar: { width: '100%', paddingHorizontal: 15 },
  week: { flexDirection: 'row', marginTop: 4 },
  gap: { flex: 1 },
});
