/*
 * Puts a TextPlain inside a handler that is given the value to copy.
 */
import { memo } from 'react';
import { CopyValueHandler } from '~/ui/components/clipboard/CopyValueHandler';
import { noRenderCheck } from './noRenderCheck';
import { TextPlain, type TextPlainProps } from './TextPlain';

type Props = Omit<TextPlainProps, 'text'> & {
  text?: string;
  /** What a long press copies, when it is not the text itself. */
  copyValue?: string;
  copyDescriptionLabel?: string;
};

/**
 * The rule is checked here as well as in TextComp, because otherwise a text that is not drawn
 * would leave its handler behind. An empty copyValue is passed on as it is: only null or undefined
 * falls back to the text.
 */
export const TextPlainCopy = memo(({ copyValue, copyDescriptionLabel, ...textProps }: Props) =>
  noRenderCheck(textProps.noRenderRule, textProps.text) ? null : (
    <CopyValueHandler
      copyValue={copyValue ?? textProps.text ?? ''}
      copyDescriptionLabel={copyDescriptionLabel}
    >
      <TextPlain {...textProps} />
    </CopyValueHandler>
  ),
);
