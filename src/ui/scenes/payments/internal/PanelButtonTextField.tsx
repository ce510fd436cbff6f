import { StyleSheet, View } from 'react-native';
import {
  type BackgroundVariation,
  getBackgroundColor,
} from '~/ui/components/form/box-inputs/backgroundVariation';
import { FieldStandIn } from '~/ui/components/form/fields/FieldStandIn';
import type { TextFieldEntry } from '~/ui/components/form/fields/TextInputScenePayload';
import { useTextInputScene } from '~/ui/components/form/fields/useTextInputScene';
import { isFieldRequired } from '~/ui/components/form/validation/getValidationRuleValue';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { PanelButtonContainer } from './PanelButtonContainer';
import { PanelButtonField } from './PanelButtonField';

type Field = TextFieldEntry & { hideRequiredAsterisk?: boolean };

type Props = {
  title: string;
  /** Of the screen on which the fields are typed. */
  sceneTitle: string;
  fields: readonly Field[];
  selected: boolean;
  colorPairBrandVariation: ColorPair;
  bgVariation?: BackgroundVariation;
  /** The form then knows none of the fields' rules. */
  disableFieldStandIn?: boolean;
  disabled?: boolean;
  autoFocus?: boolean;
};

/** A box in a payment's panel whose texts are typed on a screen of their own. */
export const PanelButtonTextField = ({
  title,
  sceneTitle,
  fields,
  selected,
  colorPairBrandVariation,
  bgVariation = 'variation3',
  disableFieldStandIn = false,
  disabled = false,
  autoFocus,
}: Props) => {
  const { openTextInputScene, getShownText } = useTextInputScene({
    fields,
    sceneTitle,
    autoFocus,
    colorPairBrandVariation,
    bgVariation,
  });
  return (
    <PanelButtonContainer
      onPress={() => openTextInputScene()}
      disabled={disabled}
      selected={selected}
      backgroundColor={getBackgroundColor(colorPairBrandVariation, bgVariation)}
    >
      <View style={styles.fields}>
        {fields.map((field) => (
          <PanelButtonField
            key={field.id}
            labelText={title}
            inputDetailText={getShownText(field)}
            colorSwatchForeground={colorPairBrandVariation.fg}
            required={isFieldRequired(field.mandatoryFieldConfig.validationRules)}
            hideRequiredAsterisk={field.hideRequiredAsterisk}
          />
        ))}
      </View>
      {!disableFieldStandIn &&
        fields.map(({ id, mandatoryFieldConfig }) => (
          <FieldStandIn key={id} id={id} mandatoryFieldConfig={mandatoryFieldConfig} />
        ))}
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({ fields: { flex: 1, paddingHorizontal: 14 } });
