import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type DateValue, dateUtc, toDateTimeString } from '~/base/helpers/dates';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { TransactionsDateRangePayload } from '~/ui/scenes/trading/shared/transactionFilter';

type DateRangeForm = { startDate?: DateValue; endDate?: DateValue };

type Labels = {
  submitButton: string;
  mandatoryFormFields: Record<'startDate' | 'endDate', MandatoryFieldConfig>;
};

const FIRST_DAY = '1970-01-01';

const TransactionsDateRange = ({ route }: SceneProps<TransactionsDateRangePayload>) => {
  const { transactionDateRange, onComplete } = route.params.payload;
  const { labels } = useLabelProvider<Labels>();
  const { startDate, endDate } = labels.mandatoryFormFields;
  const answer = useSceneAnswer();
  const [today] = useState(() => dateUtc().toDate());
  const [initialValues] = useState<DateRangeForm>(transactionDateRange ?? { endDate: today });
  const mute = colorScheme.mutedColors.mute1;
  const submit = ({ startDate: first, endDate: last }: DateRangeForm) => {
    if (first && last) {
      answer(() =>
        onComplete({ startDate: toDateTimeString(first), endDate: toDateTimeString(last) }),
      );
    }
  };
  const days = { minDate: FIRST_DAY, maxDate: today, boxDetached: false };
  return (
    <HubSpokeContainer backgroundColor={mute.bg.color}>
      <Form<DateRangeForm> initialValues={initialValues} onSubmit={submit}>
        {({ handleSubmit, hasValidationErrors }) => (
          <View style={{ flex: 1 }}>
            <ScrollView contentContainerStyle={{ paddingTop: 20 }}>
              <BoxGroup>
                <BoxInputDatePickerField
                  {...days}
                  id="startDate"
                  mandatoryFieldConfig={startDate}
                />
                <BoxInputDatePickerField {...days} id="endDate" mandatoryFieldConfig={endDate} />
              </BoxGroup>
            </ScrollView>
            <SceneFooterButton
              title={labels.submitButton}
              backgroundColor={mute.bg.color}
              disabled={hasValidationErrors}
              onPress={handleSubmit}
            />
          </View>
        )}
      </Form>
    </HubSpokeContainer>
  );
};

/** The first and the last day of a period. */
export const CustodyTransactionsDateRangeScene = sceneConnect(TransactionsDateRange, {
  sceneType: SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
});
