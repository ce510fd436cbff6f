import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useFormValues } from '../adapter/useFormValues';
import { isFieldRequired } from '../validation/getValidationRuleValue';
import type {
  TextFieldEntry,
  TextInputSceneOptions,
  TextInputScenePayload,
} from './TextInputScenePayload';

type Options = TextInputSceneOptions & {
  fields: readonly TextFieldEntry[];
  sceneTitle?: string;
};

/**
 * Texts of the surrounding form are typed on a screen of their own. It has its own copy of them, and
 * hands them back when the customer submits.
 */
export const useTextInputScene = ({ fields, sceneTitle, ...sceneOptions }: Options) => {
  const { navigateRequest } = useAppNavigation();
  const form = useFormValues();
  const getText = (id: string) => form.getValue(id) as string | undefined;

  const openTextInputScene = (focusField?: string) => {
    const payload: TextInputScenePayload = {
      ...sceneOptions,
      fields: fields.map((field) => ({ ...field, value: getText(field.id) })),
      onChangeValues: (values) => {
        for (const { id, onChangeValue } of fields) {
          form.setValue(id, values[id]);
          onChangeValue?.(values[id]);
        }
      },
      ...(focusField !== undefined && { focusField }),
    };
    navigateRequest(MutedSceneProcedures.formTextInputScene(payload, sceneTitle));
  };

  return {
    openTextInputScene,
    getShownText: ({ id, formatValue }: TextFieldEntry) =>
      formatValue ? formatValue(getText(id)) : getText(id),
  };
};

/** For rows of other designs that open the same screen. */
export const useFieldTextInputSceneProps = (options: Options) => {
  const { openTextInputScene, getShownText } = useTextInputScene(options);
  return {
    onPressHandler: () => openTextInputScene(),
    textGroup: options.fields.map(getShownText),
    required: options.fields.some(({ mandatoryFieldConfig }) =>
      isFieldRequired(mandatoryFieldConfig.validationRules),
    ),
  };
};

/** For boxes of other designs: the handler takes the field that was pressed. */
export const useOnBoxInputPressHandler = (options: Options) => {
  const { openTextInputScene } = useTextInputScene(options);
  return ({ id }: Pick<TextFieldEntry, 'id'>) => openTextInputScene(id);
};
