import { ListRowRecord, type ListRowRecordProps } from '~/ui/components/list-rows/ListRowRecord';
import { FieldStandIn } from './FieldStandIn';
import type { TextFieldEntry, TextInputSceneOptions } from './TextInputScenePayload';
import { useFieldTextInputSceneProps } from './useTextInputScene';

type Props = Omit<ListRowRecordProps, 'textGroup' | 'onPress'> &
  TextInputSceneOptions & {
    fields: readonly TextFieldEntry[];
    sceneTitle?: string;
    hideRequiredAsterix?: boolean;
  };

/** A list row with the texts of one or more fields of the surrounding form. */
export const FieldTextInputListRow = ({
  fields,
  sceneTitle,
  handleSubmitValidation,
  keyboardFieldOptions,
  autoFocus,
  colorPairBrandVariation,
  bgVariation,
  required = false,
  hideRequiredAsterix = false,
  ...rowProps
}: Props) => {
  const scene = useFieldTextInputSceneProps({
    fields,
    sceneTitle,
    handleSubmitValidation,
    keyboardFieldOptions,
    autoFocus,
    colorPairBrandVariation,
    bgVariation,
  });
  const foreground = colorPairBrandVariation?.fg;
  return (
    <>
      {fields.map(({ id, mandatoryFieldConfig }) => (
        <FieldStandIn key={id} id={id} mandatoryFieldConfig={mandatoryFieldConfig} />
      ))}
      <ListRowRecord
        color={foreground?.color}
        colorTextGroup={foreground?.color}
        borderColor={foreground?.shade2}
        requiredAsteriskColor={foreground?.color}
        {...rowProps}
        textGroup={scene.textGroup}
        required={(required || scene.required) && !hideRequiredAsterix}
        onPress={scene.onPressHandler}
      />
    </>
  );
};
