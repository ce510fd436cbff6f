import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { InputRef } from '~/ui/components/form/text-input/TextInputView';
import { TextInputPrime } from '~/ui/components/form/text-input-prime/TextInputPrime';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { StringValue, Toggle } from '~/ui-catalog/kit/stateHolders';

const getError = (text: string) => (text === 'X' ? 'X not allowed' : undefined);

export const UICatalogTextInputPrime = () => {
  const inputA: InputRef = useRef(null);
  return (
    <SceneBackground color={colorScheme.mutedColors.mute1.bg.color} style={styles.scene}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Toggle>
          {(isLimitReached, toggle) => (
            <StringValue>
              {(value, setValue) => (
                <>
                  <TextInputPrime
                    label="Fixed limit"
                    value={value}
                    onChangeText={setValue}
                    maxLength={4}
                    onMaxLengthReached={() => isLimitReached || toggle()}
                    onMaxLengthLeave={() => isLimitReached && toggle()}
                  />
                  {isLimitReached && (
                    <TextPlain text="onMaxLengthReached" fontSize={13} style={styles.note} />
                  )}
                </>
              )}
            </StringValue>
          )}
        </Toggle>
        <StringValue>
          {(value, setValue) => (
            <>
              <TextInputPrime
                label="Ref: Jump to A after end edit"
                value={value}
                onChangeText={setValue}
                onEndEditing={() => inputA.current?.focus()}
              />
              <TextInputPrime
                label="Ref: A"
                value={value}
                onChangeText={setValue}
                inputRef={inputA}
              />
            </>
          )}
        </StringValue>
        <StringValue>
          {(value, setValue) => (
            <TextInputPrime
              label="X not allowed"
              value={value}
              onChangeText={setValue}
              error={getError(value)}
            />
          )}
        </StringValue>
        <StringValue initialValue="Once upon a time">
          {(value, setValue) => (
            <TextInputPrime label="Initial value" value={value} onChangeText={setValue} />
          )}
        </StringValue>
        <StringValue initialValue="1234">
          {(value, setValue) => (
            <TextInputPrime
              label="Show counter"
              value={value}
              onChangeText={setValue}
              showCounter
              counterMaxLength={10}
            />
          )}
        </StringValue>
        <StringValue initialValue="X">
          {(value, setValue) => (
            <TextInputPrime
              label="Initialized with error"
              value={value}
              onChangeText={setValue}
              error={getError(value)}
            />
          )}
        </StringValue>
        <StringValue>
          {(value, setValue) => (
            <TextInputPrime
              label="Custom keyboard submit button"
              value={value}
              onChangeText={setValue}
              returnKeyType="done"
            />
          )}
        </StringValue>
        <StringValue>
          {(value, setValue) => (
            <>
              <TextInputPrime
                label="Format with inactiveValue"
                value={value}
                onChangeText={setValue}
                inactiveValue={`>${value.toLocaleUpperCase()}<`}
              />
              <TextComp text="onMaxLengthReached" fontSize={11} style={styles.note} />
            </>
          )}
        </StringValue>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  scene: { paddingTop: 100 },
  content: { paddingBottom: 100 },
  note: { marginHorizontal: 30 },
});
