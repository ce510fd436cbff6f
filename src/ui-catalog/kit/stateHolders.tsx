import { type ReactNode, useState } from 'react';

type HolderProps<Value, Change> = {
  initialValue?: Value;
  children: (value: Value, change: Change) => ReactNode;
};

/** Keeps a text for a live sample, so that its page needs no state of its own. */
export const StringValue = ({
  initialValue = '',
  children,
}: HolderProps<string, (value: string) => void>) => {
  const [value, setValue] = useState(initialValue);
  return children(value, setValue);
};

type ValueProps<Content> = {
  initialValue?: Content;
  children: (
    value: Content | undefined,
    setValue: (value: Content | undefined) => void,
  ) => ReactNode;
};

export const Value = <Content,>({ initialValue, children }: ValueProps<Content>) => {
  // Wrapped, since a state setter calls a function that it is given.
  const [state, setState] = useState({ value: initialValue });
  return children(state.value, (value) => setState({ value }));
};

export const DateValue = (props: ValueProps<Date>) => <Value {...props} />;

export const Toggle = ({ initialValue = false, children }: HolderProps<boolean, () => void>) => {
  const [value, setValue] = useState(initialValue);
  // The opposite of what is drawn: two flips before the next drawing are one.
  return children(value, () => setValue(!value));
};
