import { StyleSheet, View } from 'react-native';
import type { TinkProviderField } from '~/api/types/tink';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { convertToTarnField } from './convertToTarnField';
import { getTextFieldEntry } from './getTextFieldEntry';
import { getFieldId } from './loginFields';

type Props = { fields: readonly TinkProviderField[]; requiredMessage: string };

/** The login form of another bank, in boxes. */
export const LoginFieldBoxes = ({ fields, requiredMessage }: Props) =>
  fields.map((field, index) => {
    const id = getFieldId(index);
    const config = convertToTarnField(field, requiredMessage);
    return (
      <View key={id}>
        {Boolean(field.helpText) && (
          <TextPlain text={field.helpText ?? ''} fontSize={13} style={styles.help} />
        )}
        {config.options ? (
          <BoxSelectInputField
            id={id}
            mandatoryFieldConfig={config}
            options={config.options}
            sceneTitle={config.label}
          />
        ) : (
          <BoxTextInputFields
            fields={[getTextFieldEntry(id, field, config)]}
            title={config.label}
            sceneTitle=""
            autoFocus
          />
        )}
      </View>
    );
  });

const styles = StyleSheet.create({ help: { paddingHorizontal: 30, paddingBottom: 8 } });
