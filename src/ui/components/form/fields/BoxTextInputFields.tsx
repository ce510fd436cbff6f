import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { BoxGroup } from '../box-inputs/BoxGroup';
import { BoxInput, type BoxInputProps } from '../box-inputs/BoxInput';
import { BoxInputField } from '../box-inputs/BoxInputField';
import type { BackgroundVariation } from '../box-inputs/backgroundVariation';
import { isFieldRequired } from '../validation/getValidationRuleValue';
import { FieldStandIn } from './FieldStandIn';
import type { TextFieldEntry, TextInputSceneOptions } from './TextInputScenePayload';
import { useTextInputScene } from './useTextInputScene';

export type BoxTextFieldEntry = TextFieldEntry & {
  fieldIcon?: IconN80Name;
  hideRequiredAsterix?: boolean;
};

type BoxTextInputFieldsProps = Omit<
  BoxInputProps,
  'value' | 'error' | 'onPress' | 'backgroundColorVariation'
> &
  Omit<TextInputSceneOptions, 'bgVariation'> & {
    fields: readonly BoxTextFieldEntry[];
    sceneTitle?: string;
    backgroundVariation?: BackgroundVariation;
    withBottomMargin?: boolean;
    /** One row for all fields, with title and icon of its own, instead of one for each. */
    mergeFields?: boolean;
    /** Of the one row. */
    hideRequiredAsterix?: boolean;
  };

/** Text fields of the surrounding form, shown as rows of a box and typed on a screen of their own. */
export const BoxTextInputFields = ({
  fields,
  title,
  titleIcon,
  sceneTitle,
  handleSubmitValidation,
  keyboardFieldOptions,
  autoFocus,
  colorPairBrandVariation,
  backgroundVariation,
  withBottomMargin = true,
  mergeFields = false,
  required = false,
  hideRequiredAsterix = false,
  ...rowProps
}: BoxTextInputFieldsProps) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const { openTextInputScene, getShownText } = useTextInputScene({
    // What the row complains of would still stand there while the customer types.
    fields: fields.map(({ error, ...field }) => field),
    sceneTitle,
    handleSubmitValidation,
    keyboardFieldOptions,
    autoFocus: isScreenReaderEnabled ? false : autoFocus,
    colorPairBrandVariation,
    bgVariation: backgroundVariation,
  });
  const isRequired = ({ mandatoryFieldConfig }: BoxTextFieldEntry) =>
    isFieldRequired(mandatoryFieldConfig.validationRules);

  if (mergeFields) {
    return (
      <>
        {fields.map(({ id, mandatoryFieldConfig }) => (
          <FieldStandIn key={id} id={id} mandatoryFieldConfig={mandatoryFieldConfig} />
        ))}
        <BoxInput
          {...rowProps}
          colorPairBrandVariation={colorPairBrandVariation}
          backgroundColorVariation={backgroundVariation}
          title={title}
          titleIcon={titleIcon}
          value={fields.map(getShownText)}
          required={(required || fields.some(isRequired)) && !hideRequiredAsterix}
          onPress={() => openTextInputScene(fields[0]?.id)}
        />
      </>
    );
  }
  return (
    <BoxGroup
      colorPairBrandVariation={colorPairBrandVariation}
      backgroundColorVariation={backgroundVariation}
      withBottomMargin={withBottomMargin}
    >
      {fields.map((field) => (
        <BoxInputField
          {...rowProps}
          key={field.id}
          id={field.id}
          mandatoryFieldConfig={field.mandatoryFieldConfig}
          title={field.mandatoryFieldConfig.label}
          titleIcon={field.fieldIcon}
          value={[getShownText(field)]}
          required={isRequired(field) && !field.hideRequiredAsterix}
          error={field.error}
          onPress={() => openTextInputScene(field.id)}
        />
      ))}
    </BoxGroup>
  );
};
