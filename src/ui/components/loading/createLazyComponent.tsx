import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

type LazyFile = {
  readonly load: () => Promise<ComponentType<object>>;
  component?: ComponentType<object>;
};

type LoaderProps = { file: LazyFile; fallback: ReactNode; componentProps: object };

const Loader = ({ file, fallback, componentProps }: LoaderProps) => {
  const [Component, setComponent] = useState(() => file.component);
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (file.component) {
      return;
    }
    let isMounted = true;
    const show = (component: ComponentType<object>) => {
      file.component = component;
      if (isMounted) {
        setComponent(() => component);
      }
    };
    // One lost packet is no reason to show an error.
    file
      .load()
      .catch(file.load)
      .then(show, (error: unknown) => isMounted && setFailure({ error }));
    return () => {
      isMounted = false;
    };
  }, [file]);

  if (failure) {
    throw failure.error;
  }
  return Component ? <Component {...componentProps} /> : fallback;
};

/**
 * A component whose file loads when it is first drawn. React's own `lazy` holds back what it has
 * loaded until 300 ms after the last fallback, and never tries again after a failure.
 */
export const createLazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fallback: ReactNode = null,
): ComponentType<Props> => {
  const file = { load } as LazyFile;
  return (props: Props) => <Loader file={file} fallback={fallback} componentProps={props} />;
};
