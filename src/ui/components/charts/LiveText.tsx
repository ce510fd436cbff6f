import { type Ref, useImperativeHandle, useState } from 'react';
import { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';

export type LiveTextHandle = {
  readonly show: (text: string) => void;
  /** Goes back to the text of its own. */
  readonly rest: () => void;
};

type Props = Omit<TextPlainProps, 'text'> & { text?: string; liveRef?: Ref<LiveTextHandle> };

/** A text that changes with every movement of a finger, while nothing around it is drawn again. */
export const LiveText = ({ text, liveRef, ...textProps }: Props) => {
  const [shown, setShown] = useState<string>();
  useImperativeHandle(liveRef, () => ({ show: setShown, rest: () => setShown(undefined) }), []);
  return <TextPlain {...textProps} text={shown ?? text} />;
};
