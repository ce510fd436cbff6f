import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { FieldTextInputValidator } from '~/ui/components/form/fields/FieldTextInputValidator';
import { styling } from '~/ui/components/layout/styling';
import { ListRowRecord } from '~/ui/components/list-rows/ListRowRecord';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { ListRowTouch, type ListRowTouchProps } from '~/ui/components/list-rows/ListRowTouch';
import type { EnvironmentSwitcherFormValues } from '../EnvironmentSwitcherFormValues';
import { ENV_COLOR_API } from '../environmentColors';

const rowShape = { minHeight: 50, stretchBorder: true } as const;

export const SWITCHER_BUTTON_WIDTH = 76;

type SwitchRowProps = {
  title: string;
  value: boolean;
  onChange: (value: boolean) => void;
  testID?: string;
};

export const SwitchRow = ({ onChange, ...props }: SwitchRowProps) => (
  <ListRowSwitch {...rowShape} {...props} onValueChange={onChange} />
);

type RecordRowProps = { title: string; value?: string; onPress: () => void; testID?: string };

/** Its value is chosen on a screen of its own. */
export const RecordRow = ({ value, ...props }: RecordRowProps) => (
  <ListRowRecord {...rowShape} {...props} textGroup={[value]} colorTextGroup={ENV_COLOR_API} />
);

type TextFieldProps = { name: keyof EnvironmentSwitcherFormValues; label: string };

export const TextField = ({ name, label }: TextFieldProps) => (
  <FieldTextInputValidator
    id={name}
    mandatoryFieldConfig={{ label, validationRules: [] }}
    accessibilityErrorInInputFieldLabel=""
    accessibilityInputFieldInformationLabel=""
  />
);

type ListRowButtonProps = Omit<ListRowTouchProps, 'renderRightComponent'> & {
  buttonTitle: string;
  buttonType?: ComponentProps<typeof ButtonPlain>['type'];
  buttonMinWidth?: number;
};

/** The whole row is the button that it shows at its right end. */
export const ListRowButton = ({
  buttonTitle,
  buttonType = 'outline',
  buttonMinWidth = SWITCHER_BUTTON_WIDTH,
  ...row
}: ListRowButtonProps) => (
  <ListRowTouch
    {...rowShape}
    {...row}
    renderRightComponent={() => (
      <View style={[styles.button, { paddingRight: getRightMargin(row.insideBox) }]}>
        <ButtonPlain
          viewButton
          title={buttonTitle}
          type={buttonType}
          size="small"
          style={{ minWidth: buttonMinWidth }}
        />
      </View>
    )}
  />
);

const getRightMargin = (insideBox = false) => (insideBox ? 20 : styling.listItem.paddingHorizontal);

const styles = StyleSheet.create({ button: { justifyContent: 'center' } });
