import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  compileTemplateTextInputErrorAccessibilityLabel,
  compileTemplateTextInputInformationAccessibilityLabel,
} from '~/content/labels/labelTemplates';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { TextPlainProps } from '~/ui/components/text/TextPlain';
import { INFO_ERROR_SPACE } from './inputEntitySizes';
import { TextLabel } from './TextLabel';

export const InputEntityFooter = ({ children }: { children?: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

type ErrorProps = {
  error?: string;
  color?: string;
  accessibilityLabel?: string;
  textProps?: TextPlainProps;
};

export const TextInputEntityError = ({
  error,
  color,
  accessibilityLabel,
  textProps,
}: ErrorProps) => (
  <View style={styles.error}>
    <Icon80 name="warningCircle" color={color} style={styles.errorIcon} />
    <TextLabel
      text={error}
      color={color}
      accessibilityLabel={accessibilityLabel}
      {...textProps}
      style={[styles.errorText, textProps?.style]}
    />
  </View>
);

export const TextInputEntityInformation = (props: TextPlainProps) => (
  <View style={styles.information}>
    <TextLabel {...props} />
  </View>
);

export type InformationErrorProps = {
  error?: string;
  hideErrorMessage?: boolean;
  informationText?: string;
  hideInformationText?: boolean;
  /** Label templates that say which field an error or information belongs to. */
  accessibilityErrorInInputFieldLabel?: string;
  accessibilityInputFieldInformationLabel?: string;
};

type Props = InformationErrorProps & {
  /** By which the field refers to its error or information. */
  id?: string;
  fieldLabel?: string;
  errorColor?: string;
  color?: string;
};

/** An error takes the place of the information. */
export const InputEntityInformationError = ({
  id,
  fieldLabel,
  error,
  hideErrorMessage,
  informationText,
  hideInformationText,
  errorColor,
  color,
  accessibilityErrorInInputFieldLabel: errorTemplate,
  accessibilityInputFieldInformationLabel: informationTemplate,
}: Props) => {
  const shownError = !hideErrorMessage && Boolean(error) && error;
  const shownInformation =
    !shownError && !hideInformationText && Boolean(informationText) && informationText;
  const spokenError =
    shownError && fieldLabel && errorTemplate
      ? compileTemplateTextInputErrorAccessibilityLabel(errorTemplate, {
          fieldLabel,
          error: shownError,
        })
      : undefined;
  useAnnouncement(spokenError || shownError);
  return (
    <View id={id} style={styles.fill}>
      {shownError && (
        <TextInputEntityError
          error={shownError}
          color={errorColor}
          accessibilityLabel={spokenError}
        />
      )}
      {shownInformation && (
        <TextInputEntityInformation
          text={shownInformation}
          color={color}
          accessibilityLabel={
            fieldLabel && informationTemplate
              ? compileTemplateTextInputInformationAccessibilityLabel(informationTemplate, {
                  fieldLabel,
                  informationText: shownInformation,
                })
              : undefined
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { flexDirection: 'row', minHeight: 20 },
  error: { flexDirection: 'row', paddingTop: 2, paddingBottom: INFO_ERROR_SPACE },
  errorIcon: { marginRight: 4 },
  errorText: { flex: 1, paddingTop: 2 },
  information: { flexDirection: 'row', paddingTop: 4, paddingBottom: INFO_ERROR_SPACE },
});
