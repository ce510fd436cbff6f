import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { Spinner, type SpinnerProps } from './Spinner';

type Props = Pick<SpinnerProps, 'colorTheme' | 'size'> & {
  loading: boolean;
  spinnerType?: SpinnerProps['type'];
};

export const LoaderSpinner = ({ loading, spinnerType, ...spinnerProps }: Props) => (
  <FadeGroup show={loading} durationIn={200}>
    <Spinner {...spinnerProps} type={spinnerType} />
  </FadeGroup>
);
