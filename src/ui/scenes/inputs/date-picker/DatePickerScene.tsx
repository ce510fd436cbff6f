import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { DatePicker } from '~/ui/components/form/date-picker/DatePicker';
import type { DatePickerScenePayload } from '~/ui/components/form/date-picker/DatePickerScenePayload';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = SceneProps<DatePickerScenePayload>;

const DatePickerSceneView = ({ route: { params } }: Props) => {
  const answer = useSceneAnswer();
  const { date, showClearButton, onDatePicked, onClearDate, ...pickerProps } = params.payload ?? {};
  return (
    <HubSpokeContainer headerTitle={params.title} onGoBack={() => answer(() => onDatePicked?.())}>
      <View style={styles.calendar}>
        <DatePicker
          {...pickerProps}
          currentDate={date}
          onDayPress={({ timestamp }) => answer(() => onDatePicked?.(new Date(timestamp)))}
        />
      </View>
      {showClearButton && (
        <View style={[styles.bar, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
          <ButtonShy title="Ryd" onPress={() => answer(onClearDate)} />
        </View>
      )}
    </HubSpokeContainer>
  );
};

export const DatePickerScene = sceneConnect(DatePickerSceneView, { sceneType: SceneType.CALENDAR });

const styles = StyleSheet.create({
  calendar: { flex: 1, paddingHorizontal: 20 },
  bar: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
