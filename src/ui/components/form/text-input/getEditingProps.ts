import { Platform, type TextInputProps } from 'react-native';
import { isTouchScreen } from '~/platform/touchScreen/isTouchScreen';

type EditingProps = Pick<TextInputProps, 'blurOnSubmit' | 'onSubmitEditing' | 'onEndEditing'>;

/**
 * Browsers know no end of editing: there it is the return key. Taking the loss of focus for it would
 * send a customer who presses a button to the next field, or submit what they are about to close. The key
 * also puts away the keyboard that covers a touch screen; elsewhere people go on from the field.
 */
export const getEditingProps = ({ onSubmitEditing, onEndEditing }: EditingProps): EditingProps =>
  Platform.OS === 'web'
    ? {
        ...(!isTouchScreen() && { blurOnSubmit: false }),
        onSubmitEditing: (event) => {
          onSubmitEditing?.(event);
          onEndEditing?.(event);
        },
      }
    : { onSubmitEditing, onEndEditing };
