import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

type Load<Props extends object = object> = () => Promise<ComponentType<Props>>;

/** What has come, by the function that loads it. */
const components = new WeakMap<Load, ComponentType<object>>();

const loadOnce = async (load: Load) => {
  const component = components.get(load) ?? (await load());
  components.set(load, component);
  return component;
};

/** Fails if it can't be had. One lost packet is no reason to. */
export const loadNow = <Props extends object>(load: Load<Props>) =>
  loadOnce(load as Load).catch(() => loadOnce(load as Load));

/** Loads what is likely to be drawn next, so that it appears at once. If it doesn't come now, it loads then. */
export const loadAhead = <Props extends object>(load: Load<Props>) => {
  loadOnce(load as Load).catch(() => undefined);
};

type LoaderProps = { load: Load; fallback: ReactNode; componentProps: object };

const Loader = ({ load, fallback, componentProps }: LoaderProps) => {
  const [Component, setComponent] = useState(() => components.get(load));
  const [failure, setFailure] = useState<{ error: unknown }>();
  const isLoaded = Boolean(Component);

  useEffect(() => {
    if (isLoaded) {
      return;
    }
    let isMounted = true;
    loadNow(load).then(
      (component) => isMounted && setComponent(() => component),
      (error: unknown) => isMounted && setFailure({ error }),
    );
    return () => {
      isMounted = false;
    };
  }, [load, isLoaded]);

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
  load: Load<Props>,
  fallback: ReactNode = null,
): ComponentType<Props> => {
  return (props: Props) => (
    <Loader load={load as Load} fallback={fallback} componentProps={props} />
  );
};
