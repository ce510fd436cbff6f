import { type ComponentProps, useEffect, useState } from 'react';
import { Spinner } from '~/ui/components/loading/Spinner';

const PATIENCE = 800;

/**
 * Shows only after a while that something takes long. A short wait needs no spinner, and browsers
 * would load its player just when the app starts.
 */
export const PatientSpinner = (props: ComponentProps<typeof Spinner>) => {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return isShown && <Spinner {...props} />;
};
