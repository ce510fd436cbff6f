import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { growingWithText, withoutOutline } from '~/ui/components/form/text-input/browserInputStyle';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AttachmentSlotContainer } from '../attachments/AttachmentSlotContainer';
import type { UploadAttachmentItem } from '../attachments/useFileInputUploader';
import { communicationStyles } from '../communicationStyles';
import {
  BAR_HEIGHT,
  BAR_HEIGHT_PADDING_VERTICAL,
  BAR_MARGIN,
  MAX_INPUT_HEIGHT,
  MESSAGE_FONT_SIZE,
  MESSAGE_MAX_WIDTH,
  MESSAGE_MIN_HEIGHT,
  messageBorderRadius,
  SLOT_BOUNDING_BOX_HEIGHT,
} from '../messageMeasures';
import { BackgroundLayer } from './BackgroundLayer';
import { LayoutHelper } from './LayoutHelper';
import { PlaceHolder } from './PlaceHolder';
import { RoundButton } from './RoundButton';
import { UnsentNote } from './UnsentNote';

const FADE = { duration: 200 };

type Props = {
  /** Tells whether the bank has taken the message; one that it hasn't returns to the field. */
  onPress: (text: string, textWidth: number) => Promise<boolean>;
  blockSendInput: boolean;
  /** Only as the bar is first shown. */
  shouldAutoFocus: boolean;
  /** Of the layer behind the bar. */
  sendBackgrondAnimatedValue: SharedValue<number>;
  onAddAttachmentPress: () => void;
  uploadAttachmentItems: readonly UploadAttachmentItem[];
  onRemoveAttachment: (viewId: string) => void;
  onHeightChange: (height: number) => void;
};

/** Where the customer writes. */
export const SendButtonView = ({
  onPress,
  blockSendInput,
  shouldAutoFocus,
  sendBackgrondAnimatedValue,
  onAddAttachmentPress,
  uploadAttachmentItems,
  onRemoveAttachment,
  onHeightChange,
}: Props) => {
  const { labels, generalLabels } = useLabelProvider<
    'messageInputPlaceholderLabel' | 'actionSheetUploadTitle'
  >(SceneType.COMMUNICATION_THREAD);
  const [text, setText] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const textWidth = useRef(0);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const placeholder = useSharedValue(1);
  const [isFocusedAtFirst] = useState(shouldAutoFocus);

  useEffect(() => {
    if (isFocusedAtFirst) {
      input.current?.focus();
    }
  }, [isFocusedAtFirst]);

  const send = async () => {
    setText('');
    setHasFailed(false);
    const width = textWidth.current;
    textWidth.current = 0;
    if (Platform.OS === 'web') {
      // There the press has taken the focus from the text field.
      input.current?.focus();
    }
    if (!(await onPress(text, width))) {
      // Nothing that the customer has written since is lost either.
      setText((newText) => [text, newText].filter(Boolean).join('\n'));
      setHasFailed(true);
      placeholder.set(0);
    }
  };

  const outline = useAnimatedStyle(() => ({ opacity: 1 - placeholder.get() }));
  const { dark } = colorScheme.foregroundColors;
  const white = colorScheme.staticColors.white.color;
  return (
    <View
      style={styles.bar}
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
    >
      <BackgroundLayer opacity={sendBackgrondAnimatedValue} />
      {hasFailed && <UnsentNote />}
      <View style={{ marginTop: uploadAttachmentItems.length * SLOT_BOUNDING_BOX_HEIGHT }}>
        <AttachmentSlotContainer
          uploadAttachmentItems={uploadAttachmentItems}
          onRemove={onRemoveAttachment}
        />
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.outline,
            communicationStyles.shadowInput,
            { borderColor: colorScheme.actionColors.action.bg.color },
            outline,
          ]}
        />
        <TextInput
          allowFontScaling={false}
          ref={input}
          multiline
          value={text}
          onChangeText={setText}
          accessibilityLabel={labels.messageInputPlaceholderLabel}
          onFocus={() => {
            sendBackgrondAnimatedValue.set(withTiming(0, FADE));
            placeholder.set(withTiming(0, FADE));
          }}
          onBlur={() => {
            if (!text) {
              placeholder.set(withTiming(1, FADE));
            }
          }}
          style={[
            styles.input,
            communicationStyles.shadowInput,
            { color: dark.color, borderColor: dark.shade2, backgroundColor: white },
          ]}
        />
      </View>
      <PlaceHolder opacity={placeholder} text={labels.messageInputPlaceholderLabel} />
      <RoundButton
        side="left"
        icon="clips"
        color={dark.color}
        backgroundColor={white}
        accessibilityLabel={labels.actionSheetUploadTitle}
        onPress={onAddAttachmentPress}
      />
      <RoundButton
        side="right"
        icon="paperplane"
        color={colorScheme.brandColors.brandCTA.fg.color}
        backgroundColor={colorScheme.brandColors.brandCTA.bg.color}
        accessibilityLabel={generalLabels.submitButtonTitle}
        disabled={blockSendInput || uploadAttachmentItems.some(({ uploadReady }) => !uploadReady)}
        onPress={() => {
          if (text) {
            void send();
          }
        }}
      />
      <LayoutHelper
        inputValue={text}
        onWidthChange={(width) => {
          textWidth.current = width;
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    minHeight: BAR_HEIGHT,
    paddingTop: BAR_HEIGHT_PADDING_VERTICAL,
    paddingBottom: BAR_HEIGHT_PADDING_VERTICAL,
    paddingHorizontal: BAR_MARGIN,
  },
  outline: {
    margin: -1,
    borderWidth: 1,
    borderRadius: messageBorderRadius + 1,
    pointerEvents: 'none',
  },
  input: {
    ...withoutOutline,
    ...growingWithText,
    width: MESSAGE_MAX_WIDTH,
    minHeight: MESSAGE_MIN_HEIGHT,
    maxHeight: MAX_INPUT_HEIGHT,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: messageBorderRadius,
    fontFamily: StdFontFamily.REGULAR,
    fontSize: MESSAGE_FONT_SIZE,
    textAlignVertical: 'center',
  },
});
