import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { keepTrying } from '~/ui/components/loading/keepTrying';
import { dialogSelector } from './dialogReducer';

const OpenDialogs = createLazyComponent(async () => {
  const { OpenDialogs: component } = await keepTrying(() => import('./OpenDialogs'));
  return component;
});

/** Milliseconds after which the app has started, on any phone. */
const START = 3000;

/**
 * The layer above the app's screens with all open dialogs. The start does without it; then it loads
 * also before there is a dialog, which may have to tell that the network is gone.
 */
export const DialogView = () => {
  const hasDialogs = useSelector(dialogSelector.dialogs).length > 0;
  const [isNeeded, setIsNeeded] = useState(hasDialogs);
  if (hasDialogs && !isNeeded) {
    setIsNeeded(true);
  }

  useEffect(() => {
    const timer = setTimeout(() => setIsNeeded(true), START);
    return () => clearTimeout(timer);
  }, []);

  return isNeeded && <OpenDialogs />;
};
