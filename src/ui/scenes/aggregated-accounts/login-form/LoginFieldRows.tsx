import { StyleSheet, View } from 'react-native';
import type { TinkProviderField } from '~/api/types/tink';
import { FieldTextInputListRow } from '~/ui/components/form/fields/FieldTextInputListRow';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { convertToTarnField } from './convertToTarnField';
import { getTextFieldEntry } from './getTextFieldEntry';
import { isInstruction } from './isInstruction';
import { getFieldId } from './loginFields';

type Props = { fields: readonly TinkProviderField[]; requiredMessage: string };

/** What another bank asks for once more, in rows: fields, and instructions between them. */
export const LoginFieldRows = ({ fields, requiredMessage }: Props) =>
  fields.map((field, index) => {
    const id = getFieldId(index);
    if (isInstruction(field)) {
      return <TextPlain key={id} text={field.value ?? ''} style={styles.instruction} />;
    }
    const config = convertToTarnField(field, requiredMessage);
    return (
      <View key={id}>
        {Boolean(field.helpText) && (
          <TextPlain text={field.helpText ?? ''} fontSize={13} style={styles.help} />
        )}
        {config.options ? (
          <FieldSelectListRow id={id} mandatoryFieldConfig={config} options={config.options} />
        ) : (
          <FieldTextInputListRow
            fields={[getTextFieldEntry(id, field, config)]}
            title={config.label}
            sceneTitle={config.label}
            autoFocus
          />
        )}
      </View>
    );
  });

const styles = StyleSheet.create({
  instruction: { textAlign: 'center', paddingHorizontal: 30, paddingVertical: 16 },
  help: { paddingHorizontal: 30, paddingVertical: 12 },
});
