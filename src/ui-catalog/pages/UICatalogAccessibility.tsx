import { StyleSheet, View } from 'react-native';
import { screenReader } from '~/platform/screenReader/screenReader';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { Switch } from '~/ui/components/buttons/Switch';
import { Form } from '~/ui/components/form/adapter/Form';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { SpeedOptionMock } from '~/ui-catalog/kit/paymentDates/SpeedOptionMock';
import { initialValues, threeSpeedsSample } from '~/ui-catalog/kit/paymentDates/speedOptionMocks';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { Toggle } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const dateValues = initialValues(threeSpeedsSample);

/** To be tried with a screen reader. */
export const UICatalogAccessibility = () => (
  <CatalogPage>
    <UICatalogSection text="Switch">
      <Toggle>
        {(value, flip) => (
          <ListRowSwitch title="Log on with PIN" value={value} onValueChange={flip} />
        )}
      </Toggle>
      <View style={styles.row}>
        <TextPlain
          text="Simple switch (text not accessible)"
          fontSize={14}
          accessible={false}
          aria-hidden
          style={styles.text}
        />
        <Toggle>
          {(value, flip) => (
            <Switch value={value} onPress={flip} accessibilityLabel="Test switch" />
          )}
        </Toggle>
      </View>
    </UICatalogSection>
    <UICatalogSection text="DatePicker">
      <Form<object> initialValues={dateValues} onSubmit={doNothing}>
        {() => <SpeedOptionMock speedOptionMock={threeSpeedsSample} />}
      </Form>
    </UICatalogSection>
    <UICatalogSection text="AccessibilityInfo" style={styles.centered}>
      <ButtonPlain title="Press me" onPress={() => screenReader.announce('You pressed me!')} />
    </UICatalogSection>
  </CatalogPage>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 82, paddingHorizontal: 30 },
  text: { flex: 1 },
  centered: { alignItems: 'center', paddingVertical: 20 },
});
